import type { ReactNode } from "react";
import { StyleSheet, View } from "react-native";

import type { TunnelBookingDTO } from "@/api/schemas/booking";
import { keepsBookingFees } from "@/components/price-breakdown/cancellationLine";
import { DSIcon } from "@/design-system/icons/DSIcon";
import type { IconName } from "@/design-system/icons/registry";
import { DSText } from "@/design-system/text/DSText";
import { colors, radius, shadows } from "@/design-system/theme/tokens";
import { useIntl } from "@/i18n/intl";

/** What to know for the day on which plans change. */
export function Reinsurance({ booking }: { booking: TunnelBookingDTO }) {
  const { formatMessage } = useIntl();
  const freeCancellation = keepsBookingFees(booking)
    ? "tunnel.summary.notice.free.cancellation.without.booking.fees"
    : "common.freeCancellation.full";
  return (
    <View style={styles.cards}>
      {booking.offer.reassurances?.freeCancellation && (
        <Card icon="circle-question" title={formatMessage({ id: "tunnel.confirmation.opinion" })}>
          <DSText typo="body3_focus">{formatMessage({ id: freeCancellation })}</DSText>
          <DSText typo="body3_neutral" color="shadowBlack80">
            {formatMessage({ id: "tunnel.confirmation.customer_cancel" })}
          </DSText>
        </Card>
      )}
      <Card icon="circle-info" title={formatMessage({ id: "tunnel.confirmation.change.mind" })}>
        <DSText typo="body3_neutral" color="shadowBlack80">
          {formatMessage({ id: "tunnel.confirmation.change.mind.content" })}
        </DSText>
      </Card>
    </View>
  );
}

function Card({ icon, title, children }: { icon: IconName; title: string; children: ReactNode }) {
  return (
    <View style={styles.card}>
      <View style={styles.title}>
        <DSIcon name={icon} size={18} color="purpleDawn" style={styles.icon} />
        <DSText typo="title4" role="heading">
          {title}
        </DSText>
      </View>
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  cards: { gap: 16 },
  card: {
    gap: 8,
    padding: 16,
    borderRadius: radius.sm,
    backgroundColor: colors.pureCloud,
    ...shadows[100],
  },
  title: { flexDirection: "row", alignItems: "flex-start", gap: 8 },
  // In the middle of the title's first line.
  icon: { marginTop: 2 },
});
