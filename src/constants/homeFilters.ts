/** A quick filter of the home page: filters that a guest chooses before the place. */
import type { SearchParams } from "./searchParams";

export const HOME_FILTER_KEYS = [
  "superFilterIds",
  "amenitiesAccessIncludedGroupIds",
  "equipements",
  "assetEquipments",
  "addonCategoryIds",
  "rating",
  "lower",
  "upper",
  "isPoolIncluded",
  "payAtTheHotel",
  "withoutOnlinePayment",
  "immediateConfirmation",
] as const satisfies readonly (keyof SearchParams)[];

export interface HomeFilter extends Pick<SearchParams, (typeof HOME_FILTER_KEYS)[number]> {
  /** What events call it. */
  trackingName: string;
}
