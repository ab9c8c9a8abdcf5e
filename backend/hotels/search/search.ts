/** The hotel search: results, markers and the live count of the filter screen, all from one finding. */
import type { CountListHotelOutput, ListHotelMarkersOutput, ListHotelsOutput } from "@/api/schemas/search";
import type { PriceDTO } from "@/api/schemas/values";

import type { RequestContext } from "../../context";
import { hotelCardOf, marker, priceSetter } from "../cards";
import { boxAround, centreOf, distance, moved, zoomFor, type Box, type Point } from "../geo";
import { nothing, units } from "../money";
import { quote } from "../prices";
import { CITIES } from "../seed/cities";
import { HOTELS, type Hotel } from "../seed/hotels";
import { nameIn } from "../texts/say";
import { facetsOf } from "./facets";
import { AROUND, findHotels, isInPlace, type Found } from "./filters";
import { nearestCity } from "./places";
import type { SearchRequest, Sort } from "./request";

/** Changes whenever the way of ranking does; the app sends it back cut to seven characters. */
const RANKING = "3f9c2a7d";

type Priced = Found & { price: PriceDTO };

/** The price that the card shows. */
function priced(
  { hotel, sales }: Found,
  { areTaxesIncluded }: SearchRequest,
  context: RequestContext,
): Priced {
  const { net, gross } = quote(hotel, priceSetter(sales)!.euroCents, context);
  const shown = hotel.showsPricesWithoutFees ? net.withoutFees : net.withFees;
  return { hotel, sales, price: areTaxesIncluded ? gross.withFees : shown };
}

function rangeOf(found: Priced[], { currency }: RequestContext): { min: PriceDTO; max: PriceDTO } {
  const sorted = found.map(({ price }) => price).sort((a, b) => a.amount - b.amount);
  return { min: sorted[0] ?? nothing(currency), max: sorted.at(-1) ?? nothing(currency) };
}

/** From where distances are measured. */
const referenceOf = ({ place, centre, box }: SearchRequest): Point | undefined =>
  place ?? centre ?? (box && centreOf(box));

function order(found: Priced[], sort: Sort, from: Point | undefined): Priced[] {
  const ranks: Record<Sort, (a: Priced, b: Priced) => number> = {
    popularity: () => 0,
    priceAsc: (a, b) => a.price.amount - b.price.amount,
    noteDesc: (a, b) => ratingOf(b) - ratingOf(a),
    distanceAsc: (a, b) => (from ? distance(a.hotel, from) - distance(b.hotel, from) : 0),
  };
  return [...found].sort((a, b) => ranks[sort](a, b) || b.hotel.popularity - a.hotel.popularity);
}

/** Hotels whose rating isn't shown come last. */
const ratingOf = ({ hotel }: Found): number => (hotel.isNew || hotel.reviewCount < 3 ? 0 : hotel.rating);

interface Result {
  hotels: Priced[];
  priceRange: { min: PriceDTO; max: PriceDTO };
  box: Box;
  centre: Point;
}

/** The share of a place's hotels that its box holds: those at the edge would make the rest of the map small. */
const CORE = 0.8;
/** Degrees around a single hotel. */
const PADDING = 0.004;

const middleOf = (values: number[]): number =>
  [...values].sort((a, b) => a - b)[Math.floor(values.length / 2)]!;

function coreOf(hotels: Hotel[]): Box {
  const middle = { lat: middleOf(hotels.map(({ lat }) => lat)), lon: middleOf(hotels.map(({ lon }) => lon)) };
  const fromMiddle = [...hotels].sort((a, b) => distance(a, middle) - distance(b, middle));
  return boxAround(fromMiddle.slice(0, Math.ceil(hotels.length * CORE)));
}

/** A searched box closes in on its hotels, a place shows its core, whether the search found something there or not. */
function boxOf(found: Priced[], request: SearchRequest): Box {
  const hotels = found.map(({ hotel }) => hotel);
  if (request.box) return hotels.length > 0 ? padded(boxAround(hotels)) : request.box;
  const ofPlace = hotels.length > 0 ? hotels : HOTELS.filter((hotel) => isInPlace(hotel, request));
  if (ofPlace.length > 0) return padded(coreOf(ofPlace));
  const point = referenceOf(request) ?? CITIES[0]!;
  const reach = request.place?.reach ?? AROUND;
  return boxAround([moved(point, reach, reach), moved(point, -reach, -reach)]);
}

