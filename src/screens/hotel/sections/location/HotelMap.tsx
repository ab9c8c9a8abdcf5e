import { useState } from "react";
import { StyleSheet, View } from "react-native";

import type { Position } from "@/api/schemas/values";
import { MapDrop } from "@/components/MapDrop";
import { LoadingOverlay } from "@/design-system/display/LoadingOverlay";
import { colors } from "@/design-system/theme/tokens";
import { MapPin, MapView } from "@/platform/map";
import type { DevicePosition } from "@/platform/position/types";

const ZOOM = 14;
const ignore = () => {};

interface HotelMapProps {
  hotelCoordinates: Position;
  guestPosition?: DevicePosition;
}

/** Where the hotel is, and the guest. Hidden until it has drawn. */
export function HotelMap({ hotelCoordinates: { lon, lat }, guestPosition }: HotelMapProps) {
  const [isLoading, setLoading] = useState(true);
  return (
    <View style={styles.map}>
      <MapView
        testID="hotel-map"
        initialCenter={[lon, lat]}
        initialZoom={ZOOM}
        minZoom={3}
        markerTextColors={{ plain: colors.shadowBlack, selected: colors.pureCloud }}
        userPosition={guestPosition && [guestPosition.longitude, guestPosition.latitude]}
        onLoad={() => setLoading(false)}
        onCameraChange={ignore}
        onTouchStart={ignore}
        onTouchEnd={ignore}
        onPressMarkers={ignore}
        onPress={ignore}
      >
        <MapPin coordinate={[lon, lat]}>
          <MapDrop icon="hotel" />
        </MapPin>
      </MapView>
      <LoadingOverlay isLoading={isLoading} />
    </View>
  );
}

const styles = StyleSheet.create({ map: { flex: 1 } });
