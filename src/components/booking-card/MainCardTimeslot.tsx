import { StyleSheet, View } from "react-native";

import { DSText } from "@/design-system/text/DSText";
import { colors, radius } from "@/design-system/theme/tokens";
import type { TimeSlotHours } from "@/i18n/dates";
import { useIntl } from "@/i18n/intl";
import { formatTime } from "@/i18n/times";

/** Whatever the clocks do where the guest is: days are counted in UTC here. */
const DAY_MS = 24 * 60 * 60_000;

interface MainCardTimeslotProps {
  /** "yyyy-MM-dd" */
  checkinDate: string;
  /** Day passes may have none. */
  timeslot: TimeSlotHours | null | undefined;
}

/** From when to when: on the same day as a rule, but some stays end after midnight. */
export function MainCardTimeslot({ checkinDate, timeslot }: MainCardTimeslotProps) {
  const intl = useIntl();
  // Days, not moments: the device's time zone mustn't move them.
  const formatDay = (date: Date) =>
    intl.formatDate(date, { day: "2-digit", month: "long", year: "numeric", timeZone: "UTC" });
  const day = new Date(checkinDate);
  const endsNextDay = !!timeslot && minutesOf(timeslot.end) <= minutesOf(timeslot.start);
  return (
    <View style={styles.row}>
      <End
        label={intl.formatMessage({ id: "common.checkIn" })}
        text={formatDay(day)}
        time={timeslot?.start}
      />
      <View style={styles.rule} />
      <End
        label={intl.formatMessage({ id: "common.checkOut" })}
        text={
          endsNextDay
            ? formatDay(new Date(day.getTime() + DAY_MS))
            : intl.formatMessage({ id: "common.sameDay" })
        }
        time={timeslot?.end}
      />
    </View>
  );
}

const minutesOf = ({ hour, minute }: TimeSlotHours["start"]) => hour * 60 + minute;

interface EndProps {
  label: string;
  text: string;
  time: TimeSlotHours["start"] | undefined;
}

function End({ label, text, time }: EndProps) {
  const { locale } = useIntl();
  return (
    <View style={styles.end}>
      <DSText typo="body4_focus" color="shadowBlack60">
        {label.toLocaleUpperCase(locale)}
      </DSText>
      <DSText typo="body3_focus">{text}</DSText>
      {time && (
        <View style={styles.pill}>
          <DSText typo="body4_bold" color="pureCloud">
            {formatTime(`${time.hour}:${time.minute}`)}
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
