import { Stack } from "expo-router";

export default function SearchLayout() {
  return (
    <Stack screenOptions={{ headerShown: false }}>
      <Stack.Screen name="searchEngine" />
      <Stack.Screen name="searchDate" />
      {/* The price slider moves sideways too. */}
      <Stack.Screen name="searchFilter" options={{ gestureEnabled: false }} />
    </Stack>
  );
}
