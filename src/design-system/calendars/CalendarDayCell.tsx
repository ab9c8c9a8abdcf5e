import { memo } from "react";
import { StyleSheet } from "react-native";

import { Touchable } from "@/design-system/buttons/Touchable";
import { testIds } from "@/design-system/testIds";
import { DSText } from "@/design-system/text/DSText";
import { colors, fonts } from "@/design-system/theme/tokens";
import { formatLocalized, parseISODate } from "@/i18n/dates";

interface CalendarDayCellProps {
  dateString: string;
  /** Of the month. */
  day: number;
  onPress: (dateString: string) => void;
  isSelected: boolean;
  isDisabled: boolean;
  isBeforeToday: boolean;
  isToday: boolean;
}

/** A calendar has some two hundred of these; only those that changed are drawn again. */
export const CalendarDayCell = memo(function CalendarDayCell({
  dateString,
  day,
  onPress,
  isSelected,
  isDisabled,
  isBeforeToday,
  isToday,
}: CalendarDayCellProps) {
  const isPressable = !isDisabled && !isBeforeToday;
  return (
    <Touchable
      aria-label={formatLocalized(parseISODate(dateString), "PPPP")}
      aria-selected={isSelected}
      disabled={!isPressable}
      hitSlop={4}
      testID={`${testIds.searchMap.searchDate.calendar.day}_${dateString}`}
      onPress={() => onPress(dateString)}
      style={[styles.disc, isSelected && styles.selectedDisc]}
      pressedStyle={!isSelected && styles.pressed}
    >
      <DSText
        maxFontSizeMultiplier={1.6}
        style={[
          styles.number,
          isDisabled && !isBeforeToday && styles.unavailable,
          isPressable && styles.pressable,
          isSelected && styles.selected,
          isToday && !isSelected && styles.today,
        ]}
      >
        {day}
      </DSText>
    </Touchable>
  );
});

const styles = StyleSheet.create({
  disc: { width: 35, height: 35, borderRadius: 9999, alignItems: "center", justifyContent: "center" },
  pressed: { backgroundColor: colors.shadowBlack10 },
  selectedDisc: { backgroundColor: colors.shadowBlack },
  number: {
    fontFamily: fonts.body2_neutral.fontFamily,
    fontSize: 16,
    // Fits into the disc in the largest letters too: iPhones don't draw a line that is higher than its box.
    lineHeight: 21,
    fontWeight: "500",
    includeFontPadding: false,
    color: colors.shadowBlack40,
  },
  unavailable: { textDecorationLine: "line-through" },
  pressable: { color: colors.shadowBlack },
  selected: { color: colors.pureCloud, fontWeight: "900" },
  today: { color: colors.orangeJuice, fontWeight: "900" },
});
