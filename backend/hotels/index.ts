/**
 * Hotels of the local back end: routes, and the look-ups that accounts and orders build on.
 * Every look-up is pure: the same hotel, day, currency and language give the same answer.
 */
import type { RatePlanDTO } from "@/api/schemas/offers";

import type { RequestContext } from "../context";
import { price } from "./money";
import { ratePlan, type Family } from "./ratePlans";
import { salesOn } from "./sales";
import type { Hotel } from "./seed/hotels";

export { addonsOfOffer, ratePlanOf } from "./ratePlans";
export { favouriteCard } from "./cards";
export { hotelPage } from "./page";
export { hotelById, type Hotel } from "./seed/hotels";
export { registerHotelRoutes } from "./routes";

/** An amount in euro cents as a price in the caller's currency. */
export const priceIn = ({ currency }: RequestContext, euroCents: number) => price(euroCents, currency);

/** Everything that a hotel sells on a day, by kind. */
export function offersOfHotel(
  hotel: Hotel,
  day: string,
  context: RequestContext,
): { rooms: RatePlanDTO[]; lumivale: RatePlanDTO[]; daypasses: RatePlanDTO[] } {
  const of = (family: Family) =>
    salesOn(hotel, day)
      .filter((sale) => sale.family === family)
      .map((sale) => ratePlan(hotel, sale, context));
  return { rooms: of("room"), lumivale: of("lumivale"), daypasses: of("daypass") };
}
