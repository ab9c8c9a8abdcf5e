import type { ReactNode } from "react";
import { StyleSheet, View } from "react-native";

import type { Position } from "@/api/schemas/values";
import { FadingScrollView } from "@/components/FadingScrollView";
import { DSLink } from "@/design-system/display/DSLink";
import { DSIcon } from "@/design-system/icons/DSIcon";
import type { IconName } from "@/design-system/icons/registry";
import { DSModalCustom } from "@/design-system/modals/DSModalCustom";
import { DSText } from "@/design-system/text/DSText";
import { distanceFormat } from "@/i18n/distance";
import { readableText } from "@/i18n/html";
import { useIntl } from "@/i18n/intl";
import { locales } from "@/platform/locales";
import type { DevicePosition } from "@/platform/position/types";
import { callPhone } from "@/services/links/callPhone";

import { SIDE_SPACE } from "../Section";

import { HotelMap } from "./HotelMap";

interface LocationDetails {
  /** Without them there is no map. */
  hotelCoordinates?: Position | null;
  guestPosition?: DevicePosition;
  hotelAddress: string;
  /** How to get there, as HTML. */
  hotelDirection?: string | null;
  /** The brand's, not the hotel's. */
  hotelPhoneNumber?: string;
  /** From the guest, in metres. */
  hotelDistance?: number;
}

interface HotelLocationModalProps extends LocationDetails {
  isVisible: boolean;
  onClose: () => void;
}

/** Where the hotel is: the map over the whole screen, with the way there below. */
export function HotelLocationModal({ isVisible, onClose, ...details }: HotelLocationModalProps) {
  return (
    <DSModalCustom
      label={useIntl().formatMessage({ id: "hotel.location.title" })}
      isVisible={isVisible}
      mode="full"
      onClose={onClose}
    >
      {details.hotelCoordinates && (
        <View style={styles.map}>
          <HotelMap hotelCoordinates={details.hotelCoordinates} guestPosition={details.guestPosition} />
        </View>
      )}
      <Details {...details} />
    </DSModalCustom>
  );
}

function Details({
  hotelAddress,
  hotelDirection,
  hotelPhoneNumber,
  hotelDistance,
}: Omit<LocationDetails, "hotelCoordinates" | "guestPosition">) {
  const direction = readableText(hotelDirection);

  return (
    <FadingScrollView contentContainerStyle={styles.rows}>
      <Row icon="home">
        <DSText typo="body2_neutral">{hotelAddress}</DSText>
        {!!hotelPhoneNumber && (
          <DSLink
            size="large"
            label={hotelPhoneNumber}
            onPress={() => void callPhone(hotelPhoneNumber)}
            style={styles.phone}
          />
        )}
      </Row>
      {!!hotelDistance && (
        <Row icon="distance">
          <DSText typo="body2_neutral">{distanceFormat(hotelDistance, locales.country())}</DSText>
        </Row>
      )}
      {!!direction && (
        <Row icon="map">
          <DSText typo="body2_neutral">{direction}</DSText>
        </Row>
      )}
    </FadingScrollView>
  );
}

function Row({ icon, children }: { icon: IconName; children: ReactNode }) {
  return (
    <View style={styles.row}>
      <DSIcon name={icon} size={24} color="shadowBlack" />
      <View style={styles.rowContent}>{children}</View>
    </View>
  );
}

const styles = StyleSheet.create({
  map: { flex: 2 },
  rows: { gap: 16, padding: SIDE_SPACE },
  row: { flexDirection: "row", gap: 12 },
  rowContent: { flex: 1, gap: 8 },
  phone: { alignSelf: "flex-start" },
});
