/** The destinations that a guest chose last, the newest first. */
import type { AutocompletePlace } from "@/api/schemas/places";
import type { LatLng, Position } from "@/api/schemas/values";

interface HotelEntry {
  type: "hotel";
  /** The matched letters may stand in bold tags. */
  place_name: string;
  location: LatLng;
  /** The hotel's slug. */
  url: string;
  hotelId: number;
}

interface PlaceEntry {
  type: AutocompletePlace["type"];
  place_name: string;
  /** The region and country around it, which other places share. */
  location?: string;
  position?: Position;
  /** Missing in entries stored long ago. */
  placeId?: string;
  url?: undefined;
  hotelId?: undefined;
}

export type SearchHistoryEntry = HotelEntry | PlaceEntry;

const MOST_ENTRIES = 4;

function isSameDestination(one: SearchHistoryEntry, other: SearchHistoryEntry): boolean {
  if (one.hotelId !== undefined || other.hotelId !== undefined) return one.hotelId === other.hotelId;
  if (one.placeId && other.placeId) return one.placeId === other.placeId;
  return one.location === other.location && (Boolean(one.location) || one.place_name === other.place_name);
}

export function addToHistory(history: SearchHistoryEntry[], entry: SearchHistoryEntry): SearchHistoryEntry[] {
  return [entry, ...history.filter((known) => !isSameDestination(known, entry))].slice(0, MOST_ENTRIES);
}

export const withoutName = (history: SearchHistoryEntry[], placeName: string): SearchHistoryEntry[] =>
  history.filter((entry) => entry.place_name !== placeName);
