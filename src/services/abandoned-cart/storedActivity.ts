/** The checkout that a guest left: enough to open it again while the offer is held. */
import type { TunnelBookingDTO } from "@/api/schemas/booking";
import { toISODate } from "@/i18n/dates";
import { asyncStore } from "@/platform/async-store";
import { isRecord } from "@/stores/soundValue";
import type { TunnelContext } from "@/stores/useTunnelStore";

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

export const getOfferKey = ({ hotel, ratePlan, ratePlanPolicyUuid, checkinDate }: TunnelContext): string =>
  buildAbandonedCartOfferKey({
    hotelId: hotel.id,
    ratePlanId: ratePlan.id,
    ratePlanPolicyUuid,
    checkinDate: toISODate(checkinDate),
  });

export type BookedOffer = Pick<TunnelBookingDTO, "checkinDate"> & {
  hotel: Pick<TunnelBookingDTO["hotel"], "id">;
  offer: Pick<TunnelBookingDTO["offer"], "id">;
};

/** Whether the key names what was booked. Its policy doesn't matter: nobody needs the same room a second time. */
export const isKeyOfBooking = (offerKey: string, { hotel, offer, checkinDate }: BookedOffer): boolean =>
  offerKey.startsWith(`${hotel.id}:${offer.id}:`) && offerKey.endsWith(`:${checkinDate.slice(0, 10)}`);

const TEXTS = ["offerKey", "offerType", "hotelSlug", "checkinDate"];

const isActivity = (value: unknown): value is AbandonedCartActivity =>
  isRecord(value) &&
  typeof value.endAtMs === "number" &&
  TEXTS.every((name) => value[name] === undefined || typeof value[name] === "string");

/** An unreadable record counts as none. */
export async function getStoredAbandonedCartActivity(): Promise<AbandonedCartActivity | null> {
  try {
    const text = await asyncStore.getItem(STORAGE_KEY);
    const stored: unknown = text ? JSON.parse(text) : null;
    return isActivity(stored) ? stored : null;
  } catch {
    return null;
  }
}

export const storeAbandonedCartActivity = (activity: AbandonedCartActivity): Promise<void> =>
  asyncStore.setItem(STORAGE_KEY, JSON.stringify(activity));

export const removeStoredActivity = (): Promise<void> => asyncStore.removeItem(STORAGE_KEY);
