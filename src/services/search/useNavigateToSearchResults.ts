import { router } from "expo-router";

import { FEATURE_KEYS } from "@/analytics/experiments/featureKeys";
import { useVariationsStore } from "@/analytics/experiments/useVariationsStore";

interface NavigationOptions {
  /** How to leave the screen on which the search was set up; "back" unless told otherwise. */
  controlNavigation?: "back" | "navigate" | "backOrReplace" | "dismissOrReplace";
}

/** With the new home page the results have a tab of their own, else they are the first tab. */
export function navigateToSearchResults({ controlNavigation = "back" }: NavigationOptions = {}): void {
  const hasOwnTab = useVariationsStore.getState().getVariationValue(FEATURE_KEYS.NEW_HOME_PAGE) === "on";
  const results = hasOwnTab ? "/(tabs)/explore" : "/(tabs)";
  const isReplacing = controlNavigation === "backOrReplace" || controlNavigation === "dismissOrReplace";
  const isGoingBack = controlNavigation === "back" || controlNavigation === "backOrReplace";
  if (!hasOwnTab && isGoingBack && router.canGoBack()) router.back();
  // The tabs that lie beneath are shown again, not a second set.
  else if (router.canDismiss()) router.dismissTo(results);
  // Under the results of a link that opened the app, its own empty screen must not wait for the back button.
  else if (isReplacing) router.replace(results);
  else router.navigate(results);
}

export const useNavigateToSearchResults = () => navigateToSearchResults;
