/** Which hotels, and which of their sales, a search finds. */
import { minutesOf } from "../dates";
import { accessesIncluded, roomAmenitiesOf } from "../equipment";
import { distance, isInside, type Point } from "../geo";
import { policyRows, prepaymentOf } from "../prices";
import { bookableOn, type Sale } from "../sales";
import { HOTELS, type Hotel } from "../seed/hotels";
import type { SearchRequest } from "./request";

/** Metres around a bare point: as far as one goes for an afternoon. */
export const AROUND = 12_000;

export interface Found {
  hotel: Hotel;
  sales: Sale[];
}

export function isInPlace(hotel: Hotel, { box, place, centre, isPlaceUnknown }: SearchRequest): boolean {
  if (box) return isInside(hotel, box);
  if (isPlaceUnknown) return false;
  if (place?.cities) return place.cities.includes(hotel.city);
  const point: Point | undefined = place ?? centre;
  return point !== undefined && distance(hotel, point) <= (place?.reach ?? AROUND);
}

const includesAll = (held: number[], asked: number[]) => asked.every((id) => held.includes(id));

/** What a hotel is, whatever the day. */
function suits(hotel: Hotel, request: SearchRequest): boolean {
  const offered = () => accessesIncluded(hotel).map(({ group }) => group.id);
  const canPayThere = () => policyRows(hotel).some(({ payment }) => payment === "at-the-hotel");
  return (
    (request.stars.length === 0 || request.stars.includes(hotel.stars)) &&
    includesAll(hotel.amenities, request.equipments) &&
    (request.assetEquipments.length === 0 || includesAll(roomAmenitiesOf(hotel), request.assetEquipments)) &&
    includesAll(hotel.addonCategories, request.addonCategoryIds) &&
    includesAll(hotel.superFilters, request.superFilterIds) &&
    (request.amenitiesAccessIncludedGroupIds.length === 0 ||
      includesAll(offered(), request.amenitiesAccessIncludedGroupIds)) &&
    (!request.immediateConfirmation || !hotel.isOnRequest) &&
    (!request.payAtTheHotel || canPayThere()) &&
    (!request.withoutOnlinePayment || prepaymentOf(hotel) === "none") &&
    (!request.isPoolIncluded || hotel.isPoolIncluded) &&
    (!request.promoCodeEnabled || hotel.acceptsPromoCodes) &&
    (!request.giftCardEnabled || hotel.acceptsGiftCards) &&
    (!request.cashPaymentAccepted || hotel.refusesCash === false) &&
    (!request.lumivaleOffer || hotel.isLumivale) &&
    // No hotel sells offers of these themes.
    request.offerThematicIds.length === 0
  );
}

/** The stay must fit between the wanted arrival and departure, and be long enough. */
function fitsInDay(
  { slot, duration }: Sale,
  { arrival, departure, duration: wanted }: SearchRequest,
): boolean {
  const start = minutesOf(slot.start);
  const end = minutesOf(slot.end) + (slot.end < slot.start ? 1440 : 0);
  if (arrival !== undefined && (arrival < start || arrival >= end)) return false;
  if (departure !== undefined && (departure <= start || departure > end)) return false;
  return wanted === undefined || (duration ?? end - start) >= wanted;
}

const beddingName = (text: string) => text.replace(/^room\.bedding\./, "");

function suitsGuests(sale: Sale, { adults, children, beddings }: SearchRequest): boolean {
  if (sale.family === "daypass") return beddings.length === 0;
  const { room } = sale;
  return (
    (adults === undefined || room.adults >= adults) &&
    (children === undefined || room.children >= children) &&
    (beddings.length === 0 || beddings.some((bedding) => beddingName(bedding) === beddingName(room.bedding)))
  );
}

const asksForExperience = ({ lumivaleThemes, lumivaleOfferIds }: SearchRequest): boolean =>
  lumivaleThemes.length > 0 || lumivaleOfferIds.length > 0;

function isWantedExperience(hotel: Hotel, sale: Sale, request: SearchRequest): boolean {
  const { lumivaleThemes, lumivaleOfferIds } = request;
  if (!asksForExperience(request)) return true;
  if (sale.family !== "lumivale") return false;
  const id = hotel.id * 10 + Number(sale.id.at(-1));
  return (
    (lumivaleThemes.length === 0 || sale.experience.themes.some((theme) => lumivaleThemes.includes(theme))) &&
    (lumivaleOfferIds.length === 0 || lumivaleOfferIds.includes(id))
  );
}

/** Everything but the price, which needs the range of what would else be found. */
export function findHotels(request: SearchRequest): Found[] {
  return HOTELS.filter((hotel) => isInPlace(hotel, request) && suits(hotel, request)).flatMap((hotel) => {
    const sales = bookableOn(hotel, request.day, request.moment).filter(
      (sale) =>
        fitsInDay(sale, request) && suitsGuests(sale, request) && isWantedExperience(hotel, sale, request),
    );
    // A day pass that fits doesn't stand in for a room that doesn't, unless the hotel lets none.
    const isWanted = sales.some(
      ({ family }) => family === "room" || request.lumivaleOffer || hotel.slots.length === 0,
    );
    return isWanted || (sales.length > 0 && asksForExperience(request)) ? [{ hotel, sales }] : [];
  });
}
