import { Stack } from "expo-router";

import { useSafeContentStyle } from "@/design-system/window/useSafeContentStyle";

export function TunnelLayout() {
  const contentStyle = useSafeContentStyle();
  return (
    <Stack screenOptions={{ headerShown: false, contentStyle }}>
      <Stack.Screen name="index" options={{ title: "Dates du séjour" }} />
      <Stack.Screen name="confirm" options={{ title: "Confirmation" }} />
    </Stack>
  );
}
