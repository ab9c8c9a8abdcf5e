/** What an order is for, as the hotel sells it: looked up again at each read, in the reader's language and currency. */
import type { AddonDTO } from "@/api/schemas/addons";
import type { HotelDTO } from "@/api/schemas/hotel";
import type { RatePlanDTO } from "@/api/schemas/offers";
import type { RatePlanPolicyDTO } from "@/api/schemas/policies";
import { addonsOfOffer, hotelPage, ratePlanOf, type AnswerContext, type Hotel } from "../hotels";
import type { OrderedOffer } from "./orders";

export interface SoldOffer {
  hotel: HotelDTO;
  ratePlan: RatePlanDTO;
  policy: RatePlanPolicyDTO;
  /** Who takes this hotel's payments online. */
  onlineProvider: Hotel["onlineProvider"];
  family: "room" | "lumivale" | "daypass";
  availableAddons: AddonDTO[];
}

export type OfferProblem = "unknown" | "not-sold-on-date" | "unknown-policy" | "too-many";

/** The offer, or why it can't be had. */
export function findOffer(ordered: OrderedOffer, context: AnswerContext): SoldOffer | OfferProblem {
  const found = ratePlanOf(ordered.ratePlanId, ordered.checkinDate, context);
  if (!found) return "unknown";
  const { hotel, family } = found;
  const ratePlan = found.ratePlan as RatePlanDTO | undefined;
  if (!ratePlan || ratePlan.isExhausted) return "not-sold-on-date";
  const policy = ordered.ratePlanPolicyUuid
    ? ratePlan.policies.find(({ uuid }) => uuid === ordered.ratePlanPolicyUuid)
    : ratePlan.policies[0];
  if (!policy) return "unknown-policy";
  if (ordered.quantity > (ratePlan.maximumPurchasePerReservation ?? Infinity)) return "too-many";
  return {
    hotel: hotelPage(hotel, context) as HotelDTO,
    ratePlan,
    policy,
    family,
    onlineProvider: hotel.onlineProvider,
    availableAddons: Object.values(addonsOfOffer(ordered.ratePlanId, ordered.checkinDate, context)).flat() as AddonDTO[],
  };
}

/** Everything that can be added to an offer: its paid extras and a day pass's special accesses. */
export function addonsFor({ availableAddons, ratePlan }: SoldOffer): AddonDTO[] {
  const all = [...availableAddons, ...ratePlan.addons, ...ratePlan.specialAccessAddons];
  return [...new Map(all.map((addon) => [addon.id, addon])).values()];
}
