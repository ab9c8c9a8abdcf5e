/** The way back into an abandoned checkout from the phone's lock screen, and which purchases are owed to it. */
import { getStoredAbandonedCartActivity } from "./storedActivity";
import { isLastOpenCheckout } from "./tunnelPresence";

export const ABANDONED_CART_DEEP_LINK = "zelmor://live-activity-cart";
const LIVE_ACTIVITY_ATTRIBUTION_TTL_MS = 60 * 60 * 1000;

let attribution: { offerKey: string; expiresAtMs: number } | undefined;
let isInitialLaunch = false;

/** True for the app's own link, its path and a web address that ends in it. */
export function isAbandonedCartDeepLink(link: string): boolean {
  const [address = ""] = link.split("?");
  return address.replace(/\/+$/, "").split(/[/:]/).at(-1) === "live-activity-cart";
}

/** Remembers the tap for an hour, unless the hold has ended. */
export async function markLiveActivityTapped(): Promise<void> {
  const activity = await getStoredAbandonedCartActivity();
  const now = Date.now();
  if (!activity || now >= activity.endAtMs) return;
  attribution = { offerKey: activity.offerKey, expiresAtMs: now + LIVE_ACTIVITY_ATTRIBUTION_TTL_MS };
}

export const wasBookingInitiatedFromLiveActivity = (offerKey: string): boolean =>
  attribution?.offerKey === offerKey && Date.now() < attribution.expiresAtMs;

export function clearLiveActivityAttribution(): void {
  attribution = undefined;
}

export function markInitialLiveActivityLaunch(): void {
  isInitialLaunch = true;
}

/** The app was launched by the activity's link: the start-up leaves the first route to it. */
export const isInitialLiveActivityLaunch = (): boolean => isInitialLaunch;

/**
 * The path that takes the place of an incoming one, or null where that one stands.
 * @param initial the link launched the app
 */
export async function handleLiveActivityDeepLink(path: string, initial: boolean): Promise<string | null> {
  if (!isAbandonedCartDeepLink(path)) return null;
  if (initial) markInitialLiveActivityLaunch();
  await markLiveActivityTapped();
  const activity = await getStoredAbandonedCartActivity();
  if (!activity?.offerType || !isLastOpenCheckout(activity.offerKey)) return null;
  return `/(tunnel)?offerType=${encodeURIComponent(activity.offerType)}`;
}
