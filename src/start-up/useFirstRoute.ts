import { usePathname, useRouter, useSegments } from "expo-router";
import { useEffect, useState } from "react";
import { createStore, useStore } from "zustand";

import { splash } from "@/platform/splash";
import { isInitialLiveActivityLaunch } from "@/services/abandoned-cart/liveActivityLink";
import { isToAppItself } from "@/services/links/isToAppItself";
import { useDeeplinkStore } from "@/stores/useDeeplinkStore";
import { useUserStore } from "@/stores/useUserStore";
import { getEffectiveRemoteConfig } from "@/vendors/remote-config/remoteConfig";

const SPLASH_EXTRA_MS = 500;

interface FirstRoute {
  /** From then on the router takes links. */
  isChosen: boolean;
  /** Where the app was sent; nothing while a link decides. */
  group?: "(onboarding)" | "(tabs)";
  /** The router has been there, and may go on. */
  isReached: boolean;
}

interface FirstRouteInputs {
  isReady: boolean;
  isFirstLaunch: boolean;
  /** A mandatory update stands in place of every screen. */
  isBlocked: boolean;
}

/**
 * One for each mounted layout: after a change of text size, display size or language Android draws the running app anew, for a
 * moment beside the old one, and the router starts again.
 */
const createRecord = () => createStore<FirstRoute>(() => ({ isChosen: false, isReached: false }));

/** What launched the app has led to its screen. */
let hasLaunched = false;

/**
 * Sends the app to its first screen once it is ready. Three groups answer the address "/", and the router stands on
 * the first of them by name until then; `isShown` says whether what it stands on may be drawn.
 */
export function useFirstRoute({ isReady, isFirstLaunch, isBlocked }: FirstRouteInputs) {
  const router = useRouter();
  const isAtRoot = usePathname() === "/";
  const [currentGroup] = useSegments();
  const [record] = useState(createRecord);
  const { isChosen, group, isReached } = useStore(record);
  const isThere = group ? group === currentGroup : currentGroup !== "(onboarding)";
  const isShown = isReached || (isChosen && isThere);

  useEffect(() => {
    if (!isReady || record.getState().isChosen) return;
    applyFirstRunCurrency();
    setTimeout(() => splash.hide(), SPLASH_EXTRA_MS);
    if (isBlocked) return;
    const first = isFirstLaunch ? "(onboarding)" : "(tabs)";
    const isOfActivity = !hasLaunched && isInitialLiveActivityLaunch();
    hasLaunched = true;
    const isLaunchedAtRoot = isAtRoot && useDeeplinkStore.getState().launchPath === "";
    const isLinkPending = !isLaunchedAtRoot || isOfActivity || claimLinkAtRoot();
    record.setState({ isChosen: true, group: isLinkPending ? undefined : first });
    if (!isLinkPending) router.replace(`/${first}`);
  }, [isReady, isFirstLaunch, isBlocked, isAtRoot, router, record]);

  useEffect(() => {
    if (isShown) record.setState({ isReached: true });
  }, [isShown, record]);

  return { isChosen, isShown };
}

/** At "/" no screen waits for a link: whatever its kind, the root layout routes it. */
function claimLinkAtRoot(): boolean {
  const { deeplink, updateDeeplink, resetDeeplink } = useDeeplinkStore.getState();
  if (deeplink && isToAppItself(deeplink)) {
    resetDeeplink();
    return false;
  }
  if (deeplink && !deeplink.isDeferred) updateDeeplink({ ...deeplink, needsRootNavigation: true });
  return deeplink !== null;
}

/** The market's currency counts until the guest chooses one. */
function applyFirstRunCurrency(): void {
  const { hasInitializeCurrency, setCurrency, setHasInitializeCurrency } = useUserStore.getState();
  if (hasInitializeCurrency) return;
  const { currency } = getEffectiveRemoteConfig();
  if (currency) setCurrency(currency);
  setHasInitializeCurrency();
}
