/** What a hotel sells on a day, and on which days it sells anything. */
import type {
  ListHotelAvailabilitiesOutput,
  ListHotelOffersOutput,
  ListHotelRatePlansOutput,
  NextOfferAvailabilitiesDTO,
  RatePlanAvailabilities,
} from "@/api/schemas/hotelPage";
import type { OfferDTO, RatePlanDTO } from "@/api/schemas/offers";

import type { RequestContext } from "../context";
import { priceSetter } from "./cards";
import { addDays, minutesOf } from "./dates";
import { quote } from "./prices";
import { happens } from "./random";
import { ratePlan, type Family } from "./ratePlans";
import { bookableOn, offerOf, slotLabel, type Moment, type Sale } from "./sales";
import type { Hotel } from "./seed/hotels";

/** How far ahead guests can book. */
export const HORIZON = 150;
const NEXT_DATES = 5;

/** The next days on which the hotel sells something of a family. */
function nextDays(
  hotel: Hotel,
  after: string,
  family: Family,
  moment: Moment,
  context: RequestContext,
): NextOfferAvailabilitiesDTO | null {
  if (!offerOf(hotel).some((sale) => sale.family === family)) return null;
  const found: { day: string; sales: Sale[] }[] = [];
  for (
    let day = addDays(after, 1);
    found.length < NEXT_DATES && day <= addDays(moment.today, HORIZON);
    day = addDays(day, 1)
  ) {
    const sales = bookableOn(hotel, day, moment).filter((sale) => sale.family === family);
    if (sales.length > 0) found.push({ day, sales });
  }
  if (found.length === 0) return null;
  const { net } = quote(hotel, priceSetter(found[0]!.sales)!.euroCents, context);
  return {
    date: found.map(({ day }) => day),
    price: hotel.showsPricesWithoutFees ? net.withoutFees : net.withFees,
  };
}

interface Listed {
  sale: Sale;
  isOnSale: boolean;
}

/** In the order of their time slots, the cheapest of a slot first. */
const byTime = ({ sale: a }: Listed, { sale: b }: Listed): number =>
  minutesOf(a.slot.start) - minutesOf(b.slot.start) ||
  minutesOf(a.slot.end) - minutesOf(b.slot.end) ||
  a.euroCents - b.euroCents;

function grouped(hotel: Hotel, listed: Listed[], context: RequestContext): RatePlanAvailabilities | null {
  if (listed.length === 0) return null;
  const sales = [...listed].sort(byTime);
  const slots = [...new Map(sales.map(({ sale }) => [slotLabel(sale.slot), sale.slot])).entries()];
  return {
    timeslots: slots.map(([label]) => label),
    rawTimeslots: slots.map(([, { start, end, durations }]) => {
      return { startHour: start, endHour: end, ...(durations && { duration: durations }) };
    }),
    offers: sales.map(({ sale, isOnSale }) => ratePlan(hotel, sale, context, isOnSale)),
  };
}

/**
 * The answer for the offers section. `areMergedAsked`: Lumivale experiences stand among the rooms. They are listed on days
 * on which they can't be booked too, since the guest may then choose another day.
 */
export function ratePlansOf(
  hotel: Hotel,
  day: string,
  moment: Moment,
  context: RequestContext,
  areMergedAsked: boolean,
): ListHotelRatePlansOutput {
  const areMerged = areMergedAsked && !hotel.hasLumivaleList;
  const sales = bookableOn(hotel, day, moment);
  const of = (family: Family): Listed[] => {
    return sales.filter((sale) => sale.family === family).map((sale) => ({ sale, isOnSale: true }));
  };
  const rooms = of("room");
  const daypasses = of("daypass");
  const onSale = of("lumivale");
  const soldOut = offerOf(hotel)
    .filter(({ family, id }) => family === "lumivale" && !onSale.some(({ sale }) => sale.id === id))
    .map((sale) => ({ sale, isOnSale: false }));
  const experiences = [...onSale, ...soldOut];
  // A day with nothing to book must read as one: experiences that are sold out don't stand alone.
  const merged = rooms.length + onSale.length > 0 ? [...rooms, ...experiences] : [];

  const kinds = new Map<string, number>();
  for (const { sale } of daypasses)
    if (sale.family === "daypass") kinds.set(sale.kind, (kinds.get(sale.kind) ?? 0) + 1);
  if (rooms.length > 0) kinds.set("room", rooms.length);
  return {
    id: hotel.id,
    slug: hotel.slug,
    nextAvailabilities: nextDays(hotel, day, "room", moment, context),
    nextLumivaleAvailabilities: nextDays(hotel, day, "lumivale", moment, context),
    nextDaypassAvailabilities: nextDays(hotel, day, "daypass", moment, context),
    offerAvailabilities: grouped(hotel, areMerged ? merged : rooms, context),
    offersLumivale: areMerged ? null : grouped(hotel, experiences, context),
    offersDaypass: grouped(hotel, daypasses, context),
    aggregations: { assetType: { buckets: [...kinds].map(([key, count]) => ({ key, doc_count: count })) } },
  };
}

