/** The search record as the search API wants it. */
import type { SearchRequestDTO } from "@/api/schemas/search";
import { paramToArray, type BoundingBox, type SearchParams } from "@/constants/searchParams";

export const isBoundingBox = (value: unknown): value is BoundingBox =>
  Array.isArray(value) && value.length === 4 && value.every((edge) => Number.isFinite(edge));

/** A text such as "1e-7", which is what a number near zero reads as, means nothing to the server. */
function toDecimal(value: number): string {
  const text = String(value);
  return text.includes("e") ? value.toFixed(20).replace(/\.?0+$/, "") : text;
}

/** The record holds longitudes first, the server wants latitudes first. */
function boundingBoxText(value: unknown): string | undefined {
  if (!isBoundingBox(value)) return undefined;
  const [north, east, south, west] = [value[1], value[0], value[3], value[2]];
  return [north, east, south, west].map(toDecimal).join(",");
}

/** Guests change one price after the other: in between, the lowest can stand above the highest. Links bring texts. */
function getPriceRange({ lower, upper }: SearchParams) {
  const isReversed = Number(upper) > 0 && Number(lower) > Number(upper);
  return isReversed
    ? { priceRangeMin: upper, priceRangeMax: lower }
    : { priceRangeMin: lower, priceRangeMax: upper };
}

export const searchParamsToSearchRequestDTO = (params: SearchParams): SearchRequestDTO => ({
  placeId: params.placeId,
  placeSlug: params.placeSlug,
  boundingBox: boundingBoxText(params.boundingBox),
  centroid: params.centroid,
  userLocation: params.userLocation,
  checkinDate: params.checkinDate,
  userCurrentTime: params.userCurrentTime,
  checkinTime: params.checkinTime,
  checkoutTime: params.checkoutTime,
  duration: params.duration,
  ...getPriceRange(params),
  stars: paramToArray(params.rating),
  equipments: paramToArray(params.equipements),
  assetEquipments: paramToArray(params.assetEquipments),
  addonCategoryIds: paramToArray(params.addonCategoryIds),
  amenitiesAccessIncludedGroupIds: paramToArray(params.amenitiesAccessIncludedGroupIds),
  offerThematicIds: paramToArray(params.offerThematicIds),
  lumivaleOfferIds: paramToArray(params.lumivaleOfferIds),
  lumivaleOfferThematicIds: params.experienceOfferIds,
  superFilterIds: params.superFilterIds,
  immediateConfirmation: params.immediateConfirmation,
  payAtTheHotel: params.payAtTheHotel,
  withoutOnlinePayment: params.withoutOnlinePayment,
  isPoolIncluded: params.isPoolIncluded,
  cashPaymentAccepted: params.cashPaymentAccepted,
  giftCardEnabled: params.giftCardEnabled,
  promoCodeEnabled: params.promoCodeEnabled,
  lumivaleOffer: params.lumivaleOffer,
  bedding: params.bedding,
  features: params.features,
  sort: params.sort ?? undefined,
  roomAdultsCapacity: params.adults_count,
  roomChildrenCapacity: params.child_count,
});

/** The filters that stand beside the search record. */
export interface FilterFlags {
  isLumivaleFilterEnabled: boolean;
  isWithoutOnlinePaymentFilterEnabled: boolean;
}

export const withFilterFlags = (params: SearchParams, flags: FilterFlags): SearchParams => ({
  ...params,
  lumivaleOffer: flags.isLumivaleFilterEnabled,
  withoutOnlinePayment: flags.isWithoutOnlinePaymentFilterEnabled,
});

const PLACE_FIELDS = ["placeSlug", "placeId", "boundingBox", "centroid"] as const;

/** Without a place the search is around the guest. */
export const hasPlace = (params: SearchParams): boolean => PLACE_FIELDS.some((name) => params[name]);
