import { addDays } from "date-fns";
import { useEffect, useRef, useState, type ReactNode } from "react";
import { StyleSheet, View, type StyleProp, type ViewStyle } from "react-native";

import type { ButtonVariant } from "@/design-system/buttons/buttonVariants";
import { DSButton } from "@/design-system/buttons/DSButton";
import { Gradient } from "@/design-system/display/Gradient";
import { useGuestSettings } from "@/design-system/guestSettings";
import { useSpoken } from "@/design-system/speech/useSpoken";
import { testIds } from "@/design-system/testIds";
import { DSText, type DSTextProps } from "@/design-system/text/DSText";
import { colors, radius } from "@/design-system/theme/tokens";
import { useAppWindowWidth } from "@/design-system/window/AppWindow";
import { toCapitals } from "@/i18n/capitals";
import { parseISODate, toISODate } from "@/i18n/dates";
import type { Formatter } from "@/i18n/formatter";
import { useIntl } from "@/i18n/intl";

import { useToday } from "./useToday";

const SETTLE_MS = 200;

/** In a narrower window the roomy row would break "28 sept." into two lines. */
const ROOMY_WINDOW = 390;

interface CalendarPickerProps {
  /** An ISO day. */
  currentDate?: string;
  /** In order; the next-day arrow ends at the last one. */
  availableDates?: readonly string[];
  /** "full" adds a titled band and more room. */
  variant?: "full" | "contentOnly";
  theme?: ButtonVariant;
  /** Of the title. */
  heading?: Pick<DSTextProps, "ref" | "accessible">;
  /** With a thin border, and a plain title in place of the coloured band. */
  isFramed?: boolean;
  style?: StyleProp<ViewStyle>;
  /** Quick presses on the arrows are reported once, when they end: the day to which they have led. */
  onChangeDate?: (day: string, isStep: true) => void;
  /** Take the place of the built-in steps. */
  onPrevious?: () => void;
  onNext?: () => void;
  openCalendarSlider: () => void;
  children?: ReactNode;
}

/** Whether this picker's own arrows have led to the day: any other choice is heard where it was made. */
function useSteps(day: string | undefined) {
  const [steps, setSteps] = useState<{ from: string; to?: string }>();
  if (steps && day !== (steps.to ?? steps.from)) {
    setSteps(steps.to || !day ? undefined : { ...steps, to: day });
  }
  return { isSteppedTo: !!day && steps?.to === day, noteStep: (from: string) => setSteps({ from }) };
}

