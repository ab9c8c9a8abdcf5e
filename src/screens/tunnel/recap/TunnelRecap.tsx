import { useState } from "react";
import { StyleSheet, View } from "react-native";
import Animated, { FadeIn } from "react-native-reanimated";

import type { TunnelBookingDTO } from "@/api/schemas/booking";
import type { ParentOfferType } from "@/api/schemas/enums";
import { InformationBanner } from "@/components/InformationBanner";
import { Touchable } from "@/design-system/buttons/Touchable";
import { DSLink } from "@/design-system/display/DSLink";
import { DSIcon } from "@/design-system/icons/DSIcon";
import { DSText } from "@/design-system/text/DSText";
import { useDisclosure } from "@/hooks";
import { useIntl } from "@/i18n/intl";
import { isDaypassBooking } from "@/services/offers/isDaypassBooking";

import { usePromisedBooking } from "../checkout/usePromisedBooking";
import { DaypassGradientBorder } from "./DaypassGradientBorder";
import { FoldedSummary } from "./FoldedSummary";
import { SpecificConditions } from "./SpecificConditions";
import { UnfoldedSummary } from "./UnfoldedSummary";

interface TunnelRecapProps {
  booking: TunnelBookingDTO;
  offerType: ParentOfferType;
}

/** What is being booked, above the steps. */
export function TunnelRecap({ booking: booked, offerType }: TunnelRecapProps) {
  const booking = usePromisedBooking(booked);
  const { formatMessage } = useIntl();
  const [isFolded, setFolded] = useState(true);
  const conditions = useDisclosure();
  const isDaypass = isDaypassBooking(booking);

  return (
    <View style={styles.recap}>
      {isFolded ? (
        <Touchable aria-expanded={false} onPress={() => setFolded(false)} pressedStyle={styles.pressed}>
          <DaypassGradientBorder isDaypass={isDaypass} testID="folded-summary-daypass-border">
            <FoldedSummary booking={booking} offerType={offerType} />
          </DaypassGradientBorder>
        </Touchable>
      ) : (
        <Animated.View entering={FadeIn.duration(300)} style={styles.recap}>
          <UnfoldedSummary booking={booking} offerType={offerType} />
          <Touchable aria-expanded hitSlop={8} onPress={() => setFolded(true)} style={styles.fold}>
            <DSText typo="body3_focus">{formatMessage({ id: "hotel.offerDetails.close.cta" })}</DSText>
            <DSIcon name="chevron-up" size={10} />
          </Touchable>
        </Animated.View>
      )}
      {isDaypass && (
        <InformationBanner
          variant="info"
          title={formatMessage({ id: "tunnel.daypass.no-room.banner.title" })}
          description={formatMessage({ id: "tunnel.daypass.no-room.banner.description" })}
        />
      )}
      <DSLink label="tunnel.recap.booking.conditions" onPress={conditions.open} style={styles.link} />
      <SpecificConditions booking={booking} isVisible={conditions.isOpen} onClose={conditions.close} />
    </View>
  );
}

const styles = StyleSheet.create({
  recap: { gap: 16 },
  pressed: { opacity: 0.9 },
  fold: { flexDirection: "row", alignItems: "center", alignSelf: "center", gap: 6, paddingVertical: 4 },
  link: { alignSelf: "center" },
});
