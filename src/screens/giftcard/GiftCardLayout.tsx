import { Stack } from "expo-router";

import { useSafeContentStyle } from "@/design-system/window/useSafeContentStyle";
import { useIntl } from "@/i18n/intl";
import { screenInStack } from "@/screens/ScreenBoundary";
import { StackHeader } from "@/screens/StackHeader";
import { closeScreenOnce } from "@/services/navigation/closeScreen";

export function GiftCardLayout() {
  const { formatMessage } = useIntl();
  const contentStyle = useSafeContentStyle();
  return (
    <Stack screenLayout={screenInStack}>
      <Stack.Screen
        name="index"
        options={{
          contentStyle,
          header: ({ navigation }) => (
            <StackHeader
              name={formatMessage({ id: "common.myProfile.giftCard" })}
              onPressBack={() => closeScreenOnce(navigation)}
            />
          ),
        }}
      />
    </Stack>
  );
}
