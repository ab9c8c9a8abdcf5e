import { useLocalSearchParams } from "expo-router";
import { useEffect } from "react";

import { useRemoteConfig } from "@/hooks";
import { useSearchPlaceSlugStore } from "@/stores/useSearchPlaceSlugStore";

import { SearchMapScreen } from "./SearchMapScreen";

/** The map search as a tab shows it: around the position that came with the route, else in the market's own city. */
export function SearchTabScreen({
  askPushNotificationPermission = false,
}: {
  askPushNotificationPermission?: boolean;
}) {
  const route = useLocalSearchParams<{ latitude?: string; longitude?: string }>();
  const { searchPage } = useRemoteConfig();
  const { searchPlaceSlug, updateSearchPlaceSlug } = useSearchPlaceSlugStore();

  useEffect(() => {
    if (!searchPlaceSlug && searchPage) updateSearchPlaceSlug(searchPage);
  }, [searchPlaceSlug, searchPage, updateSearchPlaceSlug]);

  return (
    <SearchMapScreen
      latitude={toNumber(route.latitude)}
      longitude={toNumber(route.longitude)}
      askPushNotificationPermission={askPushNotificationPermission}
    />
  );
}

function toNumber(text: string | undefined): number | undefined {
  const number = text ? Number(text) : NaN;
  return Number.isFinite(number) ? number : undefined;
}
