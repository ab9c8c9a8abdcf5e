/** What each hotel sells on a day, and for how much: the bare facts from which cards, pages and rate plans are made. */
import { addDays, dayNumber, isDay, minutesOf, weekday } from "./dates";
import { between, happens, hash, shuffled } from "./random";
import type { DaypassKind, Hotel } from "./seed/hotels";
import type { Room } from "./seed/rooms";
import type { Slot } from "./seed/slots";
import { EXPERIENCES } from "./texts/lumivale";

export type Sale = {
  /** Id of the rate plan. */
  id: string;
  slot: Slot;
  /** Minutes, for a sliding stay. */
  duration?: number;
  /** Without booking fees. */
  euroCents: number;
} & (
  | { family: "room"; room: Room }
  | { family: "lumivale"; room: Room; experience: (typeof EXPERIENCES)[number] }
  | { family: "daypass"; kind: DaypassKind }
);

export const slotLabel = ({ start, end }: Slot): string => `${start} - ${end}`;

const WEEKDAY_PRICES = [0.95, 0.96, 0.94, 0.95, 1, 1.08, 1.15];
/** One day in thirteen, and never all hotels of a city at once. */
const CLOSED_EVERY = 13;

export function isClosedOn(hotel: Hotel, day: string): boolean {
  const number = dayNumber(day);
  if (hotel.isClosed) return Math.floor(number / 7) % 5 !== 0;
  return (number + hotel.index * 5) % CLOSED_EVERY === 0;
}

/** Shorter than the slot's own length, a sliding stay costs less than the slot. */
function slidingPrice(slot: Slot, duration: number): number {
  const longest = Math.max(...slot.durations!);
  return slot.price * (0.6 + (0.4 * duration) / longest);
}

function roomSales(hotel: Hotel): Sale[] {
  return hotel.slots.flatMap((slot, slotIndex) =>
    hotel.rooms.flatMap((room, roomIndex): Sale[] => {
      if (roomIndex > 0 && !happens(0.55, "room in slot", hotel.id, slotIndex, roomIndex)) return [];
      const id = `${hotel.id}-r${roomIndex}s${slotIndex}`;
      const euroCents = hotel.basePrice * room.price;
      const sale = { family: "room", room, slot } as const;
      if (!slot.durations) return [{ ...sale, id, euroCents: euroCents * slot.price }];
      return slot.durations.map((duration) => ({
        ...sale,
        id: `${id}d${duration}`,
        duration,
        euroCents: euroCents * slidingPrice(slot, duration),
      }));
    }),
  );
}

function lumivaleSales(hotel: Hotel): Sale[] {
  if (!hotel.isLumivale) return [];
  const room = hotel.rooms.at(-1)!;
  const possible = EXPERIENCES.filter(
    ({ needs }) => !needs || needs.some((id) => hotel.amenities.includes(id)),
  );
  return shuffled(possible, "experiences", hotel.id)
    .slice(0, 1 + (hash("experience count", hotel.id) % 2))
    .map((experience, index) => {
      const [start, end] = experience.slot;
      const slot: Slot = { start, end, type: "zelmor.day", price: 1 };
      const id = `${hotel.id}-l${index}`;
      return {
        family: "lumivale",
        id,
        room,
        slot,
        experience,
        euroCents: hotel.basePrice * experience.price,
      };
    });
}

const DAYPASS_PRICES: Record<DaypassKind, number> = {
  daypool: 3200,
  spapass: 4500,
  cabana: 11500,
  sunbed: 6800,
};
const DAYPASS_SLOT: Slot = { start: "10:00", end: "19:00", type: "zelmor.day", price: 1 };

function daypassSales(hotel: Hotel): Sale[] {
  return hotel.daypasses.map((kind, index) => ({
    family: "daypass",
    id: `${hotel.id}-p${index}`,
    kind,
    slot: DAYPASS_SLOT,
    euroCents: DAYPASS_PRICES[kind] * hotel.city.price * (hotel.stars === 5 ? 1.4 : 1),
  }));
}

const offered = new Map<number, Sale[]>();

/** Everything that the hotel ever sells, at its usual price. */
export function offerOf(hotel: Hotel): Sale[] {
  let sales = offered.get(hotel.id);
  if (!sales) {
    sales = [...roomSales(hotel), ...lumivaleSales(hotel), ...daypassSales(hotel)];
    offered.set(hotel.id, sales);
  }
  return sales;
}

function priceFactor(hotel: Hotel, day: string): number {
  return WEEKDAY_PRICES[weekday(day)]! * between(0.9, 1.12, "day price", hotel.id, day);
}

function soldOutSlots(hotel: Hotel, day: string): Set<Slot> {
  const soldOut = hotel.slots.filter((_, index) => happens(0.1, "sold out", hotel.id, day, index));
  // Some time of the day is always left.
  return new Set(soldOut.length === hotel.slots.length ? soldOut.slice(1) : soldOut);
}

/** What is left on a day, at that day's prices. */
export function salesOn(hotel: Hotel, day: string): Sale[] {
  if (!isDay(day) || isClosedOn(hotel, day)) return [];
  const factor = priceFactor(hotel, day);
  const soldOut = soldOutSlots(hotel, day);
  return offerOf(hotel)
    .filter((sale) => {
      if (sale.family === "room") return !soldOut.has(sale.slot);
      return happens(sale.family === "lumivale" ? 0.75 : 0.92, "on sale", sale.id, day);
    })
    .map((sale) => ({ ...sale, euroCents: sale.euroCents * factor }));
}

export interface Moment {
  /** "yyyy-MM-dd" */
  today: string;
  /** "HH:mm" */
  time: string;
}

/** The last hour of a slot isn't worth coming for. */
const LEAST_STAY = 60;

/** Experiences are planned by the season. */
const EXPERIENCE_HORIZON = 90;

/** What can still be booked at a moment: nothing of the past, and of today only what isn't about to end. */
export function bookableOn(hotel: Hotel, day: string, { today, time }: Moment): Sale[] {
  if (day < addDays(today, hotel.opensInDays)) return [];
  const isPlanned = day < addDays(today, EXPERIENCE_HORIZON);
  const sales = salesOn(hotel, day).filter(({ family }) => isPlanned || family !== "lumivale");
  if (day > today) return sales;
  return sales.filter(
    ({ slot }) => slot.end < slot.start || minutesOf(slot.end) - minutesOf(time) >= LEAST_STAY,
  );
}

export const cheapest = (sales: Sale[]): Sale | undefined =>
  sales.reduce<Sale | undefined>(
    (best, sale) => (best && best.euroCents <= sale.euroCents ? best : sale),
    undefined,
  );
