import { useFocusEffect } from "expo-router";
import { useCallback, useEffect } from "react";

import { todayISODate } from "@/i18n/dates";
import { appState } from "@/platform/app-state";
import type { DevicePosition } from "@/platform/position/types";
import { changeSearch } from "@/services/search/changeSearch";
import { getDefaultCheckinDate } from "@/services/search/defaultCheckinDate";
import { useGeolocationStore } from "@/stores/useGeolocationStore";
import { useSearchParamStore } from "@/stores/useSearchParamStore";
import { getEffectiveRemoteConfig } from "@/vendors/remote-config/remoteConfig";

import { getFirstSearch, withFirstSearch } from "./firstSearch";

/**
 * Sees to it that there is a search, for a day that can still be booked: also when the guest comes back to the screen or
 * to the app after that day has passed.
 */
export function useFirstSearch(latitude: number | undefined, longitude: number | undefined): void {
  const hasCheckinDate = useSearchParamStore((state) => !!state.searchParams.checkinDate);

  const renew = useCallback(() => {
    const hasPosition = latitude !== undefined && longitude !== undefined;
    // The route is as old as the tabs; by now the guest may be elsewhere.
    const { geolocation } = useGeolocationStore.getState();
    renewSearch(hasPosition ? (geolocation ?? { latitude, longitude }) : undefined);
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

function renewSearch(position: DevicePosition | undefined): void {
  const { timeBeforeTomorrow, searchPage } = getEffectiveRemoteConfig();
  const defaultCheckinDate = getDefaultCheckinDate(timeBeforeTomorrow);
  const first = getFirstSearch({ defaultCheckinDate, position, searchPage });
  const renewed = withFirstSearch(useSearchParamStore.getState().searchParams, first, todayISODate());
  if (!renewed) return;
  useSearchParamStore.setState({ unaskedDay: renewed.checkinDate });
  changeSearch(undefined, () => renewed);
}
