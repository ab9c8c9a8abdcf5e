import { useFocusEffect } from "expo-router";
import { useCallback, useEffect } from "react";

import { todayISODate } from "@/i18n/dates";
import { appState } from "@/platform/app-state";
import type { DevicePosition } from "@/platform/position/types";
import { findPositionUnasked, withinTime } from "@/services/position/findPosition";
import { renewPosition } from "@/services/position/renewPosition";
import { changeSearch } from "@/services/search/changeSearch";
import { getDefaultCheckinDate } from "@/services/search/defaultCheckinDate";
import { useGeolocationStore } from "@/stores/useGeolocationStore";
import { useSearchParamStore } from "@/stores/useSearchParamStore";
import { getEffectiveRemoteConfig } from "@/vendors/remote-config/remoteConfig";

import { getFirstSearch, hasDayPassed, withFirstSearch } from "./firstSearch";

/**
 * Sees to it that there is a search, for a day that can still be booked: also when the guest comes back to the screen or
 * to the app after that day has passed.
 */
export function useFirstSearch(latitude: number | undefined, longitude: number | undefined): void {
  const hasCheckinDate = useSearchParamStore((state) => !!state.searchParams.checkinDate);

  const renew = useCallback(() => {
    const hasPosition = latitude !== undefined && longitude !== undefined;
    void renewSearch(hasPosition ? { latitude, longitude } : undefined);
  }, [latitude, longitude]);

  useEffect(() => {
    if (!hasCheckinDate) renew();
  }, [hasCheckinDate, renew]);

  useFocusEffect(
    useCallback(() => {
      renew();
      return appState.onReturn(renew);
    }, [renew]),
  );
}

/** @param routePosition as old as the tabs: by now the guest may be elsewhere */
async function renewSearch(routePosition: DevicePosition | undefined): Promise<void> {
  // Overnight, too: "here" was where they were then.
  if (isAroundGuest() && hasDayPassed(useSearchParamStore.getState().searchParams, todayISODate())) {
    await renewPosition(() => withinTime(findPositionUnasked()));
  }
  const { timeBeforeTomorrow, searchPage } = getEffectiveRemoteConfig();
  const defaultCheckinDate = getDefaultCheckinDate(timeBeforeTomorrow);
  const position = routePosition && (useGeolocationStore.getState().geolocation ?? routePosition);
  const first = getFirstSearch({ defaultCheckinDate, position, searchPage });
  const { searchParams } = useSearchParamStore.getState();
  const { centroid, ...withoutPlace } = searchParams;
  const renewed = withFirstSearch(isAroundGuest() ? withoutPlace : searchParams, first, todayISODate());
  if (!renewed) return;
  useSearchParamStore.setState({ unaskedDay: renewed.checkinDate, unaskedCentroid: first.centroid });
  changeSearch(undefined, () => renewed);
}

/** Nobody has chosen the place of the search. */
function isAroundGuest(): boolean {
  const { searchParams, unaskedCentroid } = useSearchParamStore.getState();
  return !!unaskedCentroid && searchParams.centroid === unaskedCentroid;
}
