import { StyleSheet, View } from "react-native";

import type { TunnelBookingDTO } from "@/api/schemas/booking";
import type { ParentOfferType } from "@/api/schemas/enums";
import { MainCard } from "@/components/booking-card/MainCard";
import { Breakdown } from "@/components/price-breakdown/Breakdown";
import { isDaypassBooking } from "@/services/offers/isDaypassBooking";

import { DaypassGradientBorder } from "./DaypassGradientBorder";

interface UnfoldedSummaryProps {
  booking: TunnelBookingDTO;
  offerType: ParentOfferType;
}

/** The booking in full, and its price line by line. */
export function UnfoldedSummary({ booking, offerType }: UnfoldedSummaryProps) {
  const isDaypass = isDaypassBooking(booking);
  return (
    <View style={styles.cards}>
      <DaypassGradientBorder isDaypass={isDaypass} testID="unfolded-summary-daypass-border">
        <MainCard booking={booking} offerType={offerType} isInTunnel hideBorder={isDaypass} />
      </DaypassGradientBorder>
      <Breakdown booking={booking} displayLocation="tunnelSummary" offerType={offerType} />
    </View>
  );
}

const styles = StyleSheet.create({ cards: { gap: 12 } });
