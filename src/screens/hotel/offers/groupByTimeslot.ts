import type { RatePlanAvailabilities } from "@/api/schemas/hotelPage";
import type { RatePlanDTO } from "@/api/schemas/offers";

export interface TimeslotGroup {
  timeslot: string;
  ratePlans: RatePlanDTO[];
}

/** A day's offers under their time slots, both in the server's order; a slot may have none. One without id can't be booked. */
export function groupByTimeslot(availabilities: RatePlanAvailabilities | null | undefined): TimeslotGroup[] {
  const offers = (availabilities?.offers ?? []).filter(({ id }) => id);
  return (availabilities?.timeslots ?? [])
    .filter((timeslot) => typeof timeslot === "string")
    .map((timeslot) => ({ timeslot, ratePlans: offers.filter((offer) => offer.timeslot === timeslot) }));
}
