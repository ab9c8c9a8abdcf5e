import { router } from "expo-router";

/** Back to the screen beneath, or to the tabs when a link opened the app here. */
export function closeScreen(): void {
  if (router.canGoBack()) router.back();
  else router.replace("/(tabs)");
}

/** The same for a tap on a screen's own button: of two quick ones, the second would close the screen beneath. */
export function closeScreenOnce(navigation: { isFocused: () => boolean }): void {
  if (navigation.isFocused()) closeScreen();
}
