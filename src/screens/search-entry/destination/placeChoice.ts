/** Where a guest can search, whichever list they choose it from, and what the choice leaves behind. */
import type { AutocompleteHotel, AutocompletePlace } from "@/api/schemas/places";
import type { POIType } from "@/api/schemas/search";
import type { SearchParams } from "@/constants/searchParams";
import { removeBoldTags } from "@/i18n/html";
import type { PopularPlace } from "@/markets/market";
import type { ScoringAction } from "@/services/scoring/scoringActions";
import type { SearchHistoryEntry } from "@/services/search/searchHistory";
import { searchParamsReducer } from "@/services/search/searchParamsReducer";
import type { MapPOI } from "@/stores/useMapPOI";

export interface PlaceChoice {
  name: string;
  /** One of these says where: a suggestion's id, a search page, or the guest's own position as latitude and longitude. */
  placeId?: string;
  placeSlug?: string;
  centroid?: [number, number];
  /** The address or station from which hotels show their distance. */
  poi?: MapPOI;
  scoringAction?: ScoringAction;
  historyEntry?: SearchHistoryEntry;
}

/** How a choice stood among the suggestions: its name as received, and its place in its list, from 0. */
export interface Suggested {
  name: string;
  type: string;
  index: number;
}

const SCORING_ACTIONS: Partial<Record<AutocompletePlace["type"], ScoringAction>> = {
  airport: "hasSearchedPoiAirportTrainStation",
  trainstation: "hasSearchedPoiAirportTrainStation",
  subway: "hasSearchedPoiMetro",
  address: "hasSearchedPoiAddress",
};

const withoutMarks = (name: string) => removeBoldTags(name) ?? "";

export function fromSuggestion(place: AutocompletePlace): PlaceChoice {
  const { place_name, type, location, position, geohash } = place;
  const name = withoutMarks(place_name);
  const isPoint = type !== "city" && position && (place.isPoi || type === "address");
  return {
    name,
    placeId: geohash,
    poi: isPoint ? toPOI(place_name, type, position) : undefined,
    scoringAction: SCORING_ACTIONS[type],
    historyEntry: { place_name: name, type, location, position, placeId: geohash },
  };
}

export function fromHistory(entry: SearchHistoryEntry & { url?: undefined }): PlaceChoice {
  const { place_name: name, type, position, placeId } = entry;
  const isPoint = type !== "city" && position;
  return {
    name,
    placeId,
    ...(isPoint && { poi: toPOI(name, type, position), scoringAction: SCORING_ACTIONS[type] }),
  };
}

export const fromPopularPlace = ({ title, slug }: PopularPlace): PlaceChoice => ({
  name: title,
  placeSlug: slug,
});

const toPOI = (name: string, type: string, { lon, lat }: AutocompletePlace["position"]): MapPOI => ({
  name,
  centroid: [lon, lat],
  type: type as Exclude<POIType, "city">,
});

/** The search moved to the chosen place. */
export function withPlace(params: SearchParams, choice: PlaceChoice): SearchParams {
  const { placeId, placeSlug, centroid } = choice;
  const extra = { placeName: choice.name };
  if (centroid) {
    return searchParamsReducer(params, { type: "updateParams", name: "centroid", value: centroid });
  }
  return placeSlug
    ? searchParamsReducer(params, { type: "updateParams", name: "placeSlug", value: placeSlug, extra })
    : searchParamsReducer(params, { type: "updateParams", name: "placeId", value: placeId, extra });
}

export interface HotelChoice {
  slug: string;
  historyEntry?: SearchHistoryEntry;
}

/** The web path of a hotel names its slug after the first segment. */
export function fromHotelSuggestion({
  url,
  name,
  hotelId,
  _geoloc,
}: AutocompleteHotel): Required<HotelChoice> {
  const slug = url.split("/").slice(2).join("/");
  // Half a place arrives as none.
  const location = _geoloc && { lat: _geoloc.lat, lng: _geoloc.lon };
  return { slug, historyEntry: { place_name: name, type: "hotel", location, url: slug, hotelId } };
}
