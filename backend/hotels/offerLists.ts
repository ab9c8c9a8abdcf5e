/** Lists of Lumivale offers and of day passes over several hotels. */
import type { LumivaleOfferDTO } from "@/api/schemas/lumivale";
import type {
  ListAmenitiesAccessIncludedGroupsOutput,
  ListDaypassHotelsOutput,
  ListLumivaleOfferFiltersOutput,
  ListLumivaleOffersBySlugOutput,
} from "@/api/schemas/offerLists";

import type { RequestContext } from "../context";
import { packagedAddons } from "./addons";
import { lumivaleId } from "./cards";
import { timeOfDay } from "./dates";
import { ACCESS_GROUPS, hotelEquipment } from "./equipment";
import { boxAround } from "./geo";
import { daypassPhotos, photosOf, picture, roomPhotos } from "./photos";
import { prepaymentOf, quote, type Quote } from "./prices";
import { between } from "./random";
import { offerOf, type Sale } from "./sales";
import { findHotels, type Found } from "./search/filters";
import type { SearchRequest } from "./search/request";
import type { Paging } from "./search/search";
import { CITIES } from "./seed/cities";
import { HOTELS, type Hotel } from "./seed/hotels";
import { ACCESS_CATEGORIES } from "./texts/access";
import { LUMIVALE_THEMES } from "./texts/lumivale";
import { DAYPASS_DESCRIPTIONS, DAYPASS_NAMES, ROOM_NAMES } from "./texts/rooms";
import { message, nameIn, say } from "./texts/say";

type Experience = Extract<Sale, { family: "lumivale" }>;
type Daypass = Extract<Sale, { family: "daypass" }>;

function lumivaleOffer(hotel: Hotel, sale: Experience, context: RequestContext): LumivaleOfferDTO {
  const { experience, room, slot } = sale;
  const { net, gross } = quote(hotel, sale.euroCents, context);
  const pricing = ({ withFees, withoutFees, comparative, discount }: Quote) => ({
    offerPrice: withFees,
    discountPercentage: discount,
    comparativePrice: comparative,
    offerPriceWithoutBookingFees: withoutFees,
    onlinePaymentType: prepaymentOf(hotel),
  });
  const photos = [picture(hotel, experience.scene), ...roomPhotos(hotel, room)];
  return {
    id: lumivaleId(hotel, Number(sale.id.at(-1))),
    name: say(experience.name, context.language),
    lumivaleOfferThematics: LUMIVALE_THEMES.filter(({ id }) => experience.themes.includes(id)).map(
      ({ name }) => name,
    ),
    timeslot: { checkinTime: timeOfDay(slot.start), checkoutTime: timeOfDay(slot.end) },
    hotel: {
      hotelId: hotel.id,
      name: hotel.name,
      address: hotel.address,
      shortAddress: hotel.district.name,
      slug: hotel.slug,
      starRating: hotel.stars,
      globalAverageRating: hotel.reviewCount > 2 ? hotel.rating : 0,
      group: hotel.group,
      city: nameIn(hotel.city, context.language),
      countryCode: hotel.city.country,
      position: { lon: hotel.lon, lat: hotel.lat },
      showPricesWithoutBookingFees: hotel.showsPricesWithoutFees,
    },
    photos: photos.map((normal, index) => ({ normal, isMain: index === 0 })),
    assetName: say(ROOM_NAMES[room.kind], context.language),
    packagedAddons: packagedAddons(hotel, experience.includes, context),
    equipments: hotelEquipment(hotel, context).map(
      ({ position, id, name, icon, displayNames, price, isCharged }) => {
        return {
          position,
          id,
          name,
          icon,
          displayNames,
          description: "",
          price,
          isCharged,
          openingClosingHours: null,
        };
      },
    ),
    capacity: room.adults,
    pricingInformation: pricing(net),
    pricingInformationB: pricing(gross),
    videos: [],
  };
}

const experiencesIn = ({ hotel, sales }: Found) =>
  sales.flatMap((sale) => (sale.family === "lumivale" ? [{ hotel, sale }] : []));

/**
 * Lumivale offers on sale that day. Popular hotels stand high, but every day begins with something else. Experiences in a
 * list of their own stay away: the hotel's page doesn't sell them.
 */
function findExperiences(request: SearchRequest): { hotel: Hotel; sale: Experience }[] {
  const appeal = ({ hotel, sale }: { hotel: Hotel; sale: Experience }) =>
    hotel.popularity + between(0, 0.7, "appeal", sale.id, request.day);
  return findHotels({ ...request, lumivaleOffer: true })
    .filter(({ hotel }) => !hotel.hasLumivaleList)
    .flatMap(experiencesIn)
    .sort((a, b) => appeal(b) - appeal(a));
}

