import type { FeatureCollection, Point } from "geojson";
import type { ReactElement, ReactNode, Ref } from "react";

export type Coordinate = [longitude: number, latitude: number];
export type MapBounds = [northEast: Coordinate, southWest: Coordinate];

export interface MapCamera {
  center: Coordinate;
  bounds: MapBounds;
  zoom: number;
}

/** In points. */
export interface MapPadding {
  top: number;
  right: number;
  bottom: number;
  left: number;
}

export type MarkerType = "default" | "lumivale" | "highlight";

export interface MarkerProperties {
  markerId: number;
  markerType: MarkerType;
  selected: boolean;
  /** Empty without a price. */
  formattedMinPrice: string;
  /** A marker lies over those with a lower index; over them lies the highlighted one, and on top the selected one. */
  index: number;
  lon: number;
  lat: number;
}

export type MarkerCollection = FeatureCollection<Point, MarkerProperties>;

export interface MapHandle {
  /** Rejects when there is no map to ask (yet, or any more). */
  getVisibleBounds(): Promise<MapBounds>;
  getZoom(): Promise<number>;
  /** Without a duration the kit chooses its own. */
  moveTo(center: Coordinate, zoom: number, duration?: number): void;
  fitBounds(bounds: MapBounds, padding: MapPadding, duration: number): void;
}

export interface MapViewProps {
  ref?: Ref<MapHandle>;
  testID?: string;
  initialCenter: Coordinate;
  initialZoom: number;
  minZoom: number;
  /** All markers are one layer; a change redraws that layer and no view. */
  markers?: MarkerCollection;
  markerTextColors: { plain: string; selected: string };
  userPosition?: Coordinate;
  /** How far the map service's name stands above the bottom edge. */
  attributionBottom?: number;
  /** `MapPin`s */
  children?: ReactNode;

  /** Once: the map answers now, even if it failed to load its pictures. */
  onLoad: () => void;
  onCameraChange: (camera: MapCamera) => void;
  /** A first finger is down. In the browser, a held mouse button or key and a turning wheel count as a finger. */
  onTouchStart: () => void;
  /** The last finger has left, or the system took the touch over. */
  onTouchEnd: () => void;
  /** All markers under the finger, the topmost first. */
  onPressMarkers: (markers: MarkerProperties[], at: Coordinate) => void;
  /** A tap beside all markers. */
  onPress: () => void;
}

/** A view that stands on the map, its foot at the coordinate. For a few of them: many belong in a layer. */
export interface MapPinProps {
  coordinate: Coordinate;
  children: ReactElement;
}
