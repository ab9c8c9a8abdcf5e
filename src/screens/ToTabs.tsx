import { router, useFocusEffect } from "expo-router";
import { useCallback } from "react";

/** In place of a page that has nothing to show. The tabs that lie beneath it are shown again, not a second set. */
export function ToTabs() {
  useFocusEffect(useCallback(() => router.dismissTo("/(tabs)"), []));
  return null;
}
