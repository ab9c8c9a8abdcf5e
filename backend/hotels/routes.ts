import type { FastifyInstance, FastifyRequest } from "fastify";

import { HOTEL_AMENITIES } from "@/constants/hotelAmenities";
import { ASSET_ROOM_AMENITIES } from "@/constants/roomAmenities";

import type { BackendContext } from "../context";
import { queryList, queryNumber, queryNumbers, queryText } from "../http/query";
import { notFound } from "../http/refusal";
import { addonCatalogue, addonCategories, addonsOfCategory } from "./addons";
import { calendarOf, offersOf, ratePlansOf } from "./availability";
import { hotelCardOf } from "./cards";
import { dayOf, isDay, timeOf } from "./dates";
import { nameOfAmenity } from "./equipment";
import * as lists from "./offerLists";
import { hotelPage } from "./page";
import { photosOf } from "./photos";
import { taxesOf } from "./prices";
import { addonsOfOffer } from "./ratePlans";
import { reviewPage } from "./reviews";
import { bookableOn, type Moment } from "./sales";
import { autocomplete, topCities } from "./search/autocomplete";
import { findHotels } from "./search/filters";
import { nearestCity, placeById } from "./search/places";
import { readRequest } from "./search/request";
import { countHotels, listHotels, listMarkers, type Paging } from "./search/search";
import { CITY_BY_KEY } from "./seed/cities";
import { hotelById, hotelBySlug, type Hotel } from "./seed/hotels";
import { loadMessages } from "./texts/say";

const params = (request: FastifyRequest) => request.params as Record<string, string>;

const momentAt = (now: Date): Moment => ({ today: dayOf(now), time: timeOf(now) });

function pagingOf(query: unknown, size: number): Paging {
  const page = Math.floor(queryNumber(query, "page") ?? 1);
  const asked = Math.floor(queryNumber(query, "maxResult") ?? size);
  return { page: Math.max(1, page), size: Math.min(100, Math.max(1, asked)) };
}

function hotelOf(request: FastifyRequest): Hotel {
  const hotel = hotelById(Number(params(request).id));
  if (!hotel) throw notFound("There is no such hotel.");
  return hotel;
}

function dayAsked(request: FastifyRequest, now: Date): string {
  const day = queryText(request.query, "checkinDate");
  return isDay(day) ? day : dayOf(now);
}

/** Every path about hotels, searches, offers, reviews and add-ons, relative to the prefix of the given app. */
export function registerHotelRoutes(api: FastifyInstance, context: BackendContext): void {
  const asks = (request: FastifyRequest) => context.requestContext(request);
  api.addHook("onReady", loadMessages);

  searchRoutes(api, context);

  api.get("/hotels/*", (request) => {
    // "{slug}", or "{hash}/preview" for a hotel that isn't published yet.
    const slug = params(request)["*"]!.replace(/\/preview$/, "");
    const hotel = hotelBySlug(slug) ?? hotelById(Number(slug));
    if (!hotel) throw notFound("There is no such hotel.");
    return hotelPage(hotel, asks(request));
  });
  api.get("/hotel/:id/rate-plans", (request) => {
    const { now } = asks(request);
    const areMerged = queryList(request.query, "features").includes("offersMerged");
    return ratePlansOf(hotelOf(request), dayAsked(request, now), momentAt(now), asks(request), areMerged);
  });
  api.get("/hotel/:id/offers", (request) => {
    const { now } = asks(request);
    return offersOf(hotelOf(request), dayAsked(request, now), momentAt(now), asks(request));
  });
  api.get("/hotel/:id/calendar/availabilities", (request) => {
    const about = {
      offerId: queryText(request.query, "offerId"),
      isDaypass: queryText(request.query, "commercialType") === "daypass",
    };
    return calendarOf(hotelOf(request), about, momentAt(context.now()), asks(request));
  });
  api.get("/hotel/:id/get-first-availability", (request) => {
    const days = calendarOf(hotelOf(request), {}, momentAt(context.now()), asks(request));
    const open = Object.entries(days).find(([, day]) => typeof day === "object" && day.status !== "closed");
    return { date: open?.[0] ?? null };
  });
  api.get("/hotel/:id/addons", (request) => addonCategories(hotelOf(request), asks(request)));
  api.get("/hotel/:id/addons/:categoryId", (request) =>
    addonsOfCategory(hotelOf(request), Number(params(request).categoryId), asks(request)),
  );
  api.get("/hotel/:id/taxes-and-fees", (request) => {
    const hotel = hotelOf(request);
    return { id: hotel.id, name: hotel.name, computedTaxesAndFees: taxesOf(hotel, asks(request)) };
  });
  api.get("/hotel/:id/photos", (request) =>
    photosOf(hotelOf(request)).map(({ position, isMain, normal, tags }) => {
      return { position, main: isMain, originalPath: normal, labels: tags.map(({ name }) => name) };
    }),
  );
  api.get("/reviews/hotels/:id", (request) => {
    const page = Math.max(1, Math.floor(queryNumber(request.query, "page") ?? 1));
    return reviewPage(hotelOf(request), page, dayOf(context.now()));
  });

  api.get("/hotel/equipment-reference/list", () =>
    HOTEL_AMENITIES.map(({ id, label }) => ({ id, name: nameOfAmenity(label) })),
  );
  api.get("/asset/equipment-reference/list", () =>
    ASSET_ROOM_AMENITIES.map(({ id, slug }) => ({ id, name: slug })),
  );

  listRoutes(api, context);
}

