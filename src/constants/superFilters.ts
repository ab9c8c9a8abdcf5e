/** Curated selections of hotels, known to the search by their numbers. */
import type { IconName } from "@/design-system/icons/registry";
import type { MessageId } from "@/i18n/messages/en";

export interface SuperFilter {
  readonly id: number;
  readonly label: MessageId;
  readonly icon: IconName;
}

// prettier-ignore
export const SUPER_FILTER_BEST_RATED: SuperFilter = { id: 1, label: "top-filters.best-rated", icon: "first" };
// prettier-ignore
export const SUPER_FILTER_BEST_DEAL: SuperFilter = { id: 2, label: "top-filters.best-deals", icon: "discount" };
// prettier-ignore
export const SUPER_FILTER_BEST_POOLS: SuperFilter = { id: 9, label: "top-filters.best-pools", icon: "hotel-amenities-outdoor-pool" };
// prettier-ignore
export const SUPER_FILTER_HOTEL_PREMIUM: SuperFilter = { id: 18, label: "top-filters.hotel-premium", icon: "first" };

/** In the order in which the filter screen offers them. */
// prettier-ignore
export const SUPER_FILTERS: readonly SuperFilter[] = [
  { id: 17, label: "top-filters.rooftop", icon: "hotel-amenities-rooftop-pool" },
  SUPER_FILTER_BEST_RATED,
  SUPER_FILTER_BEST_DEAL,
  { id: 6, label: "top-filters.with-bathtub", icon: "room-amenities-bathtub" },
  { id: 7, label: "top-filters.4-5-star", icon: "star" },
  { id: 8, label: "top-filters.with-king-size", icon: "bed" },
  SUPER_FILTER_BEST_POOLS,
  { id: 10, label: "top-filters.atypical-hotel", icon: "sparkles3" },
  { id: 11, label: "top-filters.most-booked-by-travelers", icon: "first" },
  { id: 12, label: "top-filters.shuttle-accessible", icon: "first" },
  { id: 13, label: "top-filters.new-hotel", icon: "wow" },
  { id: 14, label: "top-filters.family-room", icon: "hotel-amenities-family-room" },
  { id: 3, label: "top-filters.romance-and-celebration", icon: "heart" },
  { id: 15, label: "top-filters.offer-this-experience", icon: "gift" },
  SUPER_FILTER_HOTEL_PREMIUM,
];

/** Marks a new hotel, for which no rating is shown. */
export const NEW_HOTEL_SUPER_FILTER_ID = 13;
