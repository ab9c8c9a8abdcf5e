/**
 * The app's one hotel search, as screens write it. Every field may be absent. An incoming link copies its query into
 * the record under the same names, so that a list field may hold a single value.
 */
export type ListParam = (number | string)[] | number | string;

/** A single value counts as a list of one; false, zero and empty text as none. */
export function paramToArray<Value>(value: Value | Value[] | null | undefined): Value[] | undefined {
  if (!value) return undefined;
  return Array.isArray(value) ? value : [value];
}

/** North-east longitude and latitude, south-west longitude and latitude. */
export type BoundingBox = [number, number, number, number];

export interface SearchParams {
  // The place: at most one of these four is set.
  placeSlug?: string;
  /** Geohash of a place from the suggestions. */
  placeId?: string;
  boundingBox?: BoundingBox;
  /** Latitude, longitude. */
  centroid?: [number, number];
  /** Shown in the search bar. */
  placeName?: string;

  /** "yyyy-MM-dd" */
  checkinDate?: string;
  /** "HH:mm" at which today was chosen. */
  userCurrentTime?: string;
  /** An hour label from "6am" to "9pm". */
  checkinTime?: string;
  checkoutTime?: string;
  /** Hours, 1 to 9. */
  duration?: number;

  /** Lowest and highest price in units of the currency. */
  lower?: number;
  upper?: number;
  priceRange?: unknown;
  rating?: ListParam;
  equipements?: ListParam;
  assetEquipments?: ListParam;
  addonCategoryIds?: ListParam;
  amenitiesAccessIncludedGroupIds?: ListParam;
  superFilterIds?: ListParam;
  offerThematicIds?: ListParam;
  lumivaleOfferIds?: ListParam;
  experienceOfferIds?: ListParam;
  lumivaleOfferThematicIds?: ListParam;
  immediateConfirmation?: boolean;
  payAtTheHotel?: boolean;
  /** Of links and campaigns, as `lumivaleOffer`: both filters stand beside the record, where `changeSearch` puts them. */
  withoutOnlinePayment?: boolean;
  isPoolIncluded?: boolean;
  cashPaymentAccepted?: boolean;
  giftCardEnabled?: boolean;
  promoCodeEnabled?: boolean;
  lumivaleOffer?: boolean;
  bedding?: unknown;
  features?: unknown;
  /** Longitude, latitude. */
  userLocation?: [number, number];
  /** Absent: by popularity. */
  sort?: "distanceAsc" | "noteDesc" | "priceAsc" | null;
  /** 1 to 4; absent means 2. */
  adults_count?: number;
  /** 0 to 4 */
  child_count?: number;
  currentPage?: number;
}
