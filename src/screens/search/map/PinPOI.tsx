import { MapDrop } from "@/components/MapDrop";
import type { IconName } from "@/design-system/icons/registry";
import { testIds } from "@/design-system/testIds";
import { MapPin } from "@/platform/map";
import type { MapPOI } from "@/stores/useMapPOI";

const ICONS: Partial<Record<MapPOI["type"], IconName>> = {
  trainstation: "train",
  airport: "hotel-amenities-airport-shuttle",
  subway: "metro",
};

/** The place around which the guest searches. */
export function PinPOI({ centroid, type }: Pick<MapPOI, "centroid" | "type">) {
  return (
    <MapPin coordinate={centroid}>
      <MapDrop icon={ICONS[type]} testID={testIds.searchMap.mapView.poi} />
    </MapPin>
  );
}
