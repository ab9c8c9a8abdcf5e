import type { ListHotelRatePlansOutput } from "@/api/schemas/hotelPage";

import { queryClient } from "./queryClient";

/** Whether a hotel sells rooms, as far as its page has asked: for whatever day it asked last. */
export function hasDayrooms(hotelId: number): boolean {
  const [latest] = queryClient
    .getQueryCache()
    .findAll({ queryKey: ["rate-plans", hotelId] })
    .sort((first, second) => second.state.dataUpdatedAt - first.state.dataUpdatedAt);
  const offers = latest?.state.data as ListHotelRatePlansOutput | undefined;
  return (offers?.offerAvailabilities?.timeslots?.length ?? 0) > 0;
}