/** A day between two arrows. It shows the day that it is given; a step is seen once the owner hands it back. */
export function CalendarPicker({
  currentDate,
  availableDates,
  variant,
  theme = "shadow",
  heading,
  isFramed = false,
  style,
  onChangeDate,
  onPrevious,
  onNext,
  openCalendarSlider,
  children,
}: CalendarPickerProps) {
  const intl = useIntl();
  const { language } = useGuestSettings();
  const today = useToday();
  /** Where presses have led that aren't reported yet. */
  const pendingStep = useRef<{ day: string; timer: ReturnType<typeof setTimeout> }>(undefined);
  const lastDay = availableDates?.at(-1);
  const isFull = variant === "full";
  const isTight = useAppWindowWidth() < ROOMY_WINDOW;

  useEffect(() => () => clearTimeout(pendingStep.current?.timer), []);

  /** The arrows are named after the day that they lead to. */
  const label = (days: number) =>
    currentDate
      ? formatDay(shiftDay(currentDate, days), intl, language)
      : intl.formatMessage({ id: "common.calendar.noDate" });

  const { isSteppedTo, noteStep } = useSteps(currentDate);
  // The arrow that was pressed is named after the next day by then.
  const spoken = useSpoken(isSteppedTo && label(0), "polite");

  function step(days: 1 | -1, ownStep: (() => void) | undefined): void {
    if (!currentDate) return;
    noteStep(currentDate);
    if (ownStep) return ownStep();
    const from = pendingStep.current?.day ?? currentDate;
    if (from === (days < 0 ? today : lastDay)) return;
    const day = shiftDay(from, days);
    clearTimeout(pendingStep.current?.timer);
    const timer = setTimeout(() => {
      pendingStep.current = undefined;
      if (day !== currentDate) onChangeDate?.(day, true);
    }, SETTLE_MS);
    pendingStep.current = { day, timer };
  }

  return (
    <View
      style={[
        styles.picker,
        { backgroundColor: isFull ? "#f8f8f8" : "#fff" },
        isFramed && styles.framed,
        style,
      ]}
    >
      {isFull && isFramed && (
        <DSText {...heading} typo="title5" role="heading" style={styles.plainTitle}>
          {intl.formatMessage({ id: "common.calendar.title" })}
        </DSText>
      )}
      {isFull && !isFramed && (
        <Gradient variant="generic" style={styles.band}>
          <DSText {...heading} typo="title5" role="heading" style={styles.title}>
            {toCapitals(intl.formatMessage({ id: "common.calendar.title" }), intl.locale)}
          </DSText>
        </Gradient>
      )}
      <View style={[styles.row, isFull && styles.roomyRow, isFull && isTight && styles.tightRow]}>
        <DSButton
          variant={theme}
          icon="chevron-left"
          aria-label={label(-1)}
          isDisabled={currentDate !== undefined && currentDate === today}
          onPress={() => step(-1, onPrevious)}
        />
        <View {...spoken} style={isFull ? styles.naturalWidth : styles.freeWidth}>
          <DSButton
            variant={theme}
            leftIcon="calendar"
            label={label(0)}
            horizontalPadding={isTight ? 12 : undefined}
            onPress={openCalendarSlider}
          />
        </View>
        <DSButton
          variant={theme}
          icon="chevron-right"
          aria-label={label(1)}
          testID={testIds.hotelView.nextDayButton}
          isDisabled={currentDate !== undefined && currentDate === lastDay}
          onPress={() => step(1, onNext)}
        />
      </View>
      {children && <View style={[styles.content, isFull && styles.raisedContent]}>{children}</View>}
    </View>
  );
}

const shiftDay = (day: string, days: number): string => toISODate(addDays(parseISODate(day), days));

/** As "03 may"; German and Turkish months, "03. Mai" and "03 May" too, keep their capital. */
function formatDay(day: string, intl: Formatter, language: string): string {
  const isPortuguese = language === "pt-PT";
  // An ISO day is read as midnight UTC, so it must be written in that zone too.
  const month = isPortuguese ? "long" : "short";
  const written = intl.formatDate(day, { day: "2-digit", month, timeZone: "UTC" });
  const keepsCapital = language === "de" || language === "tr";
  const text = keepsCapital ? written : written.toLowerCase();
  if (!isPortuguese) return text;
  // Portugal's short months are numbers: the long name is cut instead.
  const words = text.split(" ");
  return [...words.slice(0, -1), words.at(-1)!.slice(0, 3)].join(" ");
}

const styles = StyleSheet.create({
  picker: { borderRadius: radius.md },
  band: { borderTopLeftRadius: radius.md, borderTopRightRadius: radius.md, padding: 16 },
  title: { textAlign: "center" },
  framed: { borderWidth: 1, borderColor: colors.shadowBlack10 },
  plainTitle: { textAlign: "center", marginTop: 20, marginBottom: -6 },
  row: { flexDirection: "row", alignItems: "center", justifyContent: "center", gap: 12 },
  roomyRow: { padding: 26 },
  tightRow: { paddingHorizontal: 16, gap: 8 },
  freeWidth: { flex: 1 },
  naturalWidth: { flexShrink: 1 },
  content: { paddingHorizontal: 20, paddingBottom: 20, marginTop: 16 },
  raisedContent: { marginTop: -6 },
});
