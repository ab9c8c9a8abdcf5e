import { useRef, useState } from "react";
import { StyleSheet, View } from "react-native";

import { DSButton } from "@/design-system/buttons/DSButton";
import { colors } from "@/design-system/theme/tokens";
import { MapView } from "@/platform/map";
import type { MapHandle, MarkerCollection } from "@/platform/map/types";
import { PinPOI } from "@/screens/search/map/PinPOI";

export const title = "Map";

/** Sixty hotels around the middle of Paris, denser towards it. */
const hotels = Array.from({ length: 60 }, (_, index) => {
  const angle = index * 2.4;
  const distance = Math.sqrt(index / 60);
  return {
    id: index + 1,
    lon: 2.336 + Math.cos(angle) * distance * 0.055,
    lat: 48.864 + Math.sin(angle) * distance * 0.034,
    price: 49 + ((index * 37) % 160),
  };
});

const pins = (["address", "trainstation", "airport", "subway"] as const).map((type, index) => ({
  type,
  at: [2.3 + index * 0.022, 48.892] as [number, number],
}));

function toMarkers(selected: number | undefined): MarkerCollection {
  return {
    type: "FeatureCollection",
    features: hotels.map(({ id, lon, lat, price }, index) => ({
      type: "Feature",
      id,
      geometry: { type: "Point", coordinates: [lon, lat] },
      properties: {
        markerId: id,
        markerType: id === 5 ? "highlight" : id % 7 === 0 ? "lumivale" : "default",
        selected: id === selected,
        formattedMinPrice: id === 9 ? "" : `€${price}`,
        index,
        lon,
        lat,
      },
    })),
  };
}

export default function MapPage() {
  const mapRef = useRef<MapHandle>(null);
  const [selected, setSelected] = useState<number | undefined>(12);
  return (
    <>
      <View style={styles.map}>
        <MapView
          ref={mapRef}
          testID="map"
          initialCenter={[2.336, 48.864]}
          initialZoom={11.9}
          minZoom={3}
          markers={toMarkers(selected)}
          markerTextColors={{ plain: colors.shadowBlack, selected: colors.pureCloud }}
          userPosition={[2.3499, 48.853]}
          onLoad={() => {}}
          onCameraChange={() => {}}
          onTouchStart={() => {}}
          onTouchEnd={() => {}}
          onPressMarkers={([marker]) => setSelected(marker?.markerId)}
          onPress={() => setSelected(undefined)}
        >
          {pins.map(({ type, at }) => (
            <PinPOI key={type} type={type} centroid={at} />
          ))}
        </MapView>
      </View>
      <View style={styles.row}>
        {[3.2, 5, 8, 10, 14].map((zoom) => (
          <DSButton
            key={zoom}
            label={String(zoom)}
            size="small"
            style={styles.button}
            onPress={() => mapRef.current?.moveTo([2.336, 48.864], zoom, 0)}
          />
        ))}
      </View>
    </>
  );
}

const styles = StyleSheet.create({
  map: { height: 560, marginHorizontal: -20 },
  row: { flexDirection: "row", gap: 8 },
  button: { width: 60 },
});
