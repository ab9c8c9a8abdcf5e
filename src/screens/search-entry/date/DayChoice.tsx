import { addDays, addYears } from "date-fns";
import { StyleSheet, View } from "react-native";

import { DSButton } from "@/design-system/buttons/DSButton";
import { MonthCalendarList } from "@/design-system/calendars/MonthCalendarList";
import { testIds } from "@/design-system/testIds";
import { useLanguage } from "@/hooks";
import { parseISODate, toISODate } from "@/i18n/dates";
import { useIntl } from "@/i18n/intl";

interface DayChoiceProps {
  /** The device's date. */
  today: string;
  selectedDate?: string;
  onChangeDate: (day: string) => void;
  /** As part of the step by step search. */
  isCompact?: boolean;
}

/** Today, tomorrow, or any day of the calendar. */
export function DayChoice({ today, selectedDate, onChangeDate, isCompact = false }: DayChoiceProps) {
  const { formatMessage } = useIntl();
  const { lang } = useLanguage();
  const tomorrow = toISODate(addDays(parseISODate(today), 1));
  return (
    <View style={styles.choice}>
      <View style={[styles.buttons, isCompact && styles.compactButtons]}>
        <View style={styles.half}>
          <DSButton
            size={isCompact ? "small" : "default"}
            horizontalPadding={8}
            label={formatMessage({ id: "common.calendar.today" })}
            variant={selectedDate === today ? "secondary" : "outlined"}
            aria-selected={selectedDate === today}
            onPress={() => onChangeDate(today)}
          />
        </View>
        <View style={styles.half}>
          <DSButton
            testID={testIds.searchMap.searchDate.tomorrowBtn}
            size={isCompact ? "small" : "default"}
            horizontalPadding={8}
            label={formatMessage({ id: "common.calendar.tomorrow" })}
            variant={selectedDate === tomorrow ? "secondary" : "outlined"}
            aria-selected={selectedDate === tomorrow}
            onPress={() => onChangeDate(tomorrow)}
          />
        </View>
      </View>
      <MonthCalendarList
        selectedDate={selectedDate}
        minDate={today}
        maxDate={toISODate(addYears(parseISODate(today), 2))}
        lang={lang}
        isSearchPlaceAbtest={isCompact}
        onChangeDate={onChangeDate}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  choice: { flex: 1 },
  buttons: { flexDirection: "row", gap: 12, paddingHorizontal: 20, paddingBottom: 16 },
  compactButtons: { paddingBottom: 8 },
  half: { flex: 1 },
});
