/** Equipment of hotels and rooms, and the accesses that come with a booking. */
import type { AmenitiesAccessIncludedDTO } from "@/api/schemas/addons";
import type { EquipmentDTO, EquipmentHotelCardDTO, OpeningInformationDTO } from "@/api/schemas/equipment";
import { HOTEL_AMENITIES, HOTEL_AMENITIES_BY_ID, POOL_AMENITIES_IDS } from "@/constants/hotelAmenities";
import { ASSET_ROOM_AMENITIES, ASSET_ROOM_AMENITIES_BY_ID } from "@/constants/roomAmenities";

import type { RequestContext } from "../context";
import { price } from "./money";
import { happens, pick } from "./random";
import type { Hotel } from "./seed/hotels";
import type { Room } from "./seed/rooms";
import { message } from "./texts/say";

export const nameOfAmenity = (label: string): string => label.slice(label.indexOf(".") + 1);

/** Equipment that a guest of the day pays for, in euro cents. */
const CHARGES: Record<number, number> = { 24: 1800, 22: 3500, 2950: 2000, 39: 7500 };
const WITH_HOURS = [...POOL_AMENITIES_IDS, 35, 38, 2951, 2952, 14, 2981, 3000];
const HOURS: [start: string, end: string][] = [
  ["07:00", "22:00"],
  ["08:00", "20:00"],
  ["10:00", "19:00"],
  ["09:00", "21:00"],
];

function weekOf(hotel: Hotel, id: number): OpeningInformationDTO[] {
  const [start, end] = pick(HOURS, "hours", hotel.id, id);
  const hasBreak = happens(0.2, "break", hotel.id, id);
  const isAlwaysOpen = id === 38 && hotel.stars === 5;
  const isClosedOnMondays = happens(0.15, "monday", hotel.id, id);
  return Array.from({ length: 7 }, (_, day) => {
    const closed = day === 0 && isClosedOnMondays;
    const hours = hasBreak
      ? [
          { start: "15:00", end },
          { start, end: "13:00" },
        ]
      : [{ start, end }];
    return {
      closed,
      openAllDay: false,
      open24Hours: isAlwaysOpen && !closed,
      openingHours: closed || isAlwaysOpen ? null : hours,
    };
  });
}

/** Closures lie in the current year, so that a page always has some to show. */
function closuresOf(hotel: Hotel, id: number, year: number) {
  const isRefurbished = WITH_HOURS.includes(id) && happens(0.06, "refurbishment", hotel.id, id);
  const closesInWinter = (id === 33 || id === 2982) && happens(0.5, "winter", hotel.id);
  return {
    specialClosure: isRefurbished
      ? { reason: "UNDER-REFURBISHMENT", startDate: `${year}-02-01`, endDate: `${year}-12-20` }
      : null,
    seasonalClosure: closesInWinter ? { startDate: `${year}-11-01`, endDate: `${year + 1}-03-31` } : null,
  };
}

export function hotelEquipment(hotel: Hotel, context: RequestContext): EquipmentDTO[] {
  const year = context.now.getFullYear();
  return HOTEL_AMENITIES.filter(({ id }) => hotel.amenities.includes(id)).map(({ id, label }, position) => {
    const { specialClosure, seasonalClosure } = closuresOf(hotel, id, year);
    const hasHours = WITH_HOURS.includes(id);
    return {
      position,
      id,
      name: nameOfAmenity(label),
      icon: `${nameOfAmenity(label)}.svg`,
      displayNames: message(label, context.language),
      price: CHARGES[id] ? price(CHARGES[id], context.currency) : null,
      isCharged: id in CHARGES || id === 27,
      isAssociatedToRatePlan: hasHours,
      openingClosingHours: hasHours ? { specialClosure, openingInformation: weekOf(hotel, id) } : null,
      types: null,
      seasonalClosure,
    };
  });
}

export function roomEquipment(room: Room, context: RequestContext): EquipmentDTO[] {
  return ASSET_ROOM_AMENITIES.filter(({ id }) => room.amenities.includes(id)).map(
    ({ id, label, slug }, position) => ({
      position,
      id,
      name: slug,
      icon: `${slug}.svg`,
      displayNames: message(label, context.language),
      price: null,
      isCharged: [5, 37, 42].includes(id),
      isAssociatedToRatePlan: true,
      openingClosingHours: null,
      types: null,
    }),
  );
}

const badge = (label: string, icon: string, { language }: RequestContext): EquipmentHotelCardDTO => ({
  name: nameOfAmenity(label),
  displayName: message(label, language),
  pictoName: icon,
});

export const hotelBadges = (hotel: Hotel, context: RequestContext): EquipmentHotelCardDTO[] =>
  hotel.amenities.flatMap((id) => {
    const amenity = HOTEL_AMENITIES_BY_ID[id];
    return amenity ? [badge(amenity.label, amenity.icon, context)] : [];
  });

export const roomAmenitiesOf = (hotel: Hotel): number[] => [
  ...new Set(hotel.rooms.flatMap(({ amenities }) => amenities)),
];

export const roomBadges = (hotel: Hotel, context: RequestContext): EquipmentHotelCardDTO[] =>
  roomAmenitiesOf(hotel).flatMap((id) => {
    const amenity = ASSET_ROOM_AMENITIES_BY_ID[id];
    return amenity ? [badge(amenity.label, amenity.icon, context)] : [];
  });

interface Group {
  id: number;
  slug: string;
  icon: string;
  category: "wellness" | "services";
  isNew?: boolean;
  amenities: number[];
}

/** Groups under which the filters offer what comes with a booking. */
export const ACCESS_GROUPS: Group[] = [
  { id: 3, slug: "pool", icon: "pool", category: "wellness", amenities: POOL_AMENITIES_IDS as number[] },
  { id: 4, slug: "spa", icon: "spa", category: "wellness", amenities: [35] },
  { id: 13, slug: "sauna", icon: "sauna", category: "wellness", amenities: [2951] },
  { id: 11, slug: "hammam", icon: "hammam", category: "wellness", amenities: [2952] },
  { id: 10, slug: "jacuzzi", icon: "jacuzzi", category: "wellness", isNew: true, amenities: [41] },
  { id: 7, slug: "fitness", icon: "fitness", category: "wellness", amenities: [38] },
  { id: 12, slug: "massage", icon: "massage", category: "services", isNew: true, amenities: [39] },
  { id: 1, slug: "parking", icon: "parking", category: "services", amenities: [23] },
];

/** Equipment that is free for the guests of the day. */
export function accessesIncluded(hotel: Hotel): { id: number; group: Group }[] {
  return hotel.amenities.flatMap((id) => {
    const group = ACCESS_GROUPS.find(({ amenities }) => amenities.includes(id));
    if (!group) return [];
    const isFree =
      group.slug === "pool"
        ? hotel.isPoolIncluded
        : group.slug === "parking" || happens(0.45, "free access", hotel.id, id);
    return isFree ? [{ id, group }] : [];
  });
}

export const accessRecords = (hotel: Hotel, { language }: RequestContext): AmenitiesAccessIncludedDTO[] =>
  accessesIncluded(hotel).map(({ id, group }) => {
    const label = HOTEL_AMENITIES_BY_ID[id]!.label;
    const name = nameOfAmenity(label);
    return {
      id,
      displayName: message(label, language),
      icon: group.icon,
      name,
      slug: name,
      groupId: group.id,
    };
  });
