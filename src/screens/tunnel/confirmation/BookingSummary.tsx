import { useState } from "react";
import { StyleSheet, View } from "react-native";
import Animated, { FadeIn } from "react-native-reanimated";

import type { TunnelBookingDTO } from "@/api/schemas/booking";
import type { ParentOfferType } from "@/api/schemas/enums";
import { MainCard } from "@/components/booking-card/MainCard";
import { Breakdown } from "@/components/price-breakdown/Breakdown";
import { Touchable } from "@/design-system/buttons/Touchable";
import { DSIcon } from "@/design-system/icons/DSIcon";
import { DSText } from "@/design-system/text/DSText";
import { useIntl } from "@/i18n/intl";
import { BookingPart } from "@/screens/BookingPart";

interface BookingSummaryProps {
  booking: TunnelBookingDTO;
  offerType: ParentOfferType;
}

/** Where and when; on demand, the price line by line. */
export function BookingSummary({ booking, offerType }: BookingSummaryProps) {
  const { formatMessage } = useIntl();
  const [isOpen, setOpen] = useState(false);
  return (
    <View style={styles.summary}>
      <MainCard booking={booking} offerType={offerType} isInTunnel />
      {isOpen && (
        <Animated.View entering={FadeIn.duration(300)}>
          <BookingPart booking={booking}>
            <Breakdown booking={booking} displayLocation="tunnelConfirmation" offerType={offerType} />
          </BookingPart>
        </Animated.View>
      )}
      <Touchable aria-expanded={isOpen} hitSlop={8} onPress={() => setOpen(!isOpen)} style={styles.toggle}>
        <DSText typo="body3_focus">
          {formatMessage({ id: isOpen ? "hotel.offerDetails.close.cta" : "hotel.offerDetails.open.cta" })}
        </DSText>
        <DSIcon name={isOpen ? "chevron-up" : "chevron-down"} size={10} />
      </Touchable>
    </View>
  );
}

const styles = StyleSheet.create({
  summary: { gap: 16 },
  toggle: { flexDirection: "row", alignItems: "center", alignSelf: "center", gap: 6, paddingVertical: 4 },
});
