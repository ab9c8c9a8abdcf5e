import { StyleSheet, View } from "react-native";

import type { TunnelBookingDTO } from "@/api/schemas/booking";
import { DSText } from "@/design-system/text/DSText";
import { useIntl } from "@/i18n/intl";
import { getPrice } from "@/i18n/money";

export function AmountDue({ booking }: { booking: TunnelBookingDTO }) {
  const { formatMessage } = useIntl();
  const { toBePaidOnline } = booking.breakdown;
  const isForFees = booking.paymentPolicy.paymentType === "at-the-hotel";
  const notice = booking.hotel.showPricesWithoutBookingFees
    ? "common.reinsurance.additionalOnlineFee"
    : "hotel.offerCard.reassurances.prepayment.fees.label";
  return (
    <View style={styles.block}>
      {isForFees && <DSText typo="body3_neutral">{formatMessage({ id: notice })}</DSText>}
      <View style={styles.row}>
        <DSText typo="body2_neutral" style={styles.label}>
          {formatMessage({ id: "tunnel.summary.notice.to.pay.now" })}
        </DSText>
        <View style={styles.amounts}>
          <DSText typo="title3">{getPrice(toBePaidOnline?.customerPrice)}</DSText>
          {toBePaidOnline?.hotelPrice && (
            <DSText typo="captionMedium">{getPrice(toBePaidOnline.hotelPrice)}</DSText>
          )}
        </View>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  block: { gap: 8 },
  row: { flexDirection: "row", alignItems: "flex-start", gap: 16 },
  label: { flex: 1 },
  amounts: { alignItems: "flex-end" },
});