export function listLumivaleOffers(
  request: SearchRequest,
  { page, size }: Paging,
  context: RequestContext,
): ListLumivaleOffersBySlugOutput {
  const found = findExperiences(request);
  const shown = found.slice((page - 1) * size, page * size);
  return {
    offers: shown.map(({ hotel, sale }) => lumivaleOffer(hotel, sale, context)),
    // An empty list is its own last page, for callers that compare the two.
    pagination: {
      page,
      total: found.length,
      itemsPerPage: size,
      lastPage: Math.max(1, Math.ceil(found.length / size)),
    },
  };
}

/** Whatever the day. */
export const lumivaleOffersById = (ids: number[], context: RequestContext): LumivaleOfferDTO[] =>
  HOTELS.filter(({ isLumivale }) => isLumivale)
    .flatMap((hotel) => experiencesIn({ hotel, sales: offerOf(hotel) }))
    .map(({ hotel, sale }) => lumivaleOffer(hotel, sale, context))
    .filter(({ id }) => ids.length === 0 || ids.includes(id))
    .slice(0, 20);

/** How many offers each theme has; a chosen theme doesn't hide the others, or one could not go from one to the next. */
export function lumivaleFilters(request: SearchRequest): ListLumivaleOfferFiltersOutput {
  const found = findExperiences({ ...request, lumivaleThemes: [] });
  return LUMIVALE_THEMES.flatMap(({ id }) => {
    const count = found.filter(({ sale }) => sale.experience.themes.includes(id)).length;
    return count > 0 ? [{ key: id, doc_count: count }] : [];
  });
}

export const lumivaleThemes = ({ language }: RequestContext) =>
  LUMIVALE_THEMES.map(({ id, text }) => ({ id, name: say(text, language) }));

export const accessGroups = ({ language }: RequestContext): ListAmenitiesAccessIncludedGroupsOutput =>
  ACCESS_GROUPS.map(({ id, slug, icon, isNew, category }, position) => ({
    id,
    name: message(`search.filters.amenities-groups.${slug}`, language),
    slug,
    icon,
    isNew: isNew ?? false,
    category: say(ACCESS_CATEGORIES[category], language),
    position,
  }));

export function listDaypassHotels(
  request: SearchRequest,
  { page, size }: Paging,
  context: RequestContext,
): ListDaypassHotelsOutput {
  const passes = (sales: Sale[]) => sales.filter((sale): sale is Daypass => sale.family === "daypass");
  const found = findHotels(request).filter(({ sales }) => passes(sales).length > 0);
  const kinds = new Map<string, number>();
  for (const { sales } of found)
    for (const { kind } of passes(sales)) kinds.set(kind, (kinds.get(kind) ?? 0) + 1);
  const box = boxAround(found.length > 0 ? found.map(({ hotel }) => hotel) : [request.place ?? CITIES[0]!]);

  const hotels = found.slice((page - 1) * size, page * size).map(({ hotel, sales }) => {
    const offers = passes(sales).map((sale) => {
      const { net } = quote(hotel, sale.euroCents, context);
      const isForOne = sale.kind === "daypool" || sale.kind === "spapass";
      return {
        name: say(DAYPASS_NAMES[sale.kind], context.language),
        id: sale.id,
        mainAssetType: sale.kind,
        shortDescription: say(DAYPASS_DESCRIPTIONS[sale.kind], context.language),
        photos: daypassPhotos(hotel, sale.kind),
        price: net.withFees,
        priceWithoutBookingFees: net.withoutFees,
        capacity: isForOne ? 1 : 2,
        childrenCapacity: 0,
      };
    });
    const cheapestOffer = offers.reduce((best, next) =>
      next.price.amount < best.price.amount ? next : best,
    );
    return {
      id: hotel.id,
      name: hotel.name,
      starRating: hotel.stars,
      slug: hotel.slug,
      city: nameIn(hotel.city, context.language),
      reviewCount: hotel.reviewCount,
      reviewRating: hotel.rating,
      minimumOfferPrice: cheapestOffer.price,
      position: { lat: hotel.lat, lng: hotel.lon },
      showPricesWithoutBookingFees: hotel.showsPricesWithoutFees,
      photos: photosOf(hotel),
      ratePlans: Object.fromEntries(offers.map((offer) => [offer.mainAssetType, [offer]])),
    };
  });
  return {
    title: request.place ? nameIn(request.place.city ?? request.place, context.language) : "",
    aggregations: { assetType: { buckets: [...kinds].map(([key, count]) => ({ key, doc_count: count })) } },
    filtersData: {
      boundingBox: {
        northEastPoint: { latitude: box.north, longitude: box.east },
        southWestPoint: { latitude: box.south, longitude: box.west },
      },
    },
    hotels,
    pagination: { page, total: found.length, itemPerPage: size, lastPage: Math.ceil(found.length / size) },
  };
}
