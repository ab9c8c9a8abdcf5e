/** The filters that the search-results event names when a guest turns them on. */
import type { SearchParams } from "@/constants/searchParams";

/** In the event's order, with the field of the search record that each watches. */
export const searchTrackedFiltersMap = {
  addons: "addonCategoryIds",
  rateplan_equipments: "assetEquipments",
  hotel_equipements: "equipements",
  cash_payment: "cashPaymentAccepted",
  checkin: "checkinTime",
  duration: "duration",
  lumivale: "lumivaleOffer",
  gift_card: "giftCardEnabled",
  instant_confirmation: "immediateConfirmation",
  pool_included: "isPoolIncluded",
  stars: "rating",
  sort: "sort",
  price_min: "lower",
  price_max: "upper",
  checkout: "checkoutTime",
  bedding: "bedding",
  experiences: "lumivaleOfferThematicIds",
  amenities_included: "amenitiesAccessIncludedGroupIds",
} as const satisfies Record<string, keyof SearchParams>;

/** A number counts even when it is 0: a lowest price of 0 was chosen. */
export function isFilterActive(value: unknown): boolean {
  if (Array.isArray(value)) return value.length > 0;
  if (typeof value === "number") return true;
  if (typeof value === "string") return value.trim() !== "";
  return Boolean(value);
}

export const getNewFilters = (previous: SearchParams, current: SearchParams): string[] =>
  Object.entries(searchTrackedFiltersMap)
    .filter(([, field]) => isFilterActive(current[field]) && !isFilterActive(previous[field]))
    .map(([name]) => name);
