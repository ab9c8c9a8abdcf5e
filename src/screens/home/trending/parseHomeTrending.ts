import { HOME_FILTER_KEYS, type HomeFilter } from "@/constants/homeFilters";
import { settings } from "@/settings";
import { isRecord } from "@/stores/soundValue";

/** A campaign of the market, as it is shown. */
export interface HomeTrending {
  title: string;
  badge?: string;
  imageUrl: string;
  filter: HomeFilter;
}

type FilterKey = (typeof HOME_FILTER_KEYS)[number];

const isNumber = (value: unknown) => typeof value === "number";
const isListOfNumbers = (value: unknown) => Array.isArray(value) && value.length > 0 && value.every(isNumber);
const isTrue = (value: unknown) => value === true;

const FILTER_RULES: Record<FilterKey, (value: unknown) => boolean> = {
  superFilterIds: isListOfNumbers,
  amenitiesAccessIncludedGroupIds: isListOfNumbers,
  equipements: isListOfNumbers,
  assetEquipments: isListOfNumbers,
  addonCategoryIds: isListOfNumbers,
  rating: isListOfNumbers,
  lower: isNumber,
  upper: isNumber,
  isPoolIncluded: isTrue,
  payAtTheHotel: isTrue,
  withoutOnlinePayment: isTrue,
  immediateConfirmation: isTrue,
};

const isText = (value: unknown): value is string => typeof value === "string" && value !== "";

/** Pictures come encrypted, or from the app's own host, which a local back end may be. */
const isPictureAddress = (value: unknown): value is string =>
  isText(value) && ["https://", `${settings.staticContentHost}/`].some((start) => value.startsWith(start));

/**
 * The campaign that the remote configuration holds, written by hand. One mistake and it isn't shown: half a campaign
 * would lead to hotels that it doesn't promise.
 */
export function parseHomeTrending(campaign: unknown): HomeTrending | null {
  if (!isRecord(campaign)) return null;
  const { title, badge, imageUrl, trackingName, filters } = campaign;
  if (!isText(title) || !isPictureAddress(imageUrl) || !isText(trackingName) || !isRecord(filters))
    return null;

  const keys = HOME_FILTER_KEYS.filter((key) => Object.hasOwn(filters, key));
  if (keys.length === 0 || !keys.every((key) => FILTER_RULES[key](filters[key]))) return null;
  const filter = { trackingName, ...Object.fromEntries(keys.map((key) => [key, filters[key]])) };
  return { title, imageUrl, filter, badge: isText(badge) ? badge : undefined };
}
