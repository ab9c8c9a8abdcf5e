/** Hotels in lists: the result card, the favourites' card and the marker on the map. */
import type { FavoriteDTO } from "@/api/schemas/favorites";
import type { HotelCardDTO, SlotDTO } from "@/api/schemas/hotelCard";
import type { FeaturedLumivaleOfferDTO } from "@/api/schemas/lumivale";
import type { HotelMarkerDTO } from "@/api/schemas/search";
import type { PriceDTO } from "@/api/schemas/values";

import type { RequestContext } from "../context";
import { packagedAddons } from "./addons";
import { timeOfDay } from "./dates";
import { hotelBadges, roomBadges } from "./equipment";
import { photosOf, sortedPhotosOf } from "./photos";
import { cardPricing, prepaymentOf, quote } from "./prices";
import { cheapest, offerOf, type Sale } from "./sales";
import { COUNTRIES } from "./seed/countries";
import type { Hotel } from "./seed/hotels";
import type { Slot } from "./seed/slots";
import { countryName, message, nameIn, say } from "./texts/say";

/** From its country down to the hotel's own place. */
export function breadcrumbOf(hotel: Hotel, { language }: RequestContext) {
  const { city } = hotel;
  const country = COUNTRIES[city.country]!;
  return [
    { name: countryName(city.country, language), jsonName: country.name, href: `/${country.slug}` },
    { name: nameIn(city, language), jsonName: city.name, href: `/${city.slug}` },
  ];
}

export function featuredLumivale(hotel: Hotel, context: RequestContext): FeaturedLumivaleOfferDTO | null {
  const sale = offerOf(hotel).find((offered) => offered.family === "lumivale");
  if (sale?.family !== "lumivale") return null;
  const name = say(sale.experience.name, context.language);
  return {
    id: lumivaleId(hotel, 0),
    name,
    packagedAddons: packagedAddons(hotel, sale.experience.includes, context),
  };
}

/** Lumivale offers are numbered by their hotel. */
export const lumivaleId = (hotel: Hotel, index: number): number => hotel.id * 10 + index;

export function slotRecords(sales: Sale[]): SlotDTO[] {
  const slots = new Set<Slot>(sales.filter(({ family }) => family === "room").map(({ slot }) => slot));
  return [...slots].map(({ start, end, durations }) => ({
    startHour: start,
    endHour: end,
    ...(durations && { duration: durations }),
  }));
}

/** The sale that gives a hotel its price: the cheapest room, else the cheapest of all. */
export const priceSetter = (sales: Sale[]): Sale | undefined =>
  cheapest(sales.filter(({ family }) => family === "room")) ?? cheapest(sales);

export function availabilityOf(hotel: Hotel, sales: Sale[]): HotelCardDTO["offerAvailabilities"] {
  if (sales.length === 0) return { timeslots: null };
  return hotel.hasSlotList ? { timeslots: slotRecords(sales) } : null;
}

/** A card from what the hotel sells in the searched context; without sales it is the card of an unavailable hotel. */
export function hotelCardOf(hotel: Hotel, sales: Sale[], context: RequestContext): HotelCardDTO {
  const { language } = context;
  const { net, gross } = quote(
    hotel,
    (priceSetter(sales) ?? priceSetter(offerOf(hotel)))?.euroCents ?? 0,
    context,
  );
  return {
    offerAvailabilities: availabilityOf(hotel, sales),
    isBookable: sales.length > 0,
    isGiftCardEnabled: hotel.acceptsGiftCards,
    type: hotel.isLumivale ? "lumivale" : "default",
    id: hotel.id,
    name: hotel.name,
    starRating: hotel.stars,
    slug: hotel.slug,
    photos: photosOf(hotel),
    sortedPhotos: sortedPhotosOf(hotel),
    ...(hotel.reviewCount > 0 && { review: { globalAverageRating: hotel.rating, count: hotel.reviewCount } }),
    city: nameIn(hotel.city, language),
    countryCode: hotel.city.country,
    isPromoCodeEnabled: hotel.acceptsPromoCodes,
    searchContextPrepaymentType: prepaymentOf(hotel),
    ...(hotel.hasPriceOnCard && { pricingInformation: cardPricing(hotel, net) }),
    pricingInformationB: cardPricing(hotel, gross, true),
    position: { lon: hotel.lon, lat: hotel.lat },
    isPoolIncluded: hotel.isPoolIncluded,
    breadcrumb: breadcrumbOf(hotel, context),
    featuredLumivaleOffer: featuredLumivale(hotel, context),
    showPricesWithoutBookingFees: hotel.showsPricesWithoutFees,
    thematics: null,
    hotelEquipments: hotelBadges(hotel, context),
    assetEquipments: roomBadges(hotel, context),
    beddings: [...new Set(hotel.rooms.map(({ bedding }) => bedding))].map((bedding) => {
      return { name: bedding, displayName: message(bedding, language) };
    }),
    superfilters: hotel.superFilters,
    chain: hotel.chain,
    group: hotel.group,
    minCheckInTime: hotel.slots[0] ? timeOfDay(hotel.slots[0].start) : null,
    maxCheckOutTime: hotel.slots.length ? timeOfDay(hotel.slots.at(-1)!.end) : null,
    ...(hotel.feesCollector && { bookingFeesCollector: hotel.feesCollector }),
  };
}

export function favouriteCard(hotel: Hotel, context: RequestContext): FavoriteDTO {
  const { net, gross } = quote(hotel, priceSetter(offerOf(hotel))?.euroCents ?? 0, context);
  const ifSold = (price: PriceDTO) => (hotel.isClosed ? { ...price, amount: 0 } : price);
  const pricing = ({ withFees, withoutFees, comparative, fees, discount }: typeof net) => ({
    minimumOfferPrice: ifSold(withFees),
    minimumOfferPriceWithoutBookingFees: ifSold(withoutFees),
    comparativePrice: comparative,
    maximumBookingFees: fees,
    discountPercentage: discount,
  });
  return {
    id: hotel.id,
    city: nameIn(hotel.city, context.language),
    name: hotel.name,
    photos: photosOf(hotel),
    starRating: hotel.stars,
    ...(hotel.reviewCount > 0 && { globalAverageReviewNote: hotel.rating }),
    hotelSlug: hotel.slug,
    category: hotel.isLumivale ? "lumivale" : "hotel",
    pricingInformation: pricing(net),
    pricingInformationB: pricing(gross),
    isPoolIncluded: hotel.isPoolIncluded,
    totalReview: hotel.reviewCount,
    hasLumivaleAvailable: hotel.isLumivale,
    featuredLumivaleOffer: featuredLumivale(hotel, context),
    showPricesWithoutBookingFees: hotel.showsPricesWithoutFees,
  };
}

export function marker(hotel: Hotel, sales: Sale[], context: RequestContext): HotelMarkerDTO {
  const { net, gross } = quote(
    hotel,
    (priceSetter(sales) ?? priceSetter(offerOf(hotel)))?.euroCents ?? 0,
    context,
  );
  const prices = ({ withFees, withoutFees }: typeof net) => ({
    minimumPrice: withFees,
    minimumPriceWithoutBookingFees: withoutFees,
  });
  return {
    id: hotel.id,
    ...prices(net),
    slug: hotel.slug,
    isExhausted: sales.length === 0,
    position: { lon: hotel.lon, lat: hotel.lat },
    type: hotel.isLumivale ? "lumivale" : "default",
    prices: prices(net),
    pricesB: prices(gross),
    showPricesWithoutBookingFees: hotel.showsPricesWithoutFees,
    thematics: null,
  };
}
