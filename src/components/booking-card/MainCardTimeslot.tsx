import { StyleSheet, View } from "react-native";

import type { TunnelBookingDTO } from "@/api/schemas/booking";
import type { TimeOfDay } from "@/api/schemas/values";
import { DSText } from "@/design-system/text/DSText";
import { colors, radius } from "@/design-system/theme/tokens";
import { useIntl } from "@/i18n/intl";
import { formatHour, getStayHours } from "@/services/bookings/stayHours";

/** Whatever the clocks do where the guest is: days are counted in UTC here. */
const DAY_MS = 24 * 60 * 60_000;

/** From when to when: on the same day as a rule, but some stays end after midnight. Day passes may have no hours. */
export function MainCardTimeslot({ booking }: { booking: TunnelBookingDTO }) {
  const intl = useIntl();
  const firstDay = Date.parse(booking.checkinDate?.slice(0, 10));
  // Days, not moments: the device's time zone mustn't move them.
  const formatDay = (daysLater: number) =>
    Number.isNaN(firstDay)
      ? ""
      : intl.formatDate(new Date(firstDay + daysLater * DAY_MS), {
          day: "2-digit",
          month: "long",
          year: "numeric",
          timeZone: "UTC",
        });
  const stay = getStayHours(booking);
  const [arrivalDay, lastDay] = [stay?.start, stay?.end].map((time) => Math.floor((time?.hour ?? 0) / 24));
  return (
    <View style={styles.row}>
      <End
        label={intl.formatMessage({ id: "common.checkIn" })}
        text={formatDay(arrivalDay!)}
        time={stay?.start}
      />
      <View style={styles.rule} />
      <End
        label={intl.formatMessage({ id: "common.checkOut" })}
        text={lastDay === arrivalDay ? intl.formatMessage({ id: "common.sameDay" }) : formatDay(lastDay!)}
        time={stay?.end}
      />
    </View>
  );
}

interface EndProps {
  label: string;
  text: string;
  time: TimeOfDay | undefined;
}

function End({ label, text, time }: EndProps) {
  const { locale } = useIntl();
  return (
    <View style={styles.end}>
      <DSText typo="body4_focus" color="shadowBlack60">
        {label.toLocaleUpperCase(locale)}
      </DSText>
      {!!text && <DSText typo="body3_focus">{text}</DSText>}
      {time && (
        <View style={styles.pill}>
          <DSText typo="body4_bold" color="pureCloud">
            {formatHour(time)}
          </DSText>
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: "row" },
  rule: { width: 1, marginHorizontal: 20, backgroundColor: colors.shadowBlack10 },
  end: { flex: 1, gap: 4, alignItems: "flex-start" },
  pill: {
    marginTop: 4,
    paddingVertical: 4,
    paddingHorizontal: 12,
    borderRadius: radius.full,
    backgroundColor: colors.shadowBlack,
  },
});
