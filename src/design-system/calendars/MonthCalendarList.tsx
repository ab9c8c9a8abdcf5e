import { memo, useState } from "react";
import { FlatList, StyleSheet, View } from "react-native";

import { LoadingOverlay } from "@/design-system/display/LoadingOverlay";
import { useGuestSettings } from "@/design-system/guestSettings";
import { DSText } from "@/design-system/text/DSText";
import { colors } from "@/design-system/theme/tokens";
import { getCalendarWeekdayNames, getLocalizedMonthNames } from "@/i18n/dates";

import { CalendarDayCell } from "./CalendarDayCell";
import { fromFirstWeekday, getMonths, getWeeks, isDayDisabled, type FirstWeekday } from "./monthGrid";
import { useToday } from "./useToday";

interface MonthCalendarListProps {
  selectedDate?: string;
  minDate: string;
  maxDate: string;
  /** Without it every day between the bounds can be chosen. */
  enabledDates?: readonly string[];
  isSearchPlaceAbtest?: boolean;
  onChangeDate: (day: string) => void;
  /** An app language code. */
  lang: string;
}

/** The months from the current one on, to scroll through. Weeks start as the guest's market starts them. */
export const MonthCalendarList = memo(function MonthCalendarList({
  selectedDate,
  minDate,
  maxDate,
  enabledDates,
  isSearchPlaceAbtest,
  onChangeDate,
  lang,
}: MonthCalendarListProps) {
  const [isLoading, setLoading] = useState(true);
  const today = useToday();
  const { firstWeekday } = useGuestSettings();
  const enabled = enabledDates && new Set(enabledDates);
  // Both kinds of Portuguese read the Brazilian names here.
  const namesLanguage = lang === "pt-PT" ? "pt-BR" : lang;
  const monthNames = getLocalizedMonthNames(namesLanguage, "wide");

  return (
    <View style={styles.calendar}>
      <View style={styles.weekdays}>
        {fromFirstWeekday(getCalendarWeekdayNames(namesLanguage), firstWeekday).map((name) => (
          <DSText key={name} typo="title6" color="shadowBlack40" style={styles.weekday}>
            {name}
          </DSText>
        ))}
      </View>
      <FlatList
        // Built anew for another language: the days' names for screen readers change too.
        key={lang}
        data={getMonths(today)}
        extraData={selectedDate}
        keyExtractor={(month) => month}
        initialNumToRender={2}
        // It may stand on a page that scrolls as well.
        nestedScrollEnabled
        showsVerticalScrollIndicator={false}
        onViewableItemsChanged={() => setLoading(false)}
        contentContainerStyle={styles.months}
        renderItem={({ item: month }) => (
          <Month
            month={month}
            name={monthNames[Number(month.slice(5, 7)) - 1]!}
            firstWeekday={firstWeekday}
            today={today}
            selectedDate={selectedDate}
            isDisabled={(day) => isDayDisabled(day, { minDate, maxDate, enabledDates: enabled })}
            onChangeDate={onChangeDate}
          />
        )}
      />
      <LoadingOverlay isLoading={isLoading} isSearchPlaceAbtest={isSearchPlaceAbtest} />
    </View>
  );
});

interface MonthProps {
  /** Its first day. */
  month: string;
  name: string;
  firstWeekday: FirstWeekday;
  today: string;
  selectedDate: string | undefined;
  isDisabled: (day: string) => boolean;
  onChangeDate: (day: string) => void;
}

function Month({ month, name, firstWeekday, today, selectedDate, isDisabled, onChangeDate }: MonthProps) {
  return (
    <View>
      <View role="heading" style={styles.header}>
        <DSText typo="title4">{name.charAt(0).toUpperCase() + name.slice(1)}</DSText>
        <DSText typo="captionLarge" color="shadowBlack80">
          {month.slice(0, 4)}
        </DSText>
      </View>
      {getWeeks(month, firstWeekday).map((week, index) => (
        <View key={index} style={styles.week}>
          {week.map((day, place) => (
            <View key={place} style={styles.place}>
              {day && (
                <CalendarDayCell
                  dateString={day}
                  day={Number(day.slice(8))}
                  onPress={onChangeDate}
                  isSelected={day === selectedDate}
                  isDisabled={isDisabled(day)}
                  isBeforeToday={day < today}
                  isToday={day === today}
                />
              )}
            </View>
          ))}
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  calendar: { flex: 1 },
  weekdays: {
    flexDirection: "row",
    paddingHorizontal: 12,
    paddingVertical: 12,
    borderBottomWidth: 1,
    borderBottomColor: colors.shadowBlack10,
  },
  weekday: { flex: 1, textAlign: "center" },
  months: { paddingHorizontal: 12, paddingBottom: 24 },
  header: { alignItems: "center", gap: 4, paddingTop: 20, paddingBottom: 12 },
  week: { flexDirection: "row", paddingVertical: 5 },
  place: { flex: 1, alignItems: "center" },
});
