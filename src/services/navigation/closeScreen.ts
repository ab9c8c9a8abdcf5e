import { router } from "expo-router";

/** Back to the screen beneath, or to the tabs when a link opened the app here. */
export function closeScreen(): void {
  if (router.canGoBack()) router.back();
  else router.replace("/(tabs)");
}
