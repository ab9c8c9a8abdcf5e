import { LinearGradient } from "expo-linear-gradient";
import { useState, type ReactNode } from "react";
import {
  ScrollView,
  StyleSheet,
  View,
  type NativeScrollEvent,
  type NativeSyntheticEvent,
} from "react-native";

import type { Position } from "@/api/schemas/values";
import { DSLink } from "@/design-system/display/DSLink";
import { DSIcon } from "@/design-system/icons/DSIcon";
import type { IconName } from "@/design-system/icons/registry";
import { DSModalCustom } from "@/design-system/modals/DSModalCustom";
import { DSText } from "@/design-system/text/DSText";
import { useScrollableContent } from "@/hooks";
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
  const { isScrollable, onScrollViewLayout, onScrollViewContentSizeChange } = useScrollableContent();
  const [isAtEnd, setAtEnd] = useState(false);
  const direction = readableText(hotelDirection);

  function follow({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) {
    const { layoutMeasurement, contentOffset, contentSize } = nativeEvent;
    // Devices round the three differently.
    setAtEnd(layoutMeasurement.height + contentOffset.y >= contentSize.height - 1);
  }

  return (
    <View style={styles.details}>
      <ScrollView
        onLayout={onScrollViewLayout}
        onContentSizeChange={onScrollViewContentSizeChange}
        onScroll={follow}
        scrollEventThrottle={16}
        contentContainerStyle={styles.rows}
      >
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
      </ScrollView>
      {isScrollable && !isAtEnd && <LinearGradient colors={["#FFFFFF00", "#FFFFFF"]} style={styles.fade} />}
    </View>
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
  details: { flex: 1 },
  rows: { gap: 16, padding: SIDE_SPACE },
  row: { flexDirection: "row", gap: 12 },
  rowContent: { flex: 1, gap: 8 },
  phone: { alignSelf: "flex-start" },
  fade: { position: "absolute", bottom: 0, left: 0, right: 0, height: 50, pointerEvents: "none" },
});
