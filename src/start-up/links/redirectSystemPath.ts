import { extractExpoPathFromURL } from "expo-router/build/fork/extractPathFromURL";

import { handleLiveActivityDeepLink } from "@/services/abandoned-cart/liveActivityLink";
import { isAppRoute } from "@/services/links/appRoutes";
import { hasLinkRule, hasWebPageRule } from "@/services/links/findLinkTarget";
import { areLinksHeld } from "@/services/links/heldLinks";
import { isBrandPage, isOwnLink } from "@/services/links/linkHosts";
import { dropObjectNames } from "@/services/links/linkQuery";
import { makeWay } from "@/services/links/makeWay";
import { isPaymentReturn } from "@/services/links/paymentReturn";
import { dropLanguage, toDeeplink } from "@/services/links/toDeeplink";
import { vendorReturns } from "@/services/links/vendorReturns";
import { settings } from "@/settings";
import { useDeeplinkStore, type Deeplink } from "@/stores/useDeeplinkStore";

interface IncomingAddress {
  /** The whole address. */
  path: string;
  /** It launched the app. */
  initial: boolean;
}

/**
 * What the router makes of an address, by its own reading: "" is the root, also where the address names something else,
 * as the one with which Expo's commands open a development build.
 */
const readPath = (address: string): string => toDeeplink(extractExpoPathFromURL([], address)).path;

/** The router asks for the path to open for every address that reaches the app from outside. */
export async function redirectSystemPath(incoming: IncomingAddress): Promise<string> {
  const opened = await redirect(incoming);
  if (incoming.initial) useDeeplinkStore.setState({ launchPath: readPath(opened) });
  return opened;
}

async function redirect({ path: incoming, initial }: IncomingAddress): Promise<string> {
  // No link to a screen: the order's checkout finishes its payment, or whoever looks up what became of the order.
  if (isPaymentReturn(incoming)) {
    useDeeplinkStore.setState({ hasHadLink: true });
    vendorReturns.keep(incoming);
    return "";
  }
  const address = dropLanguage(dropObjectNames(incoming));
  // In the open app guests stay where they are: of the three screens at the root, the router takes the onboarding.
  if (readPath(address) === "") return initial ? address : "";
  useDeeplinkStore.setState({ hasHadLink: true });
  try {
    const path = await handleLiveActivityDeepLink(address, initial);
    if (path !== null) return path;
  } catch {
    return address;
  }
  if (!initial && areLinksHeld()) {
    if (isOwnLink(address)) useDeeplinkStore.getState().updateDeeplink(toRecord(incoming));
    return "";
  }
  // Also where nobody knows yet where it leads: guests would take an open sheet for that, and not see an error beneath it.
  if (!initial) await makeWay();
  // Links of the other hosts, and with its kit those of the app's scheme, come from the attribution service.
  const isResolvedThere = settings.appsflyerDevKey !== "" && !/^https?:/i.test(address);
  if (isOwnLink(address) && !isResolvedThere) keepForNotFoundScreen(incoming, initial);
  return address;
}

/** An iPhone's notifications bring every page of the brand here, also what only looks like a search. */
function toRecord(incoming: string): Deeplink {
  const target = toDeeplink(incoming);
  const isNoSearch = isBrandPage(incoming) && hasLinkRule(target) && !hasWebPageRule(target);
  return isNoSearch && !isAppRoute(target.path) ? { ...target, page: incoming } : target;
}

function keepForNotFoundScreen(incoming: string, initial: boolean): void {
  const link = { ...toRecord(incoming), isWithRouter: true };
  if (isAppRoute(link.path)) return;
  const { updateDeeplink } = useDeeplinkStore.getState();
  if (initial) updateDeeplink(link);
  // Once the router has moved: the screen that an earlier link left open would take it, and the new one find nothing.
  else setTimeout(() => updateDeeplink(link), 0);
}
