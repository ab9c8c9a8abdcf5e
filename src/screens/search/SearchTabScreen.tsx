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
      latitude={toDegrees(route.latitude, 90)}
      longitude={toDegrees(route.longitude, 180)}
      askPushNotificationPermission={askPushNotificationPermission}
    />
  );
}

/** An address may hold any text, and maps throw on places that don't exist. */
function toDegrees(text: string | undefined, most: number): number | undefined {
  const degrees = text ? Number(text) : NaN;
  return Math.abs(degrees) <= most ? degrees : undefined;
}
