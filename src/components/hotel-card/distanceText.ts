import type { Position } from "@/api/schemas/values";
import { removeBoldTags } from "@/i18n/html";
import { intlShape } from "@/i18n/intl";
import type { DevicePosition } from "@/platform/position/types";
import { distanceBetweenHotelAndPOI } from "@/services/search/mapGeometry";
import type { MapPOI } from "@/stores/useMapPOI";

/** From where a guest measures: the place searched for, else the device. */
export interface DistanceOrigin {
  poi?: MapPOI;
  device?: DevicePosition;
  /** The device's, which decides the unit. */
  country?: string;
}

/** How far a hotel is, in words. */
export function getDistanceText(
  hotel: Position | null | undefined,
  { poi, device, country }: DistanceOrigin,
): string | undefined {
  if (!poi) {
    const distance =
      device && distanceBetweenHotelAndPOI(hotel, [device.longitude, device.latitude], country);
    return distance && intlShape.formatMessage({ id: "search.hotel-card-distance-around-me" }, { distance });
  }
  const distance = distanceBetweenHotelAndPOI(hotel, poi.centroid, country);
  if (!distance) return undefined;
  switch (poi.type) {
    case "address":
      return intlShape.formatMessage({ id: "search.hotel-card-distance-address" }, { distance });
    case "subway":
    case "trainstation":
    case "airport":
      return intlShape.formatMessage(
        { id: "search.hotel-card-distance-station" },
        { distance, name: removeBoldTags(poi.name) ?? "" },
      );
    default:
      return undefined;
  }
}
