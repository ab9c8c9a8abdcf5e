import { Stack } from "expo-router";

import { ScreenHeader } from "@/design-system/headers/ScreenHeader";
import { closeScreen } from "@/screens/closeScreen";
import { screenInStack } from "@/screens/ScreenBoundary";
import { useSafeContentStyle } from "@/screens/useSafeContentStyle";

export function GiftCardLayout() {
  const contentStyle = useSafeContentStyle();
  return (
    <Stack screenLayout={screenInStack}>
      <Stack.Screen
        name="index"
        options={{ contentStyle, header: () => <ScreenHeader onPressBack={closeScreen} /> }}
      />
    </Stack>
  );
}
