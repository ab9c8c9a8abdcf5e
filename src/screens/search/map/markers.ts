import type { HotelCardDTO } from "@/api/schemas/hotelCard";
import { getPrice } from "@/i18n/money";
import type { Coordinate, MarkerCollection, MarkerProperties, MarkerType } from "@/platform/map/types";
import { getShownPrice } from "@/services/prices/shownPrice";

interface MarkerInputs {
  selected?: number;
  highlightedHotelId?: number;
  isPricesIncludeAllTaxesUs: boolean;
}

/** One marker for each hotel whose place is known, with its price in whole units. */
export function toMarkers(
  hotels: readonly HotelCardDTO[],
  { selected, highlightedHotelId, isPricesIncludeAllTaxesUs }: MarkerInputs,
): MarkerCollection {
  const getType = ({ id, type }: HotelCardDTO): MarkerType => {
    if (id === highlightedHotelId) return "highlight";
    return type === "lumivale" ? "lumivale" : "default";
  };
  return {
    type: "FeatureCollection",
    features: hotels.flatMap((hotel, index) => {
      if (!hotel.position) return [];
      const { lon, lat } = hotel.position;
      return {
        type: "Feature",
        id: hotel.id,
        geometry: { type: "Point", coordinates: [lon, lat] },
        properties: {
          markerId: hotel.id,
          markerType: getType(hotel),
          selected: hotel.id === selected,
          formattedMinPrice: getPrice(getShownPrice(hotel, isPricesIncludeAllTaxesUs)?.price, true),
          index,
          lon,
          lat,
        },
      };
    }),
  };
}

/** Of the markers under a finger, the one that stands nearest to it. */
export function getTappedMarker(
  markers: readonly MarkerProperties[],
  [longitude, latitude]: Coordinate,
): MarkerProperties | undefined {
  const getDistance = ({ lon, lat }: MarkerProperties) => (lon - longitude) ** 2 + (lat - latitude) ** 2;
  return markers.reduce<MarkerProperties | undefined>(
    (nearest, marker) => (nearest && getDistance(nearest) <= getDistance(marker) ? nearest : marker),
    undefined,
  );
}
