import { useFocusEffect } from "expo-router";
import { useCallback, useRef, useState } from "react";

import { intlShape } from "@/i18n/intl";
import { linking } from "@/platform/linking";
import type { DevicePosition } from "@/platform/position/types";
import { systemAlert } from "@/platform/system-alert";
import { fetchLocation } from "@/services/position/fetchLocation";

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
    setLocating(true);
    void fetchLocation({
      onSuccess: ifStillWanted(onFound),
      onError: ifStillWanted(showLocationAlert),
      onFinish: ifStillWanted(() => setLocating(false)),
    });
  }

  return { isLocating, locate, forget };
}

function showLocationAlert(): void {
  const text = (id: string) => intlShape.formatMessage({ id });
  systemAlert.show({
    title: text("common.permissions.errors.location_denied.title"),
    buttons: [
      {
        label: text("common.permissions.errors.buttons.go_to_settings"),
        onPress: () => void linking.openSettings(),
      },
      { label: text("common.close") },
    ],
    isDismissable: true,
  });
}
