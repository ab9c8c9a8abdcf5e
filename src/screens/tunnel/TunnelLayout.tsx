import { Stack } from "expo-router";

import { screenInStack } from "@/components/pages/ScreenBoundary";
import { useSafeContentStyle } from "@/design-system/window/useSafeContentStyle";

export function TunnelLayout() {
  const contentStyle = useSafeContentStyle();
  return (
    <Stack screenLayout={screenInStack} screenOptions={{ headerShown: false, contentStyle }}>
      <Stack.Screen name="index" options={{ title: "Dates du séjour" }} />
      <Stack.Screen name="confirm" options={{ title: "Confirmation" }} />
    </Stack>
  );
}
