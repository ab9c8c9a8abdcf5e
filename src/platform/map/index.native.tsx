import {
  Camera,
  CircleLayer,
  Images,
  MapView as KitMap,
  MarkerView,
  ShapeSource,
  SymbolLayer,
  type MapState,
  type SymbolLayerStyle,
} from "@rnmapbox/maps";
import { useImperativeHandle, useRef, useState, type ComponentProps } from "react";
import { Image, PixelRatio, Platform, StyleSheet, View, type GestureResponderEvent } from "react-native";

import { settings } from "@/settings";

import {
  MARKER_FONT_SIZE,
  MARKER_IMAGES,
  MARKER_SCALE,
  MARKER_STRETCH,
  MARKER_TAP_SIZE,
  MARKER_TEXT_PADDING,
} from "./markerImages";
import type { Coordinate, MapPinProps, MapViewProps, MarkerProperties } from "./types";
import { useLoadReport } from "./useLoadReport";
import { USER_DOT } from "./userDot";

export function MapView({
  ref,
  testID,
  initialCenter,
  initialZoom,
  minZoom,
  markers,
  markerTextColors,
  userPosition,
  attributionBottom = 8,
  children,
  onLoad,
  onCameraChange,
  onTouchStart,
  onTouchEnd,
  onPressMarkers,
  onPress,
}: MapViewProps) {
  const mapRef = useRef<KitMap>(null);
  const cameraRef = useRef<Camera>(null);
  const reportLoaded = useLoadReport(onLoad);
  const [hasStyle, setHasStyle] = useState(false);
  const tapSize = toTapSize(MARKER_TAP_SIZE);

  useImperativeHandle(ref, () => {
    const getMap = () => {
      if (!mapRef.current) throw new Error("The map is closed");
      return mapRef.current;
    };
    return {
      getVisibleBounds: async () => (await getMap().getVisibleBounds()) as [Coordinate, Coordinate],
      getZoom: async () => getMap().getZoom(),
      moveTo: (center, zoom, duration) =>
        cameraRef.current?.setCamera({
          centerCoordinate: center,
          zoomLevel: zoom,
          padding: NO_PADDING,
          animationDuration: duration,
        }),
      fitBounds: ([northEast, southWest], { top, right, bottom, left }, duration) =>
        cameraRef.current?.fitBounds(northEast, southWest, [top, right, bottom, left], duration),
    };
  }, []);

  function reportCamera({ properties: { center, bounds, zoom } }: MapState) {
    onCameraChange({
      center: center as Coordinate,
      bounds: [bounds.ne as Coordinate, bounds.sw as Coordinate],
      zoom,
    });
  }

  function reportTouchEnd({ nativeEvent }: GestureResponderEvent) {
    if (nativeEvent.touches.length === 0) onTouchEnd();
  }

  const reportMarkers: ComponentProps<typeof ShapeSource>["onPress"] = ({ features, coordinates }) =>
    onPressMarkers(
      features.map((feature) => feature.properties as MarkerProperties),
      [coordinates.longitude, coordinates.latitude],
    );

  return (
    <View
      testID={testID}
      style={styles.fill}
      onTouchStart={({ nativeEvent }) => nativeEvent.touches.length <= 1 && onTouchStart()}
      onTouchEnd={reportTouchEnd}
      onTouchCancel={reportTouchEnd}
    >
      <KitMap
        ref={mapRef}
        style={styles.fill}
        styleURL={settings.mapStyle || STOCK_STYLE}
        rotateEnabled={false}
        pitchEnabled={false}
        // Zoomed out, an iPhone's map is a globe otherwise, and tells wrong bounds. What comes before the style gets lost.
        projection={hasStyle ? "mercator" : undefined}
        scaleBarEnabled={false}
        logoPosition={{ bottom: attributionBottom, left: 8 }}
        attributionPosition={{ bottom: attributionBottom, left: 96 }}
        onCameraChanged={reportCamera}
        onPress={onPress}
        onDidFinishLoadingStyle={() => setHasStyle(true)}
        onDidFinishLoadingMap={reportLoaded}
        onMapLoadingError={reportLoaded}
      >
        <Camera
          ref={cameraRef}
          minZoomLevel={minZoom}
          defaultSettings={{ centerCoordinate: initialCenter, zoomLevel: initialZoom, padding: NO_PADDING }}
        />
        {userPosition && (
          <ShapeSource id="location" shape={{ type: "Point", coordinates: userPosition }}>
            <CircleLayer id={USER_LAYER} style={userDot} />
          </ShapeSource>
        )}
        {markers && <Images images={images} />}
        {markers && markers.features.length > 0 && (
          // Built anew when the position appears: a layer finds its place below another only when it is added.
          <ShapeSource
            key={userPosition ? "with location" : "alone"}
            id={userPosition ? "hotels-with-location" : "hotels"}
            shape={markers}
            hitbox={{ width: tapSize, height: tapSize }}
            onPress={reportMarkers}
          >
            <SymbolLayer
              id="marker"
              belowLayerID={userPosition && USER_LAYER}
              style={{ ...markerStyle, textColor: getTextColor(markerTextColors) }}
            />
          </ShapeSource>
        )}
        {children}
      </KitMap>
    </View>
  );
}

