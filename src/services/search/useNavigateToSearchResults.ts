import { router } from "expo-router";

import { FEATURE_KEYS } from "@/analytics/experiments/featureKeys";
import { useVariationsStore } from "@/analytics/experiments/useVariationsStore";

interface NavigationOptions {
  /** How to leave the screen on which the search was set up; "back" unless told otherwise. */
  controlNavigation?: "back" | "navigate" | "backOrReplace" | "dismissOrReplace";
}

/** With the new home page the results have a tab of their own, else they are the first tab. */
export function navigateToSearchResults({ controlNavigation = "back" }: NavigationOptions = {}): void {
  const isReplacing = controlNavigation === "backOrReplace" || controlNavigation === "dismissOrReplace";
  if (useVariationsStore.getState().getVariationValue(FEATURE_KEYS.NEW_HOME_PAGE) === "on") {
    if (router.canDismiss()) router.dismissTo("/(tabs)/explore");
    // Under the results of a link that opened the app, its own empty screen must not wait for the back button.
    else if (isReplacing) router.replace("/(tabs)/explore");
    else router.navigate("/(tabs)/explore");
    return;
  }
  switch (controlNavigation) {
    case "navigate":
      return router.navigate("/(tabs)");
    case "dismissOrReplace":
      return router.canDismiss() ? router.dismissTo("/(tabs)") : router.replace("/(tabs)");
    case "backOrReplace":
      return router.canGoBack() ? router.back() : router.replace("/(tabs)");
    case "back":
      return router.back();
  }
}

export const useNavigateToSearchResults = () => navigateToSearchResults;