function padded({ north, east, south, west }: Box): Box {
  const edge = north - south < PADDING && east - west < PADDING ? PADDING : 0;
  return { north: north + edge, east: east + edge, south: south - edge, west: west - edge };
}

export function search(request: SearchRequest, context: RequestContext): Result {
  const candidates = findHotels(request).map((found) => priced(found, request, context));
  const { priceMin = 0, priceMax = Infinity } = request;
  const within = candidates.filter(({ price }) => units(price) >= priceMin && units(price) <= priceMax);
  const hotels = order(within, request.sort, referenceOf(request));
  const box = boxOf(hotels, request);
  // The slider's ends must not close in on the bounds that it sets.
  return { hotels, priceRange: rangeOf(candidates, context), box, centre: centreOf(box) };
}

function understood(
  { box, centre, priceRange }: Result,
  request: SearchRequest,
  { language }: RequestContext,
) {
  const city = request.place?.city ?? nearestCity(centre);
  const name = request.place?.name;
  const isCity = !name || name === city.name;
  return {
    boundingBox: {
      northEast: { lat: box.north, lng: box.east },
      southWest: { lat: box.south, lng: box.west },
    },
    centroid: { lat: centre.lat, lng: centre.lon },
    zoom: zoomFor(box),
    selectedAddress: isCity ? nameIn(city, language) : `${name}, ${nameIn(city, language)}`,
    priceRange,
  };
}

const facets = (result: Result, request: SearchRequest) =>
  facetsOf(result.hotels, HOTELS.filter((hotel) => isInPlace(hotel, request)).length);

/** Where an empty search can go on: the nearest other city. */
function nearestPage(request: SearchRequest, { language }: RequestContext) {
  const from = referenceOf(request) ?? CITIES[0]!;
  const others = CITIES.filter((city) => !request.place?.cities?.includes(city));
  const city = others.reduce((best, next) => (distance(from, next) < distance(from, best) ? next : best));
  return { slug: city.slug, name: nameIn(city, language) };
}

export interface Paging {
  page: number;
  size: number;
}

export function listHotels(
  request: SearchRequest,
  { page, size }: Paging,
  context: RequestContext,
): ListHotelsOutput {
  const result = search(request, context);
  const total = result.hotels.length;
  const from = referenceOf(request);
  const filtersData = understood(result, request, context);
  const shown = result.hotels.slice((page - 1) * size, page * size);
  const city = request.place?.city ?? nearestCity(result.centre);
  return {
    hotels: shown.map(({ hotel, sales }) => ({
      ...hotelCardOf(hotel, sales, context),
      ...(from && { hotelDistanceFromLocation: Math.round(distance(hotel, from)) }),
    })),
    aggregations: facets(result, request),
    filtersData: { ...filtersData, poiType: request.place?.type ?? null },
    seoContent: {
      searchPageTitle: filtersData.selectedAddress,
      searchMetaTitle: null,
      searchPageDescription: "",
      searchIntroductionText: "",
    },
    pagination: { page, total, itemsPerPage: size, lastPage: Math.ceil(total / size) },
    nearestSearchPage: total === 0 ? nearestPage(request, context) : null,
    canonicalUrls: { "en-us": `https://www.zelmor.example/s/${city.slug}` },
    sortMethod: request.sort,
    // An order that the guest chose isn't for the app to remember.
    sortMethodVersion: request.isSortExplicit ? null : RANKING,
    isSearchPageStatic: request.place?.isPage ?? false,
  };
}

export function listMarkers(request: SearchRequest, context: RequestContext): ListHotelMarkersOutput {
  const result = search(request, context);
  const { boundingBox, centroid, zoom, selectedAddress } = understood(result, request, context);
  return {
    hotels: result.hotels.map(({ hotel, sales }) => marker(hotel, sales, context)),
    filtersData: { boundingBox, centroid, zoom, selectedAddress, poiType: request.place?.type ?? null },
    aggregations: facets(result, request),
  };
}

export function countHotels(request: SearchRequest, context: RequestContext): CountListHotelOutput {
  const result = search(request, context);
  return { count: result.hotels.length, filtersData: understood(result, request, context) };
}
