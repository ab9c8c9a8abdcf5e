/** What the map searches for before the guest has said anything. */
import type { SearchParams } from "@/constants/searchParams";
import { hasPlace } from "@/services/search/searchRequest";

export interface FirstSearch {
  checkinDate?: string;
  /** Latitude, longitude. */
  centroid?: [number, number];
  placeSlug?: string;
}

interface FirstSearchInputs {
  /** Worked out at the moment of the call: after the market's cut-off it is tomorrow. */
  defaultCheckinDate?: string;
  /** Where the route says the guest is. */
  position?: { latitude: number; longitude: number };
  /** The market's own search page. */
  searchPage?: string;
}

export const getFirstSearch = ({
  defaultCheckinDate,
  position,
  searchPage,
}: FirstSearchInputs): FirstSearch => ({
  checkinDate: defaultCheckinDate,
  ...(position ? { centroid: [position.latitude, position.longitude] } : { placeSlug: searchPage }),
});

/** An incoming link may hold any text. */
export const hasDayPassed = ({ checkinDate }: Pick<SearchParams, "checkinDate">, today: string): boolean =>
  !!checkinDate && String(checkinDate) < today;

/**
 * The search with a day that can still be booked; nothing when it has one. What the guest or another screen has chosen
 * already stays as it is.
 */
export function withFirstSearch(
  params: SearchParams,
  first: FirstSearch,
  today: string,
): SearchParams | undefined {
  const isDayOpen = !!params.checkinDate && !hasDayPassed(params, today);
  if (isDayOpen || !first.checkinDate) return undefined;

  const { userCurrentTime, ...kept } = params;
  const { centroid, placeSlug } = first;
  return {
    currentPage: 1,
    ...(!hasPlace(params) && { ...(centroid && { centroid }), ...(placeSlug && { placeSlug }) }),
    ...kept,
    checkinDate: first.checkinDate,
  };
}
