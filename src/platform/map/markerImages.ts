/** The pills behind the markers' prices, drawn by `scripts/drawMarkers.mjs`. */
import type { MarkerProperties, MarkerType } from "./types";

export type MarkerImageName = `${MarkerType}-${"selected" | "unselected"}`;

export const MARKER_IMAGES: Record<MarkerImageName, number> = {
  "default-unselected": require("@/assets/map/newMarker.png"),
  "default-selected": require("@/assets/map/newMarkerSelected.png"),
  "lumivale-unselected": require("@/assets/map/newMarkerLumivale.png"),
  "lumivale-selected": require("@/assets/map/newMarkerLumivaleSelected.png"),
  "highlight-unselected": require("@/assets/map/newMarkerHighlight.png"),
  "highlight-selected": require("@/assets/map/newMarkerHighlightSelected.png"),
};

export const MARKER_IMAGE_SIZE = { width: 50, height: 41 };
/** The part that grows with the price, from and to, in points. */
export const MARKER_STRETCH = { x: [24, 26], y: [20, 21] } as const;
/** Around the price: the pill and, beyond it, its shadow. */
export const MARKER_TEXT_PADDING = { top: 12, right: 17, bottom: 12, left: 17 };
export const MARKER_SCALE = 1.15;
export const MARKER_FONT_SIZE = 14;
/** Side of the square around a finger in which markers count as hit. */
export const MARKER_TAP_SIZE = 25;

export const getMarkerImageName = ({ markerType, selected }: MarkerProperties): MarkerImageName =>
  `${markerType}-${selected ? "selected" : "unselected"}`;
