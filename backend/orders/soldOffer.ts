/** What an order is for, as the hotel sells it: looked up again at each read, in the reader's language and currency. */
import type { AddonDTO } from "@/api/schemas/addons";
import type { HotelDTO } from "@/api/schemas/hotel";
import type { RatePlanDTO } from "@/api/schemas/offers";
import type { RatePlanPolicyDTO } from "@/api/schemas/policies";

import type { RequestContext } from "../context";
import { addonsOfOffer, hotelPage, ratePlanOf, type Hotel } from "../hotels";
import { dayOf, timeOf } from "../hotels/dates";
import { bookableOn } from "../hotels/sales";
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
export function findOffer(ordered: OrderedOffer, context: RequestContext): SoldOffer | OfferProblem {
  const found = ratePlanOf(ordered.ratePlanId, ordered.checkinDate, context);
  if (!found) return "unknown";
  const { hotel, family } = found;
  const ratePlan = found.ratePlan;
  if (!ratePlan || ratePlan.isExhausted) return "not-sold-on-date";
  const policy = ordered.ratePlanPolicyUuid
    ? ratePlan.policies.find(({ uuid }) => uuid === ordered.ratePlanPolicyUuid)
    : ratePlan.policies[0];
  if (!policy) return "unknown-policy";
  if (ordered.quantity > (ratePlan.maximumPurchasePerReservation ?? Infinity)) return "too-many";
  return {
    hotel: hotelPage(hotel, context),
    ratePlan,
    policy,
    family,
    onlineProvider: hotel.onlineProvider,
    availableAddons: Object.values(addonsOfOffer(ordered.ratePlanId, context)).flat(),
  };
}

/** The same, for a new order: nothing of the past, and of today only what can still be reached in time. */
export function findOfferOnSale(ordered: OrderedOffer, context: RequestContext): SoldOffer | OfferProblem {
  const found = ratePlanOf(ordered.ratePlanId, ordered.checkinDate, context);
  if (!found) return "unknown";
  const moment = { today: dayOf(context.now), time: timeOf(context.now) };
  const isOnSale = bookableOn(found.hotel, ordered.checkinDate, moment).some(
    ({ id }) => id === ordered.ratePlanId,
  );
  return isOnSale ? findOffer(ordered, context) : "not-sold-on-date";
}

/** "common.addon.love-box" as bookings name it: "Love Box". */
function categoryName(category: string): string {
  const words = category.split(".").at(-1)!.split("-");
  return words.map((word) => word.charAt(0).toUpperCase() + word.slice(1)).join(" ");
}

/** Everything that can be added to an offer: its paid extras, and the items of a day pass's special accesses. */
export function addonsFor({ availableAddons, ratePlan }: SoldOffer): AddonDTO[] {
  const accesses = ratePlan.specialAccessAddons.flatMap(({ category, addonList = [] }) =>
    addonList.map(({ id, name, price }) => ({
      id: String(id),
      category,
      label: name,
      shortName: name,
      unitPrice: price,
    })),
  );
  return [...availableAddons, ...accesses].map((addon) => ({
    ...addon,
    category: categoryName(addon.category),
  }));
}
