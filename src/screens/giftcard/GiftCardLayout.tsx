import { Stack } from "expo-router";

import { ScreenHeader } from "@/design-system/headers/ScreenHeader";
import { closeScreen } from "@/screens/closeScreen";
import { useSafeContentStyle } from "@/screens/useSafeContentStyle";

export function GiftCardLayout() {
  const contentStyle = useSafeContentStyle();
  return (
    <Stack>
      <Stack.Screen
        name="index"
        options={{ contentStyle, header: () => <ScreenHeader onPressBack={closeScreen} /> }}
      />
    </Stack>
  );
}
