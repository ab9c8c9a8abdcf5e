/** The countdown on the lock screen and its record, which live and end together. */
import { colors } from "@/design-system/theme/tokens";
import { captureSentryError } from "@/errors/captureSentryError";
import { liveActivity } from "@/platform/live-activity";

import { ABANDONED_CART_DEEP_LINK } from "./liveActivityLink";
import {
  getStoredAbandonedCartActivity,
  isKeyOfBooking,
  removeStoredActivity,
  storeAbandonedCartActivity,
  type AbandonedCartActivity,
  type BookedOffer,
} from "./storedActivity";

const ABANDONED_CART_HOLD_DURATION_MS = 20 * 60 * 1000;

const LIVE_ACTIVITY_COLORS = {
  accent: colors.sunshineYellow,
  onAccent: colors.shadowBlack,
  card: colors.black,
  title: colors.pureCloud,
  subtitle: colors.shadowBlack40,
};

export interface CartToSync extends Omit<AbandonedCartActivity, "endAtMs"> {
  hotelName: string;
  photoUrl?: string;
  holdTitle: string;
  ctaLabel: string;
}

let lastChange: Promise<void> = Promise.resolve();

/** One change after the other: the end of an activity must not be overtaken by its start. */
function inTurn(context: string, change: () => Promise<void>): Promise<void> {
  lastChange = lastChange.then(change).catch((error: unknown) => captureSentryError(error, context));
  return lastChange;
}

let purgeTimer: ReturnType<typeof setTimeout> | undefined;
/** Taken away since its hold has ended. The guest may have tapped its activity just before. */
let expired: AbandonedCartActivity | null = null;

/** The cart that the activity's link leads to; one that has expired as well, until the app is closed. */
export const getAbandonedCart = async (): Promise<AbandonedCartActivity | null> =>
  (await getStoredAbandonedCartActivity()) ?? expired;

/** Starts the countdown, or changes what it shows. The same offer keeps the time that it has left. */
export function syncAbandonedCartActivity(cart: CartToSync): void {
  const { hotelName, photoUrl, holdTitle, ctaLabel, ...record } = cart;
  void inTurn("Showing the abandoned cart", async () => {
    const now = Date.now();
    const stored = await getStoredAbandonedCartActivity();
    const isHeld = stored?.offerKey === record.offerKey && now < stored.endAtMs;
    const endAtMs = isHeld ? stored.endAtMs : now + ABANDONED_CART_HOLD_DURATION_MS;
    const isShown = await liveActivity.show(
      {
        startAtMs: endAtMs - ABANDONED_CART_HOLD_DURATION_MS,
        endAtMs,
        deepLink: ABANDONED_CART_DEEP_LINK,
        holdTitle,
        hotelName,
        ctaLabel,
        colors: LIVE_ACTIVITY_COLORS,
      },
      photoUrl,
    );
    // Without an activity there is nothing to come back from.
    if (!isShown) return stored ? removeStoredActivity() : undefined;
    await storeAbandonedCartActivity({ ...record, endAtMs });
    purgeAt(endAtMs);
  });
}

/** That of another offer stays, and its countdown goes on. */
function endIf(isIt: (offerKey: string) => boolean): Promise<void> {
  return inTurn("Ending the abandoned cart", async () => {
    const cart = await getAbandonedCart();
    if (cart && !isIt(cart.offerKey)) return;
    expired = null;
    await end();
  });
}

/** The cart has become this booking. */
export const endAbandonedCartActivity = (booked: BookedOffer): Promise<void> =>
  endIf((offerKey) => isKeyOfBooking(offerKey, booked));

/** The offer can't be had any more: the lock screen promises it no longer. */
export const withdrawAbandonedCart = (refusedKey: string): Promise<void> =>
  endIf((offerKey) => offerKey === refusedKey);

/** Lets go of the cart if its hold has ended, and otherwise as soon as it does. */
export function purgeExpiredAbandonedCartActivity(): Promise<void> {
  return inTurn("Removing the expired abandoned cart", async () => {
    const activity = await getStoredAbandonedCartActivity();
    if (!activity) return;
    if (Date.now() < activity.endAtMs) return purgeAt(activity.endAtMs);
    expired = activity;
    await end();
  });
}

async function end(): Promise<void> {
  clearTimeout(purgeTimer);
  await liveActivity.end();
  await removeStoredActivity();
}

/** While the app is open. Later it is seen to when the guest comes back. */
function purgeAt(endAtMs: number): void {
  clearTimeout(purgeTimer);
  // Where the device's clock has been set back the end lies far ahead, and a timer that long would run out at once.
  const wait = Math.min(endAtMs - Date.now(), ABANDONED_CART_HOLD_DURATION_MS);
  purgeTimer = setTimeout(() => void purgeExpiredAbandonedCartActivity(), wait);
}
