import { Stack } from "expo-router";

import { ScreenHeader } from "@/design-system/headers/ScreenHeader";
import { useSafeContentStyle } from "@/design-system/window/useSafeContentStyle";
import { screenInStack } from "@/screens/ScreenBoundary";
import { closeScreenOnce } from "@/services/navigation/closeScreen";

export function GiftCardLayout() {
  const contentStyle = useSafeContentStyle();
  return (
    <Stack screenLayout={screenInStack}>
      <Stack.Screen
        name="index"
        options={{
          contentStyle,
          header: ({ navigation }) => <ScreenHeader onPressBack={() => closeScreenOnce(navigation)} />,
        }}
      />
    </Stack>
  );
}
