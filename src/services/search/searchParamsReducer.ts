/** How one change of the search changes the rest of it. */
import { format } from "date-fns";

import type { SearchParams } from "@/constants/searchParams";
import { TIME_FORMAT, toISODate } from "@/i18n/dates";

type FieldName = keyof SearchParams;

type UpdateParams = {
  [Name in FieldName]-?: {
    type: "updateParams";
    name: Name;
    value: SearchParams[Name];
    /** The label of a `placeSlug` or a `placeId`. */
    extra?: { placeName?: string };
  };
}[FieldName];

export type SearchParamsAction = UpdateParams | { type: "clearFilters" };

export const FILTERS: readonly FieldName[] = [
  "lower",
  "upper",
  "priceRange",
  "checkinTime",
  "checkoutTime",
  "duration",
  "rating",
  "immediateConfirmation",
  "isPoolIncluded",
  "lumivaleOfferThematicIds",
  "payAtTheHotel",
  "addonCategoryIds",
  "equipements",
  "assetEquipments",
  "offerThematicIds",
  "lumivaleOfferIds",
  "experienceOfferIds",
  "sort",
  "giftCardEnabled",
  "promoCodeEnabled",
  "cashPaymentAccepted",
  "lumivaleOffer",
  "bedding",
  "amenitiesAccessIncludedGroupIds",
  "adults_count",
  "child_count",
  "superFilterIds",
];

/** Each of these replaces the place of the search. */
const PLACE_FIELDS: readonly FieldName[] = ["placeSlug", "placeId", "boundingBox", "centroid", "placeName"];

/**
 * @param placeSlug the search page that a `boundingBox` search still belongs to
 * @param now to be passed by a caller that runs while a component draws
 */
export function searchParamsReducer(
  params: SearchParams,
  action: SearchParamsAction,
  placeSlug?: string,
  now = new Date(),
): SearchParams {
  if (action.type === "clearFilters") return without(params, FILTERS);

  const { name, value, extra } = action;
  switch (name) {
    case "checkinDate":
      return {
        ...without(params, ["userCurrentTime"]),
        checkinDate: value,
        ...(value === toISODate(now) && { userCurrentTime: format(now, TIME_FORMAT) }),
        currentPage: 0,
      };
    case "placeSlug":
      return newPlace(params, { placeSlug: value, placeName: extra?.placeName ?? "" });
    case "placeId":
      return newPlace(params, { placeId: value, placeName: extra?.placeName });
    case "boundingBox":
      return newPlace(params, { boundingBox: value, ...(placeSlug && { placeSlug }) });
    case "centroid":
      return newPlace(params, { centroid: value });
    case "checkinTime":
    case "checkoutTime":
      return { ...without(params, ["userCurrentTime"]), [name]: value };
    default:
      return { ...params, currentPage: 0, [name]: value };
  }
}

const newPlace = (params: SearchParams, place: SearchParams): SearchParams => ({
  ...without(params, PLACE_FIELDS),
  ...place,
  currentPage: 0,
});

/** The search moved to where another one is; the same value when it is there. */
export function withPlaceOf(params: SearchParams, other: SearchParams): SearchParams {
  const changed = PLACE_FIELDS.filter((name) => params[name] !== other[name]);
  if (changed.length === 0) return params;
  const place = Object.fromEntries(
    PLACE_FIELDS.flatMap((name) => (name in other ? [[name, other[name]]] : [])),
  );
  return newPlace(params, place);
}

function without(params: SearchParams, names: readonly FieldName[]): SearchParams {
  const rest = { ...params };
  for (const name of names) delete rest[name];
  return rest;
}
