import { Stack } from "expo-router";

export default function GiftCardLayout() {
  return <Stack screenOptions={{ headerShown: false }} />;
}
