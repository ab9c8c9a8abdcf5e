/** Rate plans: a sale of the day as the offers section, the checkout and the bookings read it. */
import type { DataLayerDTO } from "@/api/schemas/dataLayer";
import type { LumivaleDTO } from "@/api/schemas/lumivale";
import type { RatePlanDTO } from "@/api/schemas/offers";

import type { RequestContext } from "../context";
import { addonGroups, bookableAddons, packagedAddons, specialAccess } from "./addons";
import { accessRecords, roomEquipment } from "./equipment";
import { units } from "./money";
import { daypassPhotos, picture, roomPhotos } from "./photos";
import { policiesOf, policyRows, prepaymentOf, quote, ratePlanPricing, taxesOf, type Quote } from "./prices";
import { offerOf, salesOn, slotLabel, type Sale } from "./sales";
import { hotelById, type Hotel } from "./seed/hotels";
import { LUMIVALE_THEMES } from "./texts/lumivale";
import { DAYPASS_DESCRIPTIONS, DAYPASS_NAMES, ROOM_DESCRIPTIONS, ROOM_NAMES } from "./texts/rooms";
import { say } from "./texts/say";

export const themesOf = (ids: number[], { language }: RequestContext): LumivaleDTO[] =>
  LUMIVALE_THEMES.filter(({ id }) => ids.includes(id)).map(({ id, name, text }) => {
    return { id: String(id), name, displayName: say(text, language) };
  });

function dataLayer(hotel: Hotel, sale: Sale, name: string, { net }: { net: Quote }): DataLayerDTO {
  return {
    name,
    id: hotel.id,
    price: units(net.withFees),
    brand: hotel.chain ?? hotel.group ?? "independent",
    category: hotel.city.names?.en ?? hotel.city.name,
    variant: sale.family,
    coupon: "",
    product_facilities_list: "",
    product_time_slot: slotLabel(sale.slot),
    product_time_checkin: sale.slot.start,
    product_time_checkout: sale.slot.end,
    product_time_booking_window: "",
    product_offer_type: sale.slot.type,
    hotel_facilities_list: hotel.amenities.join(","),
    hotel_country: hotel.city.country,
    hotel_interest_zone: hotel.district.name,
    quantity: 1,
  };
}

/** What every rate plan says, whatever is sold. */
function common(hotel: Hotel, sale: Sale, name: string, context: RequestContext) {
  const quoted = quote(hotel, sale.euroCents, context);
  const isFree = policyRows(hotel).some(({ cancellation }) => cancellation === "free-cancellation");
  const taxes = taxesOf(hotel, context);
  return {
    id: sale.id,
    type: sale.slot.type,
    timeslot: slotLabel(sale.slot),
    period: null,
    pricingInformation: ratePlanPricing(hotel, quoted.net),
    pricingInformationB: ratePlanPricing(hotel, quoted.gross),
    name,
    shortName: name,
    reassurances: {
      freeCancellation: isFree,
      needPrepayment: prepaymentOf(hotel) !== "none",
      prepaymentType: prepaymentOf(hotel),
      isOnRequest: hotel.isOnRequest,
    },
    isExhausted: false,
    dataLayer: dataLayer(hotel, sale, name, quoted),
    condition: null,
    poolIncluded: hotel.isPoolIncluded,
    poolsCount: null,
    reducedPriceApplication: null,
    isLinkedTo: [],
    lungeChairIncluded: false,
    isTopGrouping: false,
    poolCharacteristics: [],
    isParent: false,
    policies: policiesOf(hotel, sale.id, quoted, context),
    onRequestWaitingTime: hotel.isOnRequest ? 3 : 0,
    thematics: [],
    offerEvent: null,
    experiences: [],
    taxesAndFees: taxes.inclusive.length + taxes.exclusive.length > 0 ? taxes : [],
    specialAccessAddons: [],
  } satisfies Partial<RatePlanDTO>;
}

/** The space that is let, for rooms and for the room of an experience. */
function room(hotel: Hotel, { room: let_ }: Extract<Sale, { room: unknown }>, context: RequestContext) {
  const photos = roomPhotos(hotel, let_);
  return {
    view: let_.view,
    bedding: let_.bedding,
    mainAssetType: "room",
    assetName: say(ROOM_NAMES[let_.kind], context.language),
    assetDescription: say(ROOM_DESCRIPTIONS[let_.kind], context.language),
    assetPhoto: photos[0],
    assetPhotos: photos,
    equipments: roomEquipment(let_, context),
    amenitiesAccessIncluded: accessRecords(hotel, context),
    addons: addonGroups(hotel, context),
    surface: `${let_.surface} m²`,
    capacity: let_.adults,
    childrenCapacity: let_.children,
    balcony: let_.balcony,
    hasBath: let_.amenities.includes(11),
    hasShower: let_.amenities.includes(12),
    isSmokingAllowed: false,
  } satisfies Partial<RatePlanDTO>;
}

