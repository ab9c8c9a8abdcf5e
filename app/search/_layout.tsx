import { Stack } from "expo-router";

import { screenInStack } from "@/screens/ScreenBoundary";

export default function SearchLayout() {
  return (
    <Stack screenLayout={screenInStack} screenOptions={{ headerShown: false }}>
      <Stack.Screen name="searchEngine" />
      <Stack.Screen name="searchDate" />
      {/* The price slider moves sideways too. */}
      <Stack.Screen name="searchFilter" options={{ gestureEnabled: false }} />
    </Stack>
  );
}
