/** The browser's vector map, loaded when a map is first shown. */
import { Map as KitMap, type GeoJSONSource, type MapMouseEvent } from "maplibre-gl";

import { settings } from "@/settings";

import { MARKER_TAP_SIZE } from "../markerImages";
import type {
  Coordinate,
  MapBounds,
  MapHandle,
  MapViewProps,
  MarkerCollection,
  MarkerProperties,
} from "../types";
import { USER_DOT } from "../userDot";
import { installMapStyles } from "./mapStyles";
import { drawMarker, getMarkerDrawingName, loadMarkerPills } from "./markerDrawings";
import { furnish, offlineStyle } from "./offline/offlineStyle";
import { drawLabel } from "./offline/pictures";
import { watchFingers } from "./watchFingers";

/** The map's properties as they are at any time. */
interface CurrentProps {
  readonly current: Omit<MapViewProps, "ref">;
}

export interface BrowserMap extends MapHandle {
  setMarkers(markers: MarkerCollection | undefined): void;
  setUserPosition(position: Coordinate | undefined): void;
  /** Keeps an element's foot on a point, until the returned function is called. */
  pin(element: HTMLElement, at: Coordinate): () => void;
  close(): void;
}

const MARKER_LAYER = "marker";
/** Pictures of prices long gone are dropped beyond this number. */
const MOST_DRAWINGS = 300;
const NOTHING = { type: "FeatureCollection" as const, features: [] };

export async function openBrowserMap(container: HTMLElement, props: CurrentProps): Promise<BrowserMap> {
  installMapStyles();
  const pills = await loadMarkerPills();
  const { initialCenter, initialZoom, minZoom, markerTextColors } = props.current;
  const map = new KitMap({
    container,
    style: settings.browserMapStyle || offlineStyle,
    center: initialCenter,
    zoom: initialZoom,
    minZoom,
    attributionControl: settings.browserMapStyle ? { compact: false } : false,
    dragRotate: false,
    pitchWithRotate: false,
    touchPitch: false,
    boxZoom: false,
    fadeDuration: 150,
  });
  const attribution = container.querySelector<HTMLElement>(".maplibregl-control-container");
  if (attribution) attribution.style.bottom = `${props.current.attributionBottom ?? 8}px`;
  map.touchZoomRotate.disableRotation();
  map.keyboard.disableRotation();

  const drawn = new Set<string>();
  map.on("styleimagemissing", ({ id }) => {
    const drawing = drawMarker(id, pills, markerTextColors) ?? drawLabel(id);
    if (!drawing) return;
    map.addImage(id, drawing.image, { pixelRatio: drawing.pixelRatio });
    if (id.startsWith(MARKER_LAYER)) drawn.add(id);
  });

  function dropOldDrawings(used: Set<string>) {
    for (const id of drawn) {
      if (used.has(id)) continue;
      map.removeImage(id);
      drawn.delete(id);
    }
  }

  const getBounds = (): MapBounds => {
    const bounds = map.getBounds();
    return [bounds.getNorthEast().toArray(), bounds.getSouthWest().toArray()];
  };

  function getMarkersAt({ point: { x, y } }: MapMouseEvent): MarkerProperties[] {
    const reach = MARKER_TAP_SIZE / 2;
    const square: [[number, number], [number, number]] = [
      [x - reach, y - reach],
      [x + reach, y + reach],
    ];
    return map
      .queryRenderedFeatures(square, { layers: [MARKER_LAYER] })
      .map((feature) => feature.properties as MarkerProperties);
  }

  const stopWatching = watchFingers(map.getCanvasContainer(), {
    onTouchStart: () => props.current.onTouchStart(),
    onTouchEnd: () => props.current.onTouchEnd(),
  });
  map.on("move", () =>
    props.current.onCameraChange({
      center: map.getCenter().toArray(),
      bounds: getBounds(),
      zoom: map.getZoom(),
    }),
  );

  await new Promise<void>((resolve) => {
    // A street map that can't be had gives way to the offline one.
    const fallBack = () => map.setStyle(offlineStyle);
    if (settings.browserMapStyle) map.once("error", fallBack);
    map.once("style.load", () => {
      map.off("error", fallBack);
      resolve();
    });
  });

  map.addSource("hotels", { type: "geojson", data: NOTHING });
  map.addLayer({
    id: MARKER_LAYER,
    type: "symbol",
    source: "hotels",
    layout: {
      "icon-image": ["get", "drawing"],
      "icon-allow-overlap": true,
      "symbol-sort-key": ["get", "order"],
      "symbol-z-order": "source",
    },
  });
  map.addSource("location", { type: "geojson", data: NOTHING });
  map.addLayer({
    id: "locationShape",
    type: "circle",
    source: "location",
    paint: {
      "circle-radius": USER_DOT.radius,
      "circle-color": USER_DOT.color,
      "circle-stroke-width": USER_DOT.ringWidth,
      "circle-stroke-color": USER_DOT.ringColor,
    },
  });
  // Without them a city's map is whole; only the view from afar is bare.
  furnish(map).catch((error: unknown) => console.warn("The shapes of the countries can't be loaded:", error));

  map.on("click", (event) => {
    const markers = getMarkersAt(event);
    if (markers.length > 0) props.current.onPressMarkers(markers, event.lngLat.toArray());
    else props.current.onPress();
  });
  map.on("mousemove", (event) => {
    if (event.originalEvent.buttons > 0) return;
    map.getCanvas().style.cursor = getMarkersAt(event).length > 0 ? "pointer" : "";
  });

  return {
    getVisibleBounds: async () => getBounds(),
    getZoom: async () => map.getZoom(),
    moveTo: (center, zoom, duration) =>
      map.easeTo({ center, zoom, ...(duration !== undefined && { duration }) }),
    fitBounds: ([northEast, southWest], padding, duration) =>
      map.fitBounds([southWest, northEast], { padding, duration }),
    setMarkers(markers) {
      const features = (markers?.features ?? []).map((feature) => ({
        ...feature,
        properties: {
          ...feature.properties,
          drawing: getMarkerDrawingName(feature.properties),
          order: getOrder(feature.properties),
        },
      }));
      map.getSource<GeoJSONSource>("hotels")?.setData({ type: "FeatureCollection", features });
      if (drawn.size > MOST_DRAWINGS) {
        const used = new Set(features.map(({ properties }) => properties.drawing));
        map.once("idle", () => dropOldDrawings(used));
      }
    },
    setUserPosition(position) {
      const data = position ? { type: "Point" as const, coordinates: position } : NOTHING;
      map.getSource<GeoJSONSource>("location")?.setData(data);
    },
    pin(element, at) {
      const follow = () => {
        const { x, y } = map.project(at);
        element.style.transform = `translate(${x}px, ${y}px) translate(-50%, -100%)`;
      };
      follow();
      const subscriptions = [map.on("move", follow), map.on("resize", follow)];
      return () => subscriptions.forEach((subscription) => subscription.unsubscribe());
    },
    close() {
      stopWatching();
      map.remove();
    },
  };
}

const getOrder = ({ selected, markerType, index }: MarkerProperties) =>
  selected ? 999 : markerType === "highlight" ? 998 : index;
