/** Groups hotels that lie close together on the map into one marker with their number and lowest price. */
import Supercluster from "supercluster";

import type { HotelMarkerDTO } from "@/api/schemas/search";
import type { PriceDTO } from "@/api/schemas/values";
import { intlShape } from "@/i18n/intl";
import { getPrice } from "@/i18n/money";

import { getMarkerPrice } from "@/services/prices/shownPrice";

type Icon = "lumivale" | "zelmor";

interface PointProperties {
  /** Its place in the list of markers. */
  index: number;
  marker: HotelMarkerDTO;
  markerId: number;
  selected: boolean;
  icon: Icon;
  minPrice?: PriceDTO;
  formattedMinPrice: string;
}

interface ClusterProperties {
  selected: boolean;
  icon: Icon;
  minPrice?: PriceDTO;
  count: number;
  clusterLabel: string;
}

export type ClusterIndex = Supercluster<PointProperties, ClusterProperties>;
export type ClusterOrPoint = ReturnType<ClusterIndex["getClusters"]>[number];
export type MapBox = [west: number, south: number, east: number, north: number];

export function createClusterIndex(): ClusterIndex {
  return new Supercluster<PointProperties, ClusterProperties>({
    radius: 90,
    minZoom: 1,
    maxZoom: 13,
    minPoints: 10,
    map: ({ icon, selected, minPrice }) => ({ icon, selected, minPrice, count: 1, clusterLabel: "" }),
    reduce: (merged, other) => {
      merged.selected ||= other.selected;
      merged.icon = other.icon;
      merged.count += other.count;
      merged.minPrice = getLower(merged.minPrice, other.minPrice);
    },
  });
}

function getLower(one: PriceDTO | undefined, other: PriceDTO | undefined): PriceDTO | undefined {
  if (!one || !other) return one ?? other;
  return other.amount < one.amount ? other : one;
}

export function loadClusterMarkers(
  clusterIndex: ClusterIndex,
  markers: HotelMarkerDTO[],
  selectedId: number | undefined,
  areAllTaxesWanted: boolean,
): void {
  clusterIndex.load(
    markers.flatMap((marker, index) => {
      if (!marker.position) return [];
      const minPrice = getMarkerPrice(marker, areAllTaxesWanted);
      return {
        type: "Feature",
        geometry: { type: "Point", coordinates: [marker.position.lon, marker.position.lat] },
        properties: {
          index,
          marker,
          markerId: marker.id,
          selected: marker.id === selectedId,
          icon: marker.type === "lumivale" ? "lumivale" : "zelmor",
          minPrice,
          formattedMinPrice: getPrice(minPrice, true),
        },
      };
    }),
  );
}

export function getClusters(clusterIndex: ClusterIndex, box: MapBox, zoom: number): ClusterOrPoint[] {
  return clusterIndex.getClusters(box, Math.floor(zoom)).map((feature) => {
    if (!("cluster" in feature.properties)) return feature;
    const { count, minPrice } = feature.properties;
    // Written here for the clusters in view, not at each of the many merges that lead to them.
    const clusterLabel = intlShape.formatMessage(
      { id: "search.map.priceCluster" },
      { number: count, price: getPrice(minPrice, true) },
    );
    return { ...feature, properties: { ...feature.properties, clusterLabel } } as ClusterOrPoint;
  });
}

/** What the map draws of a feature. */
function toDrawnText({ geometry, properties }: ClusterOrPoint): string {
  const label = "clusterLabel" in properties ? properties.clusterLabel : properties.formattedMinPrice;
  const markerId = "markerId" in properties ? properties.markerId : undefined;
  return JSON.stringify([geometry.coordinates, markerId, label, properties.icon, properties.selected]);
}

export function areSameClusters(held: ClusterOrPoint[], next: ClusterOrPoint[]): boolean {
  return (
    held.length === next.length &&
    held.every((feature, index) => toDrawnText(feature) === toDrawnText(next[index]!))
  );
}
