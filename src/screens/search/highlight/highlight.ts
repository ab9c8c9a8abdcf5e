/** The hotel that an incoming link wants first among the results. */
import { hashKey } from "@tanstack/react-query";

import type { HotelCardDTO } from "@/api/schemas/hotelCard";
import type { SearchParams } from "@/constants/searchParams";

/** The highlighted hotel once, in front; on pages after the first it isn't shown again. */
export function withHighlightedHotel(
  hotels: HotelCardDTO[],
  highlighted: HotelCardDTO | undefined,
  isPrepended = true,
): HotelCardDTO[] {
  if (!highlighted) return hotels;
  const others = hotels.filter(({ id }) => id !== highlighted.id);
  return isPrepended ? [highlighted, ...others] : others;
}

const toComparable = ({ checkinDate, userCurrentTime, currentPage, ...rest }: SearchParams) =>
  hashKey([rest]);

/** Another day or page is still the search that the link meant; any other change is the guest's own. */
export const isSameHighlightSearch = (one: SearchParams, other: SearchParams): boolean =>
  toComparable(one) === toComparable(other);
