import { useFocusEffect } from "expo-router";
import { useCallback, useEffect, useRef, useState } from "react";

import { intlShape } from "@/i18n/intl";
import { linking } from "@/platform/linking";
import type { DevicePosition } from "@/platform/position/types";
import { systemAlert } from "@/platform/system-alert";
import { fetchLocation, type GeolocationError } from "@/services/position/fetchLocation";
import { findPositionNow } from "@/services/position/findPosition";

export interface AroundMe {
  isLocating: boolean;
  locate: () => void;
  /** The guest chooses otherwise. */
  forget: () => void;
}

/**
 * Finds the guest on their wish. A position can take seconds: one that arrives after the guest has left the screen or
 * chosen another place says nothing any more.
 */
export function useAroundMe(onFound: (position: DevicePosition) => void): AroundMe {
  const [isLocating, setLocating] = useState(false);
  const lastAttempt = useRef(0);
  // The guest may have gone on since they asked.
  const latest = useRef(onFound);
  useEffect(() => {
    latest.current = onFound;
  });

  const forget = useCallback(() => {
    lastAttempt.current += 1;
    setLocating(false);
  }, []);
  useFocusEffect(useCallback(() => forget, [forget]));

  function locate() {
    if (isLocating) return;
    const attempt = ++lastAttempt.current;
    const ifStillWanted =
      <Args extends unknown[]>(report: (...args: Args) => void) =>
      (...args: Args) => {
        if (lastAttempt.current === attempt) report(...args);
      };
    let failure: GeolocationError | undefined;
    setLocating(true);
    void fetchLocation({
      find: findPositionNow,
      onSuccess: ifStillWanted((position) => latest.current(position)),
      onError: (error) => {
        // The first says why: a permission that couldn't be asked for counts as refused afterwards.
        failure ??= error;
      },
      onFinish: ifStillWanted(() => {
        setLocating(false);
        if (failure) showFailure(failure, ifStillWanted(locate));
      }),
    });
  }

  return { isLocating, locate, forget };
}

function showFailure(failure: GeolocationError, retry: () => void): void {
  const text = (id: string) => intlShape.formatMessage({ id });
  const isRefused = failure === "PERMISSION_DENIED";
  systemAlert.show({
    title: text(
      isRefused
        ? "common.permissions.errors.location_denied.title"
        : "common.permissions.errors.location_not_found.title",
    ),
    buttons: [
      isRefused
        ? {
            label: text("common.permissions.errors.buttons.go_to_settings"),
            onPress: () => void linking.openSettings(),
          }
        : { label: text("search.serverError.retry"), onPress: retry },
      { label: text("common.close") },
    ],
    isDismissable: true,
  });
}
