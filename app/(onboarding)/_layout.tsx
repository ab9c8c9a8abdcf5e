import { Stack } from "expo-router";

import { screenInStack } from "@/screens/ScreenBoundary";

export default function OnboardingLayout() {
  return <Stack screenLayout={screenInStack} screenOptions={{ headerShown: false }} />;
}
