import { router } from "expo-router";

import { closeLayers } from "@/design-system/modals/layerStack";
import { linking } from "@/platform/linking";
import { moveSearch } from "@/services/search/changeSearch";
import { getCurrentSearch } from "@/services/search/currentSearch";
import { getDefaultCheckinDate } from "@/services/search/defaultCheckinDate";
import { navigateToSearchResults } from "@/services/search/useNavigateToSearchResults";
import type { Deeplink } from "@/stores/useDeeplinkStore";
import { useSearchHighlightStore } from "@/stores/useSearchHighlightStore";
import { getEffectiveRemoteConfig } from "@/vendors/remote-config/remoteConfig";

import { isAppRoute } from "./appRoutes";
import { findLinkTarget, type LinkTarget } from "./findLinkTarget";
import { isSamePage, type ShownScreen } from "./shownScreen";

type Link = Pick<Deeplink, "path" | "params" | "page">;

interface LinkOptions {
  /** Opens a hotel over the current screen instead of in its place. */
  hotelNavigation?: "push";
  /** What the guest was looking at, beneath the screen that took the link. */
  beneath?: ShownScreen;
}

const SAME_LINK_MS = 5000;
/** `screen`: the address on which the guest arrived. */
let lastOpened: { link: string; at: number; screen?: string } = { link: "", at: 0 };

const toText = ({ path, params }: Link) => JSON.stringify([path, params]);

/** The system and a service can both deliver one link: the second must not take the guest there again. */
export const wasJustOpened = (link: Link): boolean =>
  lastOpened.link === toText(link) && Date.now() - lastOpened.at < SAME_LINK_MS;

/** Told of each address that the app shows: the link of a screen that the guest has left may be opened again. */
export function noteShownAddress(pathname: string): void {
  // On its way the link's own address is shown.
  if (!isAppRoute(pathname)) return;
  lastOpened.screen ??= pathname;
  if (lastOpened.screen !== pathname) lastOpened = { link: "", at: 0 };
}

/** Takes the guest where a link leads, out to a browser too, or to the tabs and gives false when no rule knows it. */
export function openDeeplink(link: Link, options: LinkOptions = {}): boolean {
  lastOpened = { link: toText(link), at: Date.now() };
  closeLayers();
  if (link.page) {
    // The guest comes back from the browser to what they were looking at.
    if (options.beneath) router.back();
    else if (!router.canGoBack()) router.dismissTo("/(tabs)");
    linking.open(link.page).catch(() => undefined);
    return true;
  }
  const target = findLinkTarget(link, {
    searchParams: getCurrentSearch(),
    checkinDate: getDefaultCheckinDate(getEffectiveRemoteConfig().timeBeforeTomorrow),
  });
  if (!target) {
    router.dismissTo("/(tabs)");
    return false;
  }
  if (target.type === "search") openSearch(target);
  else if (target.type === "hotel" && options.hotelNavigation === "push") router.push(target.href);
  // In place of the current screen, but never a second set of tabs over the first.
  else if (target.type === "tab") router.dismissTo(target.href);
  else {
    // Over the same page, "Back" would lead to it once more.
    if (options.beneath && isSamePage(options.beneath, target.href)) router.back();
    router.replace(target.href);
  }
  return true;
}

function openSearch({ searchParams, highlightedHotelId }: Extract<LinkTarget, { type: "search" }>): void {
  moveSearch(undefined, () => searchParams);
  const { setHighlight, clearHighlight } = useSearchHighlightStore.getState();
  if (highlightedHotelId) setHighlight({ hotelId: highlightedHotelId, searchParams });
  else if (highlightedHotelId === null) clearHighlight();
  // Going back one screen would end on whatever the guest was looking at.
  navigateToSearchResults({ controlNavigation: "dismissOrReplace" });
}

export const useDeeplinkNavigation = () => openDeeplink;
