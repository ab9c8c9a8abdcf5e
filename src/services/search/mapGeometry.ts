/** Distances, and what a movement of the map was. */
import type { Position } from "@/api/schemas/values";
import type { SearchParams } from "@/constants/searchParams";
import { distanceFormat } from "@/i18n/distance";
import type { DevicePosition } from "@/platform/position/types";

/** Longitude, latitude. */
export type Coordinate = [number, number];
type SearchBox = NonNullable<SearchParams["boundingBox"]>;

const EARTH_RADIUS = 6_371_008.8;

const toRadians = (degrees: number) => (degrees * Math.PI) / 180;

/** Along the surface, in metres. */
export function getDistance([fromLon, fromLat]: Coordinate, [toLon, toLat]: Coordinate): number {
  const halfChord =
    Math.sin(toRadians(toLat - fromLat) / 2) ** 2 +
    Math.cos(toRadians(fromLat)) * Math.cos(toRadians(toLat)) * Math.sin(toRadians(toLon - fromLon) / 2) ** 2;
  return 2 * EARTH_RADIUS * Math.asin(Math.min(1, Math.sqrt(halfChord)));
}

/** In kilometres, with two decimals at most. */
export function distanceFromCoords(
  point: Position | null | undefined,
  device: DevicePosition | null | undefined,
): number | undefined {
  if (!point || !device) return undefined;
  const metres = getDistance([device.longitude, device.latitude], [point.lon, point.lat]);
  return Math.round(metres / 10) / 100;
}

/** As text; miles for guests from the United States. */
export function distanceBetweenHotelAndPOI(
  hotel: Position | null | undefined,
  point: Coordinate | null | undefined,
  countryCode: string | undefined,
): string | undefined {
  if (!hotel || !point) return undefined;
  return distanceFormat(getDistance(point, [hotel.lon, hotel.lat]), countryCode);
}

const isWithin = (inner: SearchBox, outer: SearchBox) =>
  inner[0] <= outer[0] && inner[1] <= outer[1] && inner[2] >= outer[2] && inner[3] >= outer[3];

/** What the guest did to get from one searched area to the next; nothing for the same area. */
export function getMapMovementFromBoundingBoxes(
  previous: SearchBox,
  next: SearchBox,
): "zoom_in" | "zoom_out" | "map_move" | undefined {
  if (next.every((side, index) => side === previous[index])) return undefined;
  if (isWithin(next, previous)) return "zoom_in";
  if (isWithin(previous, next)) return "zoom_out";
  return "map_move";
}
