import { Stack } from "expo-router";

export function DebugLayout() {
  return (
    <Stack>
      <Stack.Screen name="index" options={{ title: "Debug" }} />
      <Stack.Screen name="environment" options={{ title: "Environment" }} />
      <Stack.Screen name="remoteConfig" options={{ title: "Remote Config" }} />
      <Stack.Screen name="abTesting" options={{ title: "AB Testing" }} />
    </Stack>
  );
}
