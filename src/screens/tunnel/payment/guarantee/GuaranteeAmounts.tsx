import { StyleSheet, View } from "react-native";

import type { BreakdownPriceDTO, TunnelBookingDTO } from "@/api/schemas/booking";
import { getFeesDue } from "@/components/price-breakdown/paymentLines";
import { DSText } from "@/design-system/text/DSText";
import { useIntl } from "@/i18n/intl";
import type { MessageId } from "@/i18n/messages/en";
import { getPrice } from "@/i18n/money";

/** A hotel may want a card only as a guarantee. */
export function isNothingTakenNow({ breakdown, bookingPolicy }: TunnelBookingDTO): boolean {
  const isForBrand = bookingPolicy.bookingFeesCollection === "zelmor";
  const now = isForBrand ? getFeesDue(breakdown) : breakdown.toBePaidOnline;
  return now?.customerPrice?.amount === 0;
}

/** What is taken now, and what the hotel will take. */
export function GuaranteeAmounts({ booking }: { booking: TunnelBookingDTO }) {
  const { toBePaidOnline, totalWithoutBookingFees } = booking.breakdown;
  const isForBrand = booking.bookingPolicy.bookingFeesCollection === "zelmor";
  const isPaidAhead = booking.paymentPolicy.paymentType !== "at-the-hotel";
  const [now, rest] = [toBePaidOnline?.customerPrice, totalWithoutBookingFees?.customerPrice];
  // Fees that the hotel takes with the rest are no sum of their own: the guest would add up two prices.
  const isAllTakenNow = !isForBrand && (now?.amount ?? 0) >= (rest?.amount ?? 0);
  const hasRest = isPaidAhead && !isAllTakenNow && getPrice(now) !== getPrice(rest);
  return (
    <View style={styles.rows}>
      {isForBrand ? (
        <Row label="tunnel.payment.reinsurance.derbysoft.1" price={getFeesDue(booking.breakdown)} />
      ) : (
        <Row label="tunnel.summary.notice.to.pay.now" price={toBePaidOnline} />
      )}
      {hasRest && <Row label="tunnel.payment.reinsurance.derbysoft.2" price={totalWithoutBookingFees} />}
    </View>
  );
}

function Row({ label, price }: { label: MessageId; price: BreakdownPriceDTO | undefined }) {
  const { formatMessage } = useIntl();
  return (
    <View style={styles.row}>
      <DSText typo="body2_neutral" style={styles.label}>
        {formatMessage({ id: label })}
      </DSText>
      <View style={styles.amounts}>
        <DSText typo="title6">{getPrice(price?.customerPrice)}</DSText>
        {price?.hotelPrice && <DSText typo="captionMedium">{getPrice(price.hotelPrice)}</DSText>}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  rows: { gap: 12 },
  row: { flexDirection: "row", alignItems: "baseline", gap: 16 },
  label: { flex: 1 },
  amounts: { alignItems: "flex-end" },
});
