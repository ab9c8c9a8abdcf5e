import { useState } from "react";

import type { BoundingBoxDTO, Position } from "@/api/schemas/values";
import { useRemoteConfig } from "@/vendors/remote-config/remoteConfig";

import type { Coordinate } from "./mapGeometry";

/** As the map's camera takes it. */
export interface FormattedBox {
  ne: Coordinate;
  sw: Coordinate;
}

interface PointFeature {
  geometry: { coordinates: number[] };
}

const toFormattedBox = ({ northEast, southWest }: BoundingBoxDTO): FormattedBox => ({
  ne: [northEast.lng, northEast.lat],
  sw: [southWest.lng, southWest.lat],
});

/** Where the map starts, and the box that it fits to: the last search's, until a cluster is pressed. */
export function useMap({ boundingBox }: { boundingBox?: BoundingBoxDTO | null }) {
  const [latitude, longitude] = useRemoteConfig().location?.coordinates ?? [0, 0];
  const [source, setSource] = useState<BoundingBoxDTO | null>();
  const [formatedBoundingBox, setFormatedBoundingBox] = useState<FormattedBox>();

  if (boundingBox !== source) {
    setSource(boundingBox);
    // A new value even for equal corners: a new search brings the map back to its results.
    if (boundingBox?.southWest) setFormatedBoundingBox(toFormattedBox(boundingBox));
  }

  return {
    remoteConfigCoordinates: [longitude, latitude] as Coordinate,
    formatedBoundingBox,
    onUpdateSelectedHotel: getCameraTarget,
    onPressCluster: (features: PointFeature[]) => setFormatedBoundingBox(getBoxAround(features)),
  };
}

/** Where the camera must go to show a hotel: null when it is in view already. */
export function getCameraTarget(
  hotel: { position: Position | null } | null | undefined,
  visibleBounds: [northEast: Coordinate, southWest: Coordinate] | null | undefined,
): Coordinate | null | undefined {
  if (!hotel?.position || !visibleBounds) return undefined;
  const { lon, lat } = hotel.position;
  const [[east, north], [west, south]] = visibleBounds;
  return west <= lon && lon <= east && south <= lat && lat <= north ? null : [lon, lat];
}

function getBoxAround(features: PointFeature[]): FormattedBox | undefined {
  if (features.length === 0) return undefined;
  const longitudes = features.map(({ geometry }) => geometry.coordinates[0]!);
  const latitudes = features.map(({ geometry }) => geometry.coordinates[1]!);
  return {
    ne: [Math.max(...longitudes), Math.max(...latitudes)],
    sw: [Math.min(...longitudes), Math.min(...latitudes)],
  };
}