export function ratePlan(hotel: Hotel, sale: Sale, context: RequestContext, isOnSale = true): RatePlanDTO {
  const { language } = context;
  switch (sale.family) {
    case "room": {
      const name = say(ROOM_NAMES[sale.room.kind], language);
      const photos = roomPhotos(hotel, sale.room);
      return {
        ...common(hotel, sale, name, context),
        ...room(hotel, sale, context),
        ...(sale.duration
          ? { duration: sale.duration, isDurationOverride: true }
          : { isDurationOverride: false }),
        description: `<p>${say(ROOM_DESCRIPTIONS[sale.room.kind], language)}</p>`,
        sortedPhotos: photos,
        offerPhoto: photos[0],
        packagedAddons: [],
        lumivaleOfferThematics: [],
        isBookableOnDate: isOnSale,
      };
    }
    case "lumivale": {
      const { experience } = sale;
      const photo = picture(hotel, experience.scene);
      return {
        ...common(hotel, sale, say(experience.name, language), context),
        ...room(hotel, sale, context),
        isDurationOverride: false,
        description: say(experience.programme, language),
        sortedPhotos: [photo, ...roomPhotos(hotel, sale.room)],
        offerPhoto: photo,
        packagedAddons: packagedAddons(hotel, experience.includes, context),
        lumivaleOfferThematics: themesOf(experience.themes, context),
        isBookableOnDate: isOnSale,
      };
    }
    case "daypass": {
      const photos = daypassPhotos(hotel, sale.kind);
      const name = say(DAYPASS_NAMES[sale.kind], language);
      const description = say(DAYPASS_DESCRIPTIONS[sale.kind], language);
      const isForOne = sale.kind === "daypool" || sale.kind === "spapass";
      return {
        ...common(hotel, sale, name, context),
        view: null,
        bedding: "room.bedding.none",
        mainAssetType: sale.kind,
        assetName: name,
        assetDescription: null,
        assetPhotos: photos,
        sortedPhotos: photos,
        offerPhoto: photos[0],
        amenitiesAccessIncluded: accessRecords(hotel, context),
        addons: [],
        packagedAddons: [],
        specialAccessAddons: isForOne ? [specialAccess(hotel, context)] : [],
        description,
        shortDescription: description,
        maximumPurchasePerReservation: isForOne ? 8 : 2,
        capacity: isForOne ? 1 : sale.kind === "cabana" ? 4 : 2,
        childrenCapacity: sale.kind === "cabana" ? 2 : 0,
        lungeChairIncluded: sale.kind !== "spapass",
        balcony: false,
        hasBath: false,
        hasShower: true,
        lumivaleOfferThematics: [],
        isBookableOnDate: isOnSale,
      };
    }
  }
}

export type Family = Sale["family"];

/** Splits "10966-r0s1" into its hotel and its sale. */
function usualSale(ratePlanId: string): { hotel: Hotel; sale: Sale } | undefined {
  const hotel = hotelById(Number(ratePlanId.split("-")[0]));
  const sale = hotel && offerOf(hotel).find(({ id }) => id === ratePlanId);
  return sale && { hotel, sale };
}

/**
 * The rate plan of an id on a day with its hotel; `ratePlan` is absent when it isn't sold that day. A day in the past
 * answers as it did, so that old bookings keep their offer.
 */
export function ratePlanOf(
  ratePlanId: string,
  date: string,
  context: RequestContext,
): { hotel: Hotel; family: Family; ratePlan?: RatePlanDTO } | undefined {
  const found = usualSale(ratePlanId);
  if (!found) return undefined;
  const { hotel, sale } = found;
  const sold = salesOn(hotel, date).find(({ id }) => id === ratePlanId);
  return { hotel, family: sale.family, ...(sold && { ratePlan: ratePlan(hotel, sold, context) }) };
}

/** Add-ons that can be bought with a rate plan, by category; a day pass has none but its own special accesses. */
export function addonsOfOffer(ratePlanId: string, context: RequestContext) {
  const found = usualSale(ratePlanId);
  if (!found || found.sale.family === "daypass") return {};
  const included = found.sale.family === "lumivale" ? found.sale.experience.includes : [];
  return bookableAddons(found.hotel, context, included);
}
