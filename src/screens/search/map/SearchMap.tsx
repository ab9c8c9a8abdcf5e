import { useRef } from "react";
import { StyleSheet, View } from "react-native";

import type { HotelCardDTO } from "@/api/schemas/hotelCard";
import type { BoundingBoxDTO } from "@/api/schemas/values";
import { DotLoader } from "@/design-system/display/DotLoader";
import { testIds } from "@/design-system/testIds";
import { colors, radius, shadows } from "@/design-system/theme/tokens";
import { useAppWindowHeight, useAppWindowWidth } from "@/design-system/window/AppWindow";
import { useMap } from "@/hooks";
import { MapView } from "@/platform/map";
import type { Coordinate, MapBounds, MapHandle, MarkerProperties } from "@/platform/map/types";
import type { DevicePosition } from "@/platform/position/types";
import { productAnalytics } from "@/platform/product-analytics";
import { cancelFurtherHotels } from "@/queries/cancelHotelSearches";
import { useMapPOI } from "@/stores/useMapPOI";

import { SHEET_PEEK_SNAP } from "../list/sheetPlace";
import { CentreButton } from "./CentreButton";
import { getTappedMarker, toMarkers } from "./markers";
import { getCentreToSee } from "./markerSight";
import { PinPOI } from "./PinPOI";
import { CITY_ZOOM, useMapMotion } from "./useMapMotion";

interface SearchMapProps {
  /** Those of the page that the carousel shows. */
  hotels: readonly HotelCardDTO[];
  selected?: number;
  highlightedHotelId?: number;
  isPricesIncludeAllTaxesUs: boolean;
  /** A new value for each search, as soon as it is worked out. */
  search: unknown;
  /** Where the shown results lie; a new value with each answer. */
  boundingBox?: BoundingBoxDTO;
  /** Any page of hotels is on its way. */
  isFetching: boolean;
  isScreenFocused: boolean;
  /** The search names a place, or there is a guest to search around. */
  isPlaceKnown: boolean;
  /** Where the guest is. */
  geolocation?: DevicePosition;
  /** With the safe area above it. */
  heightHeaderSearch: number;
  isMapCharged: boolean;
  setIsMapCharged: (isCharged: boolean) => void;
  onClickMarker: (hotelId: number) => void;
  /** Writes a search of the area into the search record. */
  handleSearchHereClick: (bounds: MapBounds) => void;
  onResetViewState: () => void;
}

const LEAST_ZOOM = 3;
const GUEST_ZOOM = 14;
const GUEST_MOVE = 600;
/** As long as a card takes to rise. */
const CARD_MOVE = 300;
const TEXT_COLORS = { plain: colors.shadowBlack, selected: colors.pureCloud };

export function SearchMap(props: SearchMapProps) {
  const { hotels, geolocation, isMapCharged, onClickMarker, onResetViewState } = props;
  const mapRef = useRef<MapHandle>(null);
  const currentPOI = useMapPOI((state) => state.currentPOI);
  const { remoteConfigCoordinates, formatedBoundingBox } = useMap({ boundingBox: props.boundingBox });
  const motion = useMapMotion({
    mapRef,
    headerHeight: props.heightHeaderSearch,
    search: props.search,
    resultBox: formatedBoundingBox,
    isScreenFocused: props.isScreenFocused,
    isPlaceMissing: isMapCharged && !props.isPlaceKnown,
    position: geolocation,
    onResetViewState,
    handleSearchHereClick: props.handleSearchHereClick,
  });
  const screen = { width: useAppWindowWidth(), height: useAppWindowHeight(), top: props.heightHeaderSearch };
  const guest: Coordinate | undefined = geolocation && [geolocation.longitude, geolocation.latitude];

  function selectMarker(markers: MarkerProperties[], at: Coordinate) {
    const marker = getTappedMarker(markers, at);
    if (!marker || motion.isTouched()) return;
    void cancelFurtherHotels();
    productAnalytics.track("search__map_hotel_pin_click");
    // Without an answer of its own, the search that the guest sees there is still to come.
    if (props.boundingBox) motion.send({ type: "markerPressed" });
    onClickMarker(marker.markerId);
    void bringIntoView([marker.lon, marker.lat]);
  }

  async function bringIntoView(marker: Coordinate) {
    const map = mapRef.current;
    const view = await Promise.all([map?.getVisibleBounds(), map?.getZoom()]).catch(() => undefined);
    const [bounds, zoom] = view ?? [];
    const centre = bounds && getCentreToSee(marker, bounds, screen);
    if (centre && zoom !== undefined && !motion.isTouched()) map?.moveTo(centre, zoom, CARD_MOVE);
  }

  return (
    <View style={styles.layer}>
      <MapView
        ref={mapRef}
        testID={testIds.searchMap.mapView.mapBox}
        initialCenter={remoteConfigCoordinates}
        initialZoom={CITY_ZOOM}
        minZoom={LEAST_ZOOM}
        markers={isMapCharged ? toMarkers(hotels, props) : undefined}
        markerTextColors={TEXT_COLORS}
        userPosition={isMapCharged ? guest : undefined}
        attributionBottom={SHEET_PEEK_SNAP + 4}
        onLoad={() => {
          props.setIsMapCharged(true);
          motion.send({ type: "loaded", hasPosition: geolocation !== undefined });
        }}
        onCameraChange={(camera) => motion.send({ type: "cameraChanged", camera })}
        onTouchStart={() => motion.send({ type: "touchStarted" })}
        onTouchEnd={() => motion.send({ type: "touchEnded" })}
        onPressMarkers={selectMarker}
        onPress={() => isMapCharged && onResetViewState()}
      >
        {isMapCharged && currentPOI && <PinPOI centroid={currentPOI.centroid} type={currentPOI.type} />}
      </MapView>
      {(!isMapCharged || props.isFetching) && (
        <View style={[styles.loader, { top: props.heightHeaderSearch + 12 }]}>
          <DotLoader />
        </View>
      )}
      {/* A selected hotel's card would cover most of it. */}
      {guest && props.selected === undefined && (
        <CentreButton onPress={() => mapRef.current?.moveTo(guest, GUEST_ZOOM, GUEST_MOVE)} />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  // A layer of its own, or Android lifts the raised buttons over list and header.
  layer: { ...StyleSheet.absoluteFill, zIndex: 0 },
  loader: {
    ...shadows[100],
    position: "absolute",
    alignSelf: "center",
    padding: 4,
    borderRadius: radius.full,
    backgroundColor: colors.pureCloud,
    pointerEvents: "none",
  },
});
