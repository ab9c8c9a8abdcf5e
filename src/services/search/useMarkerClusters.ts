import { useEffect, useRef, useState } from "react";

import type { HotelMarkerDTO } from "@/api/schemas/search";
import { useCurrency } from "@/services/currency/useCurrency";
import { useLanguage } from "@/services/language/useLanguage";

import type { Coordinate } from "./mapGeometry";
import {
  areSameClusters,
  createClusterIndex,
  getClusters,
  loadClusterMarkers,
  type ClusterOrPoint,
  type MapBox,
} from "./markerClusters";

/** What the clusters ask of the map. */
interface ClusteredMap {
  getZoom(): Promise<number>;
  getVisibleBounds(): Promise<[northEast: Coordinate, southWest: Coordinate]>;
}

interface MarkerClustersInput {
  markers?: HotelMarkerDTO[];
  /** The clusters are worked out anew when it changes. */
  offerType?: string;
  selected?: number;
  map?: ClusteredMap | null;
  isMapCharged: boolean;
  isPricesIncludeAllTaxesUs: boolean;
}

/** Price clusters for a map. On panning, the map's owner asks for those of the new area with `updateClusters`. */
export function useMarkerClusters({
  markers,
  offerType,
  selected,
  map,
  isMapCharged,
  isPricesIncludeAllTaxesUs,
}: MarkerClustersInput) {
  const { lang } = useLanguage();
  const { currency } = useCurrency();
  const [clusters, setClusters] = useState<ClusterOrPoint[]>([]);
  const [firstIndex] = useState(createClusterIndex);
  const clusterIndexRef = useRef(firstIndex);
  const isLoadedRef = useRef(false);

  function loadMarkers(newMarkers: HotelMarkerDTO[], _offerType?: string, selectedId?: number) {
    loadClusterMarkers(clusterIndexRef.current, newMarkers, selectedId, isPricesIncludeAllTaxesUs);
    isLoadedRef.current = true;
  }

  function updateClusters(box: MapBox, zoom: number, isForced = false) {
    if (!isLoadedRef.current) return;
    const next = getClusters(clusterIndexRef.current, box, zoom);
    setClusters((held) => (!isForced && areSameClusters(held, next) ? held : next));
  }

  useEffect(() => {
    if (!isMapCharged || !markers || !map) return;
    let isCurrent = true;
    clusterIndexRef.current = createClusterIndex();
    loadMarkers(markers, offerType, selected);
    Promise.all([map.getZoom(), map.getVisibleBounds()]).then(
      ([zoom, [[east, north], [west, south]]]) => {
        if (isCurrent) updateClusters([west, south, east, north], zoom, true);
      },
      // The map was closed meanwhile.
      (error: unknown) => console.warn("Error reading the map's area", error),
    );
    return () => {
      isCurrent = false;
    };
    // eslint-disable-next-line react-hooks/exhaustive-deps -- labels also follow the language and the currency
  }, [markers, offerType, selected, lang, currency, isMapCharged, map, isPricesIncludeAllTaxesUs]);

  return { clusters, loadMarkers, updateClusters, clusterIndexRef };
}
