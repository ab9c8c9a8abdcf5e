import { router, type Href } from "expo-router";

/** What a screen knows of itself. */
export interface FocusAware {
  isFocused: () => boolean;
}

/** Back to the screen beneath, or to the tabs when a link opened the app here. */
export function closeScreen(): void {
  leave("/(tabs)");
}

let isLeaving = false;

/**
 * The same for a tap on a screen's own button: of two quick ones, the second would close the screen beneath. Both may come
 * before the first has led anywhere.
 * @param home the tab to which the screen belongs, where nothing lies beneath it
 */
export function closeScreenOnce(navigation: FocusAware, home: Href = "/(tabs)"): void {
  if (isLeaving || !navigation.isFocused()) return;
  isLeaving = true;
  setTimeout(() => (isLeaving = false));
  leave(home);
}

function leave(home: Href): void {
  if (router.canGoBack()) router.back();
  else router.replace(home);
}
