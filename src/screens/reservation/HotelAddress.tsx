import type { ReactNode } from "react";
import { StyleSheet, View } from "react-native";

import type { TunnelBookingDTO } from "@/api/schemas/booking";
import { MapPicture } from "@/components/MapPicture";
import { DSButton } from "@/design-system/buttons/DSButton";
import { Touchable } from "@/design-system/buttons/Touchable";
import { DSLink } from "@/design-system/display/DSLink";
import { DSIcon } from "@/design-system/icons/DSIcon";
import type { IconName } from "@/design-system/icons/registry";
import { DSText } from "@/design-system/text/DSText";
import { radius } from "@/design-system/theme/tokens";
import { useNavigationApp } from "@/hooks";
import { useIntl } from "@/i18n/intl";
import { callPhone } from "@/services/links/callPhone";
import { distanceFromCoords } from "@/services/search/mapGeometry";
import { useGeolocationStore } from "@/stores/useGeolocationStore";

interface HotelAddressProps {
  hotel: TunnelBookingDTO["hotel"];
  /** The brand's, not the hotel's. */
  phoneNumber?: string;
}

/** Where the hotel is, how to get there, and whom to call. */
export function HotelAddress({ hotel, phoneNumber }: HotelAddressProps) {
  const { formatMessage } = useIntl();
  const device = useGeolocationStore((state) => state.geolocation);
  const { address, name } = hotel;
  const place: typeof hotel.position | null = hotel.position;
  const position = place && { lat: place.lat, lon: place.lng };
  const { presentAppChoice } = useNavigationApp({ position, address, hotelName: name });
  const distance = distanceFromCoords(position, device);

  return (
    <View style={styles.block}>
      <View style={styles.map}>
        {/* Its button says the same aloud. */}
        <Touchable aria-hidden tabIndex={-1} onPress={presentAppChoice} style={StyleSheet.absoluteFill}>
          <MapPicture />
        </Touchable>
        <DSButton
          variant="shadow"
          size="small"
          leftIcon="localisation"
          label={formatMessage({ id: "common.cta.itinerary" })}
          onPress={presentAppChoice}
          style={styles.button}
        />
      </View>
      <Row icon="home">
        <Touchable role="link" onPress={presentAppChoice}>
          <DSText typo="body3_neutral">{address}</DSText>
        </Touchable>
        {!!phoneNumber && (
          <DSLink
            size="large"
            label={phoneNumber}
            onPress={() => void callPhone(phoneNumber)}
            style={styles.phone}
          />
        )}
      </Row>
      {!!distance && (
        <Row icon="solid-place">
          <DSText typo="body3_neutral">{`${distance} km`}</DSText>
        </Row>
      )}
    </View>
  );
}

function Row({ icon, children }: { icon: IconName; children: ReactNode }) {
  return (
    <View style={styles.row}>
      <DSIcon name={icon} size={20} />
      <View style={styles.rowContent}>{children}</View>
    </View>
  );
}

const styles = StyleSheet.create({
  block: { gap: 20 },
  map: { height: 200, overflow: "hidden", borderRadius: radius.md },
  button: { position: "absolute", bottom: 16, left: 24, width: "auto" },
  row: { flexDirection: "row", gap: 12 },
  rowContent: { flex: 1, gap: 12 },
  phone: { alignSelf: "flex-start" },
});