/** An older form of the same answer. */
function asOffer(plan: RatePlanDTO): OfferDTO {
  const { pricingInformation, policies, addons, amenitiesAccessIncluded, ...rest } = plan;
  return {
    ...rest,
    pricingInformation,
    amenitiesAccessIncluded: amenitiesAccessIncluded ?? [],
    addons: addons.map(({ id, label, description, shortName, addonList }) => ({
      id,
      label,
      description: description ?? "",
      shortName: shortName ?? "",
      addonNames: [],
      addonList: addonList ?? [],
    })),
    policies: policies.map(
      ({ paymentType, bookingFeesCollection, reductionPercentage, cancellationPolicy }) => ({
        provider: paymentType === "at-the-hotel" ? "hotel" : "online",
        priceReduction: reductionPercentage ?? 0,
        offerBookingPolicy: { bookingFeesCollection, updateEnabled: true },
        offerCancellationPolicy: {
          enabled: cancellationPolicy.isCancellable,
          timeLimit: cancellationPolicy.cancellationLimit,
        },
        paymentType,
      }),
    ),
  };
}

export function offersOf(
  hotel: Hotel,
  day: string,
  moment: Moment,
  context: RequestContext,
): ListHotelOffersOutput {
  const plans = ratePlansOf(hotel, day, moment, context, false);
  const empty = { timeslots: null, rawTimeslots: [] };
  const older = (found: RatePlanAvailabilities | null) =>
    found && { ...found, offers: found.offers?.map(asOffer) };
  return {
    id: plans.id,
    slug: plans.slug,
    nextAvailabilities: plans.nextAvailabilities,
    nextLumivaleAvailabilities: plans.nextLumivaleAvailabilities,
    offerAvailabilities: older(plans.offerAvailabilities) ?? empty,
    offerLumivaleAvailabilities: older(plans.offersLumivale),
  };
}

/** Which sales a calendar is about: one offer, day passes, or the rooms (all there is where no room is let). */
export interface CalendarOf {
  offerId?: string;
  isDaypass?: boolean;
}

export function calendarOf(
  hotel: Hotel,
  { offerId, isDaypass }: CalendarOf,
  moment: Moment,
  context: RequestContext,
): ListHotelAvailabilitiesOutput {
  const hasRooms = offerOf(hotel).some(({ family }) => family === "room");
  const isMeant = ({ id, family }: Sale) => {
    if (offerId) return id === offerId;
    return isDaypass ? family === "daypass" : !hasRooms || family === "room";
  };
  const usual = priceSetter(offerOf(hotel))?.euroCents ?? 0;
  const first = addDays(moment.today, hotel.opensInDays);
  const days = Array.from({ length: HORIZON }, (_, index) => addDays(first, index));
  return Object.fromEntries(
    days.map((day) => {
      const sales = bookableOn(hotel, day, moment).filter(isMeant);
      const { net, gross } = quote(hotel, priceSetter(sales)?.euroCents ?? usual, context);
      const open = happens(0.3, "free sale", hotel.id, day) ? "free_sale" : "open";
      return [
        day,
        {
          status: sales.length === 0 ? "closed" : open,
          price: net.withFees,
          priceWithoutBookingFees: net.withoutFees,
          priceB: gross.withFees,
          priceWithoutBookingFeesB: gross.withoutFees,
        },
      ];
    }),
  );
}
