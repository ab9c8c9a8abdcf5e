/** The checkout that a guest left: enough to open it again while the offer is held. */
import { captureSentryError } from "@/errors/captureSentryError";
import { asyncStore } from "@/platform/async-store";

const STORAGE_KEY = "abandonedCartActivity";

export interface AbandonedCartActivity {
  offerKey: string;
  /** The hold ends at this time, in milliseconds since the epoch. */
  endAtMs: number;
  /** The checkout's own `offerType` parameter. */
  offerType: string;
  hotelSlug: string;
  /** "yyyy-MM-dd" */
  checkinDate: string;
  quantity?: number;
  addons?: Record<string, number>;
}

interface OfferIdentity {
  hotelId: number;
  ratePlanId: string;
  ratePlanPolicyUuid: string;
  /** "yyyy-MM-dd" */
  checkinDate: string;
}

/** Names one offer on one date: it ties the record, a tap on the activity and the booking together. */
export const buildAbandonedCartOfferKey = (offer: OfferIdentity): string =>
  [offer.hotelId, offer.ratePlanId, offer.ratePlanPolicyUuid, offer.checkinDate].join(":");

/** An unreadable record counts as none. */
export async function getStoredAbandonedCartActivity(): Promise<AbandonedCartActivity | null> {
  try {
    const text = await asyncStore.getItem(STORAGE_KEY);
    return text ? JSON.parse(text) : null;
  } catch {
    return null;
  }
}

/** Only a phone that shows live activities ever has a record. */
export async function purgeExpiredAbandonedCartActivity(): Promise<void> {
  const activity = await getStoredAbandonedCartActivity();
  if (!activity || Date.now() < activity.endAtMs) return;
  await asyncStore
    .removeItem(STORAGE_KEY)
    .catch((error: unknown) => captureSentryError(error, "Removing the expired abandoned cart"));
}
