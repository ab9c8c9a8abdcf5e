import { StyleSheet, View } from "react-native";

import type { TunnelBookingDTO } from "@/api/schemas/booking";
import { DSIcon } from "@/design-system/icons/DSIcon";
import { DSText } from "@/design-system/text/DSText";
import { colors, radius } from "@/design-system/theme/tokens";
import { useIntl } from "@/i18n/intl";
import type { MessageId } from "@/i18n/messages/en";

type Line = readonly MessageId[];

/** By who collects the booking fees; each line is made of one text or two. */
const CANCELLATION: Partial<Record<string, Line>> = {
  zelmor: [
    "tunnel.payment.reinsurance.list.1",
    "tunnel.payment.reinsurance.list.1.without.prepayment.message",
  ],
  none: ["tunnel.payment.reinsurance.list.1.with.prepayment.message"],
};
const PAYMENT: Line[] = [["tunnel.payment.reinsurance.list.2"], ["tunnel.payment.reinsurance.list.3"]];
const ON_REQUEST: Partial<Record<string, Line>> = { none: ["reservation.step4.reinsurance.note1"] };

type Booked = Pick<TunnelBookingDTO, "cancellationPolicy"> & {
  bookingPolicy: Pick<TunnelBookingDTO["bookingPolicy"], "bookingFeesCollection">;
};

export function Reassurances({ booking }: { booking: Booked }) {
  const { formatMessage } = useIntl();
  const { bookingFeesCollection } = booking.bookingPolicy;
  const cancellation = CANCELLATION[bookingFeesCollection];
  const isCancellable = booking.cancellationPolicy.type !== "none";
  const lines = cancellation
    ? [isCancellable && cancellation, ...PAYMENT, ON_REQUEST[bookingFeesCollection]].filter((line) => !!line)
    : [];
  return (
    <View style={styles.box}>
      <View style={styles.line}>
        <DSIcon name="circle-question" size={20} color="shadowBlack" />
        <DSText typo="body3_bold" style={styles.text}>
          {formatMessage({ id: "tunnel.payment.reinsurance.title" })}
        </DSText>
      </View>
      {lines.map((ids) => (
        <View key={ids[0]} style={styles.line}>
          <DSIcon name="check" size={16} color="smartBlue" />
          <DSText typo="body4_neutral" style={styles.text}>
            {ids.map((id) => formatMessage({ id })).join(" ")}
          </DSText>
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  box: { gap: 12, padding: 16, borderRadius: radius.sm, backgroundColor: colors.cloudBlueLight },
  line: { flexDirection: "row", gap: 8 },
  text: { flex: 1 },
});
