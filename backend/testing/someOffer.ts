import type { RatePlanDTO } from "@/api/schemas/offers";
import type { RatePlanPolicyDTO } from "@/api/schemas/policies";

import { offersOfHotel, type Hotel } from "../hotels";
import { addDays, dayOf } from "../hotels/dates";
import { HOTELS } from "../hotels/seed/hotels";

export interface SomeOffer {
  hotel: Hotel;
  ratePlanId: string;
  ratePlanPolicyUuid: string;
  checkinDate: string;
}

interface Wanted {
  now?: Date;
  city?: string;
  family?: "rooms" | "lumivale" | "daypasses";
  /** Days from today. */
  inDays?: number;
  hotel?: (hotel: Hotel) => boolean;
  ratePlan?: (ratePlan: RatePlanDTO) => boolean;
  policy?: (policy: RatePlanPolicyDTO) => boolean;
}

const any = () => true;

/** The first offer of the seed that is as wanted. */
export function someOffer({
  now = new Date(),
  city = "paris",
  family = "rooms",
  inDays = 10,
  hotel = any,
  ratePlan = any,
  policy = any,
}: Wanted = {}): SomeOffer {
  const checkinDate = addDays(dayOf(now), inDays);
  for (const candidate of HOTELS.filter((each) => each.city.key === city && hotel(each))) {
    const offers = offersOfHotel(candidate, checkinDate, { currency: "EUR", language: "en", now })[family];
    for (const offer of offers.filter(ratePlan)) {
      const fitting = offer.policies.find(policy);
      if (fitting)
        return { hotel: candidate, ratePlanId: offer.id, ratePlanPolicyUuid: fitting.uuid, checkinDate };
    }
  }
  throw new Error("The seed has no such offer.");
}
