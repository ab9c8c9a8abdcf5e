import { useLocalSearchParams } from "expo-router";

import { FEATURE_KEYS } from "@/analytics/experiments/featureKeys";
import { useKameleoonFeatureFlag } from "@/hooks";
import { HomeTabScreen } from "@/screens/home/HomeTabScreen";

import { SearchTabScreen } from "./SearchTabScreen";

/** The first tab: the home page where it is on trial, else the map search. */
export function SearchRoute() {
  const { askPushNotificationPermission } = useLocalSearchParams<{
    askPushNotificationPermission?: string;
  }>();
  const hasNewHomePage = useKameleoonFeatureFlag(FEATURE_KEYS.NEW_HOME_PAGE).value === "on";
  const Screen = hasNewHomePage ? HomeTabScreen : SearchTabScreen;
  return <Screen askPushNotificationPermission={askPushNotificationPermission === "true"} />;
}
