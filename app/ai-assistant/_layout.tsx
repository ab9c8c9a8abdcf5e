import { Stack } from "expo-router";

export default function AIAssistantLayout() {
  return <Stack screenOptions={{ headerShown: false }} />;
}
