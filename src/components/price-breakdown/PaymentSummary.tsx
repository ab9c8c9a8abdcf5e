import { useState } from "react";
import { StyleSheet, View } from "react-native";

import type { PriceBreakdown, TunnelBookingDTO } from "@/api/schemas/booking";
import { PaymentProviderType } from "@/api/schemas/enums";
import { Touchable } from "@/design-system/buttons/Touchable";
import { DSIcon } from "@/design-system/icons/DSIcon";
import { DSText } from "@/design-system/text/DSText";
import { colors, radius, type ColorToken } from "@/design-system/theme/tokens";
import type { Formatter } from "@/i18n/formatter";
import { useIntl } from "@/i18n/intl";

import { BreakdownLine } from "./BreakdownLine";
import { getCancellationLine, isFreeCancellationOver, type CancellationLine } from "./cancellationLine";
import { getPaymentLines, type DisplayLocation, type PaymentLine } from "./paymentLines";
import { Price } from "./Price";

interface PaymentSummaryProps {
  booking: TunnelBookingDTO;
  breakdown: PriceBreakdown;
  displayLocation: DisplayLocation;
  areAllTaxesIncluded: boolean;
  /** The hotel's, "yyyy-MM-ddTHH:mm", where a deadline is still to be held against it. */
  clock: string | undefined;
}

/** Who takes which part of the price, and when. */
export function PaymentSummary({
  booking,
  breakdown,
  displayLocation,
  areAllTaxesIncluded,
  clock,
}: PaymentSummaryProps) {
  const intl = useIntl();
  const [isExplained, setExplained] = useState(false);
  const lines = getPaymentLines(booking, breakdown, displayLocation, areAllTaxesIncluded);
  const paymentColor = displayLocation === "tunnelSummary" ? "hotTangerine" : "smartBlue";
  const explanation = intl.formatMessage({ id: "tunnel.reassurance.paymenthandled" });
  return lines.map(({ kind, label, amount, hasHotelCurrency, hasExplanation }) => {
    const color: ColorToken = kind === "online" || kind === "cardGuarantee" ? paymentColor : "shadowBlack";
    const cancellation = getLineCancellation(kind, booking, breakdown, intl, clock);
    return (
      <BreakdownLine
        key={kind}
        typo="body3_focus"
        color={color}
        label={intl.formatMessage({ id: label })}
        value={
          <View style={styles.value}>
            {hasExplanation && (
              <Touchable
                aria-label={explanation}
                aria-expanded={isExplained}
                hitSlop={12}
                onPress={() => setExplained(!isExplained)}
                style={styles.question}
              >
                <DSIcon name="circle-question" size={16} color={color} />
              </Touchable>
            )}
            <Price amount={amount} hasHotelCurrency={hasHotelCurrency} typo="body3_focus" color={color} />
          </View>
        }
      >
        {cancellation && (
          <DSText typo="body4_neutral" color={cancellation.color}>
            {cancellation.text}
          </DSText>
        )}
        {hasExplanation && isExplained && (
          <View style={styles.bubble}>
            <DSText typo="body4_neutral" color="pureCloud">
              {explanation}
            </DSText>
          </View>
        )}
      </BreakdownLine>
    );
  });
}

/** What is paid at the hotel, or the brand's fees, says how it is cancelled. */
function getLineCancellation(
  kind: PaymentLine["kind"],
  booking: TunnelBookingDTO,
  breakdown: PriceBreakdown,
  intl: Formatter,
  clock: string | undefined,
): CancellationLine | undefined {
  if (isFreeCancellationOver(booking)) return undefined;
  if (kind === "online") {
    const isFeesOfBrand = booking.bookingPolicy?.bookingFeesCollection === "zelmor";
    return isFeesOfBrand ? getCancellationLine(booking, intl, clock) : undefined;
  }
  if (kind !== "atTheHotel" || booking.paymentPolicy?.paymentProvider !== PaymentProviderType.HOTEL) return;
  if (booking.cancellationPolicy?.type !== "free-cancellation") {
    return getCancellationLine(booking, intl, clock);
  }
  const free = intl.formatMessage({ id: "tunnel.summary.notice.free.cancellation" });
  const withoutFees = intl.formatMessage({ id: "tunnel.summary.notice.except.booking.fees" });
  const hasPrepayment = (breakdown.prepayable?.customerPrice?.amount ?? 0) > 0;
  return { text: hasPrepayment ? `${free} ${withoutFees}` : free, color: "smartBlue" };
}

const styles = StyleSheet.create({
  value: { flexDirection: "row", gap: 6, alignItems: "flex-start" },
  // In the middle of the amount's line.
  question: { marginTop: 3 },
  bubble: {
    alignSelf: "flex-start",
    marginTop: 4,
    paddingVertical: 6,
    paddingHorizontal: 10,
    borderRadius: radius.sm,
    backgroundColor: colors.shadowBlack,
  },
});