export function MapPin({ coordinate, children }: MapPinProps) {
  return (
    <MarkerView coordinate={coordinate} anchor={FOOT} pointerEvents="none" allowOverlap allowOverlapWithPuck>
      {children}
    </MarkerView>
  );
}

/** The map service's own style, for builds without one of the brand's; it has none of the brand's fonts. */
const STOCK_STYLE = "mapbox://styles/mapbox/light-v11";
const STOCK_FONTS = ["DIN Pro Bold", "Arial Unicode MS Bold"];

const USER_LAYER = "locationShape";
const FOOT = { x: 0.5, y: 1 };
const NO_PADDING = { paddingTop: 0, paddingRight: 0, paddingBottom: 0, paddingLeft: 0 };

const userDot = {
  circleRadius: USER_DOT.radius,
  circleColor: USER_DOT.color,
  circleStrokeWidth: USER_DOT.ringWidth,
  circleStrokeColor: USER_DOT.ringColor,
};

/** Android's kit looks for markers in a square of so many pixels, iOS's of so many points. */
const toTapSize = (points: number): number =>
  Platform.OS === "android" ? PixelRatio.getPixelSizeForLayoutSize(points) : points;

const images = Object.fromEntries(
  Object.entries(MARKER_IMAGES).map(([name, image]) => {
    // Counted in the pixels of the file that the device uses.
    const { scale } = Image.resolveAssetSource(image);
    const toPixels = ([from, to]: readonly [number, number]): [number, number] => [from * scale, to * scale];
    return [name, { image, stretchX: [toPixels(MARKER_STRETCH.x)], stretchY: [toPixels(MARKER_STRETCH.y)] }];
  }),
);

const { top, right, bottom, left } = MARKER_TEXT_PADDING;

const markerStyle: SymbolLayerStyle = {
  iconImage: ["concat", ["get", "markerType"], ["case", ["get", "selected"], "-selected", "-unselected"]],
  iconTextFit: "both",
  iconTextFitPadding: [top, right, bottom, left],
  iconSize: MARKER_SCALE,
  iconAnchor: "center",
  iconAllowOverlap: true,
  iconIgnorePlacement: true,
  textField: ["get", "formattedMinPrice"],
  textFont: settings.mapStyle ? ["Manrope Bold"] : STOCK_FONTS,
  textSize: MARKER_FONT_SIZE,
  textAnchor: "center",
  textAllowOverlap: true,
  textIgnorePlacement: true,
  textOptional: true,
  symbolSortKey: [
    "case",
    ["get", "selected"],
    999,
    ["==", ["get", "markerType"], "highlight"],
    998,
    ["get", "index"],
  ],
  symbolZOrder: "source",
};

const getTextColor = ({
  plain,
  selected,
}: MapViewProps["markerTextColors"]): SymbolLayerStyle["textColor"] => [
  "case",
  ["all", ["get", "selected"], ["!=", ["get", "markerType"], "highlight"]],
  selected,
  plain,
];

const styles = StyleSheet.create({ fill: { flex: 1 } });
