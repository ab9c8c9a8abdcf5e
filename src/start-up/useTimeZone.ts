import { useSegments } from "expo-router";
import { useEffect, useEffectEvent } from "react";

import { isAnythingOpen } from "@/design-system/modals/layerStack";
import { appState } from "@/platform/app-state";
import { timeZone } from "@/platform/time-zone";
import { useDeeplinkStore } from "@/stores/useDeeplinkStore";

const zoneAtStart = timeZone.current();
/** A link that brings the guest back may come a little after them. */
const LINK_WAIT_MS = 1000;

/**
 * After a flight the app would take yesterday for today, or tomorrow: it starts again when the guest comes back to it, but
 * never under their hands, nor when a link has brought them back.
 */
export function useTimeZone(): void {
  const isAtTab = useSegments()[0] === "(tabs)";
  const follow = useEffectEvent(() => {
    if (!isAtTab || isAnythingOpen() || useDeeplinkStore.getState().hasHadLink) return;
    if (timeZone.current() !== zoneAtStart) timeZone.restartApp();
  });

  useEffect(() => {
    let timer: ReturnType<typeof setTimeout> | undefined;
    const stopWatching = appState.subscribe((state) => {
      clearTimeout(timer);
      if (state === "background") useDeeplinkStore.setState({ hasHadLink: false });
      if (state === "active") timer = setTimeout(() => follow(), LINK_WAIT_MS);
    });
    return () => {
      clearTimeout(timer);
      stopWatching();
    };
  }, []);
}
