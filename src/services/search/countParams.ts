import type { SearchParams } from "@/constants/searchParams";

const COUNTED: readonly (keyof SearchParams)[] = [
  "equipements",
  "addonCategoryIds",
  "assetEquipments",
  "offerThematicIds",
  "rating",
  "lower",
  "upper",
  "immediateConfirmation",
  "payAtTheHotel",
  "isPoolIncluded",
  "lumivaleOfferThematicIds",
  "priceRange",
  "checkinTime",
  "checkoutTime",
  "cashPaymentAccepted",
  "duration",
  "lumivaleOffer",
  "withoutOnlinePayment",
  "sort",
  "bedding",
  "promoCodeEnabled",
  "giftCardEnabled",
  "amenitiesAccessIncludedGroupIds",
  "experienceOfferIds",
  "adults_count",
  "child_count",
  "superFilterIds",
];

/** How many filters are active; a chosen sort counts as one. */
export const countParams = (params: SearchParams): number =>
  COUNTED.filter((name) => {
    const value = params[name];
    return Array.isArray(value) ? value.length > 0 : Boolean(value);
  }).length;
