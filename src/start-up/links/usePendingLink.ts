import { router, usePathname, type Href } from "expo-router";
import { useEffect, useRef } from "react";

import { isAppRoute, isTabRoute } from "@/services/links/appRoutes";
import { hasLinkRule } from "@/services/links/findLinkTarget";
import { useAreLinksHeld } from "@/services/links/heldLinks";
import { isToAppItself } from "@/services/links/isToAppItself";
import { makeWay } from "@/services/links/makeWay";
import { noteShownAddress, openDeeplink, wasJustOpened } from "@/services/links/useDeeplinkNavigation";
import { useDeeplinkStore, type Deeplink } from "@/stores/useDeeplinkStore";

/** The screen for unknown addresses takes the router's links; it may open a while after the first screen. */
const LEFT_OVER_AFTER_MS = 3000;
/** With the app open, the router needs a moment to get there; a service may be quicker than it with the same link. */
const SHORTEST_WAIT_MS = 500;

const toHref = ({ path }: Deeplink) => `/${path}` as Href;
const forget = () => useDeeplinkStore.getState().resetDeeplink();

/**
 * Sees to the links that the screen for unknown addresses doesn't get by itself, so that none is lost and none waits to
 * take the place of a later one.
 * @param isReady the first route is chosen and the screens are drawn
 */
export function usePendingLink(isReady: boolean): void {
  const link = useDeeplinkStore((state) => state.deeplink);
  const isHeld = useAreLinksHeld();
  const held = useRef<Deeplink>(undefined);
  const readyAt = useRef<number>(undefined);
  const pathname = usePathname();
  useEffect(() => noteShownAddress(pathname), [pathname]);

  useEffect(() => {
    if (!isReady) return;
    const isLaunch = readyAt.current === undefined;
    readyAt.current ??= Date.now();
    // The screen for unknown addresses comes first, and may have taken it just now.
    if (!link || link !== useDeeplinkStore.getState().deeplink) return;
    if (isHeld) {
      held.current = link;
      return;
    }

    if (link.needsRootNavigation) {
      // Later it comes over what the guest is looking at, as any link.
      if (!isLaunch) {
        return useDeeplinkStore.getState().updateDeeplink({ ...link, needsRootNavigation: false });
      }
      openDeeplink(link);
      return forget();
    }
    if (link.isDeferred) {
      // The introduction goes on.
      if (isToAppItself(link)) return forget();
      router.replace(toHref(link));
      if (isAppRoute(link.path)) forget();
      return;
    }
    const wait = link.isWithRouter
      ? Math.max(readyAt.current + LEFT_OVER_AFTER_MS - Date.now(), SHORTEST_WAIT_MS)
      : SHORTEST_WAIT_MS;
    const wasHeld = link === held.current;
    let timer: ReturnType<typeof setTimeout> | undefined;
    let isOver = false;
    const leadOn = async () => {
      if (isLeadingOn(link, wasHeld)) await makeWay();
      if (!isOver) timer = setTimeout(() => takeLeftOver(link, wasHeld), wait);
    };
    void leadOn();
    return () => {
      isOver = true;
      clearTimeout(timer);
    };
  }, [isReady, isHeld, link]);
}

/**
 * Not where the router has been to a route by itself; and a link without a rule leads nowhere.
 * @param wasHeld the router hasn't been told of it
 */
function isLeadingOn(link: Deeplink, wasHeld: boolean): boolean {
  if (wasJustOpened(link) || isToAppItself(link)) return false;
  return link.page !== undefined || (isAppRoute(link.path) ? wasHeld : hasLinkRule(link));
}

function takeLeftOver(link: Deeplink, wasHeld: boolean): void {
  if (!isLeadingOn(link, wasHeld)) return forget();
  if (link.page) {
    openDeeplink(link);
    return forget();
  }
  // Over what the guest is looking at, as any link; the screen for unknown addresses then takes it.
  if (!isAppRoute(link.path)) return router.push(toHref(link));
  forget();
  // As the router does by itself: every other screen comes over what the guest is looking at.
  if (isTabRoute(link.path)) router.dismissTo("/(tabs)");
  router.navigate({ pathname: `/${link.path}`, params: link.params } as Href);
}