function searchRoutes(api: FastifyInstance, context: BackendContext): void {
  const asks = (request: FastifyRequest) => context.requestContext(request);
  const searched = (request: FastifyRequest) => readRequest(request.query, context.now());

  api.get("/search/hotels", (request) =>
    listHotels(searched(request), pagingOf(request.query, 30), asks(request)),
  );
  api.get("/search/hotels/markers", (request) => listMarkers(searched(request), asks(request)));
  api.get("/search/hotels/count/filters", (request) => countHotels(searched(request), asks(request)));
  api.get("/search/specific-hotel/:id", (request) => {
    const hotel = hotelOf(request);
    const { day, moment } = searched(request);
    return hotelCardOf(hotel, bookableOn(hotel, day, moment), asks(request));
  });
  api.get("/search/daypass", (request) =>
    lists.listDaypassHotels(searched(request), pagingOf(request.query, 30), asks(request)),
  );
  api.get("/lumivale-offer", (request) =>
    lists.listLumivaleOffers(searched(request), pagingOf(request.query, 6), asks(request)),
  );
  api.get("/lumivale-highlight-offer", (request) => {
    const ids = [...queryNumbers(request.query, "ids"), ...queryNumbers(request.query, "lumivaleOfferIds")];
    return { offers: lists.lumivaleOffersById(ids, asks(request)) };
  });
  api.get("/lumivale/thematic-list", (request) => lists.lumivaleFilters(searched(request)));

  api.post("/autocomplete", (request) => {
    const { searchQuery } = (request.body ?? {}) as { searchQuery?: unknown };
    return autocomplete(typeof searchQuery === "string" ? searchQuery : "", asks(request));
  });
  api.post("/autocomplete-make-search-url", (request) => {
    const { geohash, placeId = geohash } = (request.body ?? {}) as Record<string, unknown>;
    const place = typeof placeId === "string" ? placeById(placeId) : undefined;
    if (!place) throw notFound("There is no such place.");
    const city = place.city ?? nearestCity(place);
    return {
      slug: city.slug,
      placeId,
      country: city.country,
      city: city.name,
      selectedAddress: place.name || city.name,
    };
  });
  api.post("/search/smart-filter", () => ({}));
  api.get("/search-page/top/cities/:host", (request) => topCities(asks(request)));
}

function listRoutes(api: FastifyInstance, context: BackendContext): void {
  const asks = (request: FastifyRequest) => context.requestContext(request);
  const cards = (hotels: Hotel[], request: FastifyRequest) => {
    const { day, moment } = readRequest(request.query, context.now());
    return hotels.map((hotel) => hotelCardOf(hotel, bookableOn(hotel, day, moment), asks(request)));
  };
  const ofCity = (key: string, count: number): Hotel[] =>
    findHotels(readRequest({ placeSlug: CITY_BY_KEY.get(key)!.slug }, context.now()))
      .map(({ hotel }) => hotel)
      .sort((a, b) => b.popularity - a.popularity)
      .slice(0, count);

  api.get("/addons/list", (request) => addonCatalogue(asks(request)));
  api.get("/bookings/offer/:offerId/addons", (request) =>
    addonsOfOffer(params(request).offerId!, asks(request)),
  );
  api.get("/offer/amenities-access-included-groups", (request) => lists.accessGroups(asks(request)));
  api.get("/offer/lumivale/list", (request) => lists.lumivaleThemes(asks(request)));
  api.get("/offer/thematic/list", () => []);
  api.post("/daypass/newsletter-subscription", () => ({ subscribed: true }));

  api.get("/homepage/event-featured-hotels", (request) =>
    cards(
      queryNumbers(request.query, "hotelsIds").flatMap((id) => hotelById(id) ?? []),
      request,
    ),
  );
  api.get("/homepage/featured-hotels", (request) =>
    ["paris", "london", "new-york"].map((key, index) => {
      const city = CITY_BY_KEY.get(key)!;
      return { id: index + 1, label: city.name, slug: city.slug, hotels: cards(ofCity(key, 8), request) };
    }),
  );
  api.get("/cross-sale/hotels", (request) => {
    const excluded = queryNumbers(request.query, "hotelIdToExcludeForNearestSearch");
    const city = hotelById(excluded[0] ?? 0)?.city.key ?? "paris";
    const isDaypass = queryText(request.query, "commercialType") === "daypass";
    const hotels = ofCity(city, 40).filter(
      ({ id, daypasses }) => !excluded.includes(id) && (!isDaypass || daypasses.length > 0),
    );
    return { hotels: cards(hotels.slice(0, 6), request) };
  });
}
