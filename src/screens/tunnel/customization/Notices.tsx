import { StyleSheet, View } from "react-native";

import type { TunnelBookingDTO } from "@/api/schemas/booking";
import { DSIcon } from "@/design-system/icons/DSIcon";
import { DSText } from "@/design-system/text/DSText";
import { colors, radius } from "@/design-system/theme/tokens";
import { useIntl } from "@/i18n/intl";

import { getPoolClosures } from "./poolClosures";

/** Pools that guests would find closed. */
export function PoolClosures({ booking }: { booking: TunnelBookingDTO }) {
  const { formatMessage, formatDate } = useIntl();
  const format = (day: string) =>
    // A day is read as midnight UTC, so it must be written in that zone too.
    formatDate(day, { day: "numeric", month: "long", year: "numeric", timeZone: "UTC" });
  return getPoolClosures(booking.hotel.equipments, booking.checkinDate).map(
    ({ name, startDate, endDate }) => (
      <View key={`${name} ${startDate} ${endDate}`} style={[styles.box, styles.warning]}>
        <DSIcon name="circle-info" size={32} color="sunshineYellow120" />
        <DSText typo="body3_neutral" style={styles.text}>
          {endDate
            ? formatMessage(
                { id: "tunnel.customize.pool.closed" },
                { amenity: name, start_date: format(startDate), end_date: format(endDate) },
              )
            : formatMessage(
                { id: "tunnel.customize.pool.closedWithoutEnd" },
                { amenity: name, start_date: format(startDate) },
              )}
        </DSText>
      </View>
    ),
  );
}

/** Hotels of Singapore turn away who can't show it. */
export function IdentityNotice() {
  const { formatMessage } = useIntl();
  return (
    <View style={[styles.box, styles.framed]}>
      <DSIcon name="circle-alert" size={20} color="sunshineYellow" />
      <View style={styles.text}>
        <DSText typo="body3_bold">{formatMessage({ id: "common.notice-title" })}</DSText>
        <DSText typo="body4_neutral">{formatMessage({ id: "reinssurrance.required-id" })}</DSText>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  box: { flexDirection: "row", alignItems: "center", gap: 12, padding: 16, borderRadius: radius.sm },
  warning: { backgroundColor: colors.sunshineYellowLight },
  framed: { alignItems: "flex-start", borderWidth: 1, borderColor: colors.shadowBlack10 },
  text: { flex: 1, gap: 4 },
});
