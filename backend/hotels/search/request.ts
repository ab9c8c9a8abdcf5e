/** Reads what a search asks for from its query. Links pass any text into it, so what can't be read is left out. */
import { queryFlag, queryList, queryNumber, queryNumbers, queryText } from "../../http/query";
import { dayOf, isDay, timeOf } from "../dates";
import type { Box, Point } from "../geo";
import type { Moment } from "../sales";
import { placeById, placeBySlug, type Place } from "./places";

export type Sort = "popularity" | "distanceAsc" | "noteDesc" | "priceAsc";

export interface SearchRequest {
  day: string;
  moment: Moment;
  box?: Box;
  place?: Place;
  /** Set when a place was named that nobody knows. */
  isPlaceUnknown: boolean;
  centre?: Point;
  /** Minutes since midnight. */
  arrival?: number;
  departure?: number;
  /** Minutes. */
  duration?: number;
  stars: number[];
  equipments: number[];
  assetEquipments: number[];
  addonCategoryIds: number[];
  amenitiesAccessIncludedGroupIds: number[];
  superFilterIds: number[];
  lumivaleThemes: number[];
  lumivaleOfferIds: number[];
  offerThematicIds: number[];
  priceMin?: number;
  priceMax?: number;
  beddings: string[];
  adults?: number;
  children?: number;
  immediateConfirmation: boolean;
  payAtTheHotel: boolean;
  withoutOnlinePayment: boolean;
  isPoolIncluded: boolean;
  promoCodeEnabled: boolean;
  giftCardEnabled: boolean;
  cashPaymentAccepted: boolean;
  lumivaleOffer: boolean;
  /** The price filter and sort go by the all-taxes prices. */
  areTaxesIncluded: boolean;
  sort: Sort;
  isSortExplicit: boolean;
}

/** "6am" to "9pm", or "HH:mm". */
function hourOf(label: string | undefined): number | undefined {
  const clock = /^(\d{1,2}):(\d{2})$/.exec(label ?? "");
  if (clock) return Number(clock[1]) * 60 + Number(clock[2]);
  const [, hour, half] = /^(\d{1,2})(am|pm)$/i.exec(label ?? "") ?? [];
  if (!hour) return undefined;
  return ((Number(hour) % 12) + (half!.toLowerCase() === "pm" ? 12 : 0)) * 60;
}

/** North-east latitude and longitude, south-west latitude and longitude. */
function boxOf(text: string | undefined): Box | undefined {
  const numbers = text?.split(",").map(Number) ?? [];
  if (numbers.length !== 4 || !numbers.every(Number.isFinite)) return undefined;
  const [north, east, south, west] = numbers as [number, number, number, number];
  return { north, east, south, west };
}

const SORTS: Sort[] = ["distanceAsc", "noteDesc", "priceAsc"];

export function readRequest(query: unknown, now: Date): SearchRequest {
  const today = dayOf(now);
  const day = queryText(query, "checkinDate");
  const slug = queryText(query, "placeSlug");
  const placeId = queryText(query, "placeId");
  const [lat, lon] = queryNumbers(query, "centroid");
  const [userLon, userLat] = queryNumbers(query, "userLocation");
  const box = boxOf(queryText(query, "boundingBox"));
  // The market's place page accompanies a box only for its remembered sort order: the box decides.
  const place = box ? undefined : placeId ? placeById(placeId) : slug ? placeBySlug(slug) : undefined;
  const sort = SORTS.find((known) => known === queryText(query, "sort"));
  const hours = queryNumber(query, "duration");
  return {
    day: isDay(day) ? day : today,
    moment: { today, time: queryText(query, "userCurrentTime") ?? timeOf(now) },
    box,
    place,
    isPlaceUnknown: !box && !place && (placeId ?? slug) !== undefined,
    centre:
      lat !== undefined && lon !== undefined
        ? { lat, lon }
        : userLat !== undefined && userLon !== undefined
          ? { lat: userLat, lon: userLon }
          : undefined,
    arrival: hourOf(queryText(query, "checkinTime")),
    departure: hourOf(queryText(query, "checkoutTime")),
    duration: hours && hours > 0 ? hours * 60 : undefined,
    stars: queryNumbers(query, "stars"),
    equipments: queryNumbers(query, "equipments"),
    assetEquipments: queryNumbers(query, "assetEquipments"),
    addonCategoryIds: queryNumbers(query, "addonCategoryIds"),
    amenitiesAccessIncludedGroupIds: queryNumbers(query, "amenitiesAccessIncludedGroupIds"),
    superFilterIds: queryNumbers(query, "superFilterIds"),
    lumivaleThemes: queryNumbers(query, "lumivaleOfferThematicIds"),
    lumivaleOfferIds: queryNumbers(query, "lumivaleOfferIds"),
    offerThematicIds: queryNumbers(query, "offerThematicIds"),
    priceMin: queryNumber(query, "priceRangeMin"),
    priceMax: queryNumber(query, "priceRangeMax"),
    beddings: queryList(query, "bedding"),
    adults: queryNumber(query, "roomAdultsCapacity"),
    children: queryNumber(query, "roomChildrenCapacity"),
    immediateConfirmation: queryFlag(query, "immediateConfirmation"),
    payAtTheHotel: queryFlag(query, "payAtTheHotel"),
    withoutOnlinePayment: queryFlag(query, "withoutOnlinePayment"),
    isPoolIncluded: queryFlag(query, "isPoolIncluded"),
    promoCodeEnabled: queryFlag(query, "promoCodeEnabled"),
    giftCardEnabled: queryFlag(query, "giftCardEnabled"),
    cashPaymentAccepted: queryFlag(query, "cashPaymentAccepted"),
    lumivaleOffer: queryFlag(query, "lumivaleOffer"),
    areTaxesIncluded: queryFlag(query, "features[ab-test-taxes-us]"),
    sort: sort ?? "popularity",
    isSortExplicit: sort !== undefined,
  };
}
