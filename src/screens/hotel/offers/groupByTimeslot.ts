import type { RatePlanAvailabilities } from "@/api/schemas/hotelPage";
import type { RatePlanDTO } from "@/api/schemas/offers";

export interface TimeslotGroup {
  timeslot: string;
  ratePlans: RatePlanDTO[];
}

/**
 * A day's offers under their time slots, both in the server's order; one without id can't be booked. A slot may have none,
 * but on a day without offers there are no slots either.
 */
export function groupByTimeslot(availabilities: RatePlanAvailabilities | null | undefined): TimeslotGroup[] {
  const offers = (availabilities?.offers ?? []).filter(({ id }) => id);
  const slots = (availabilities?.timeslots ?? [])
    .filter((timeslot) => typeof timeslot === "string")
    .map((timeslot) => ({ timeslot, ratePlans: offers.filter((offer) => offer.timeslot === timeslot) }));
  return slots.some(({ ratePlans }) => ratePlans.length > 0) ? slots : [];
}
