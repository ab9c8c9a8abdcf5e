import { Stack } from "expo-router";

import { useSteadyFeatures } from "@/analytics/experiments/useSteadyFeatures";
import { useSafeContentStyle } from "@/design-system/window/useSafeContentStyle";
import { screenInStack } from "@/screens/ScreenBoundary";

export function TunnelLayout() {
  const contentStyle = useSafeContentStyle();
  useSteadyFeatures();
  return (
    <Stack screenLayout={screenInStack} screenOptions={{ headerShown: false, contentStyle }}>
      <Stack.Screen name="index" options={{ title: "Dates du séjour" }} />
      {/* A swipe would lead back into the finished checkout. */}
      <Stack.Screen name="confirm" options={{ title: "Confirmation", gestureEnabled: false }} />
    </Stack>
  );
}
