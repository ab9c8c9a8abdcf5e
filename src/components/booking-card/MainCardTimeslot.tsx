import { StyleSheet, View } from "react-native";

import type { TunnelBookingDTO } from "@/api/schemas/booking";
import { DSText } from "@/design-system/text/DSText";
import { colors, radius } from "@/design-system/theme/tokens";
import { toCapitals } from "@/i18n/capitals";
import { useIntl } from "@/i18n/intl";
import { getStayBounds } from "@/services/bookings/stayHours";

/** From when to when: on the same day as a rule, but some stays end after midnight. Day passes may have no hours. */
export function MainCardTimeslot({ booking }: { booking: TunnelBookingDTO }) {
  const { formatDate, formatMessage } = useIntl();
  // Days, not moments: the device's time zone mustn't move them.
  const formatDay = (day: string | undefined) =>
    day && formatDate(day, { day: "2-digit", month: "long", year: "numeric", timeZone: "UTC" });
  const { start, end } = getStayBounds(booking);
  return (
    <View style={styles.row}>
      <Bound label={formatMessage({ id: "common.checkIn" })} text={formatDay(start.day)} time={start.time} />
      <View style={styles.rule} />
      <Bound
        label={formatMessage({ id: "common.checkOut" })}
        text={start.day === end.day ? formatMessage({ id: "common.sameDay" }) : formatDay(end.day)}
        time={end.time}
      />
    </View>
  );
}

interface BoundProps {
  label: string;
  text: string | undefined;
  time: string | undefined;
}

function Bound({ label, text, time }: BoundProps) {
  const { locale } = useIntl();
  return (
    <View style={styles.bound}>
      <DSText typo="body4_focus" color="shadowBlack60">
        {toCapitals(label, locale)}
      </DSText>
      {!!text && (
        <DSText typo="body3_focus" style={styles.day}>
          {text}
        </DSText>
      )}
      {!!time && (
        <View style={styles.pill}>
          <DSText typo="body4_bold" color="pureCloud">
            {time}
          </DSText>
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: "row" },
  rule: { width: 1, marginHorizontal: 20, backgroundColor: colors.shadowBlack10 },
  bound: { flex: 1, gap: 4, alignItems: "flex-start" },
  // Both times stand at one height, also when only one of the days takes two lines.
  day: { flexGrow: 1 },
  pill: {
    marginTop: 4,
    paddingVertical: 4,
    paddingHorizontal: 12,
    borderRadius: radius.full,
    backgroundColor: colors.shadowBlack,
  },
});
