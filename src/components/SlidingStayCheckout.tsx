import { StyleSheet, View } from "react-native";

import { DSIcon } from "@/design-system/icons/DSIcon";
import { SpokenText } from "@/design-system/speech/SpokenText";
import { useSpokenChange } from "@/design-system/speech/useSpokenChange";
import { DSText } from "@/design-system/text/DSText";
import { colors, radius } from "@/design-system/theme/tokens";
import { toCapitals } from "@/i18n/capitals";
import type { TimeSlotHours } from "@/i18n/dates";
import type { Formatter } from "@/i18n/formatter";
import { useIntl } from "@/i18n/intl";
import { formatTime } from "@/i18n/times";
import { formatStayDuration, getSlidingStay, minutesToTime } from "@/services/search/stayDurations";

interface SlidingStayCheckoutProps {
  timeslot: TimeSlotHours;
  /** Minutes. */
  duration: number;
  /** "HH:mm"; nothing while none is chosen. */
  arrivalTime?: string | null;
  /** A missing arrival time holds the booking up. */
  showError: boolean;
}

const clock = (minutes: number) => formatTime(minutesToTime(minutes));

/** When a sliding stay ends, which depends on its beginning. */
export function SlidingStayCheckout({
  timeslot,
  duration,
  arrivalTime,
  showError,
}: SlidingStayCheckoutProps) {
  const intl = useIntl();
  const { formatMessage, locale } = intl;
  const stay = arrivalTime ? describeStay(timeslot, duration, arrivalTime, intl) : undefined;
  const spoken = useSpokenChange(stay ? `${stay.title}\n${stay.details}` : "");
  if (!stay) {
    const color = showError ? "hotTangerine" : "shadowBlack60";
    const Hint = showError ? SpokenText : DSText;
    return (
      <View style={styles.hint}>
        <DSIcon name={showError ? "circle-alert" : "clock"} size={14} color={color} />
        <Hint typo="captionMedium" color={color} style={styles.texts}>
          {formatMessage({
            id: showError
              ? "tunnel.sliding-offer.arrival-time.required"
              : "tunnel.sliding-offer.checkout.before-pick",
          })}
        </Hint>
      </View>
    );
  }

  const { isCapped, title, details } = stay;
  return (
    <View {...spoken} style={[styles.card, isCapped && styles.capped]}>
      <View style={[styles.bubble, isCapped && styles.cappedBubble]}>
        <DSIcon name={isCapped ? "circle-alert" : "clock"} size={isCapped ? 22 : 18} />
      </View>
      <View style={styles.texts}>
        {isCapped && (
          <DSText typo="captionSmall_focus" style={styles.label}>
            {toCapitals(formatMessage({ id: "tunnel.sliding-offer.checkout.capped.label" }), locale)}
          </DSText>
        )}
        <DSText typo="title4">{title}</DSText>
        <DSText typo="body4_neutral" color="shadowBlack80">
          {details}
        </DSText>
      </View>
    </View>
  );
}

/** The end of the hotel's hours may cut the stay short. */
function describeStay(
  timeslot: TimeSlotHours,
  duration: number,
  arrivalTime: string,
  { formatMessage }: Formatter,
) {
  const { arrival, checkout, slotEnd, stayDuration } = getSlidingStay(timeslot, arrivalTime, duration);
  const isCapped = stayDuration < duration;
  const whole = formatStayDuration(duration);
  const stay = formatStayDuration(stayDuration);
  return {
    isCapped,
    title: isCapped
      ? formatMessage(
          { id: "tunnel.sliding-offer.checkout.capped.title" },
          { time: clock(checkout), duration: stay },
        )
      : formatMessage({ id: "tunnel.sliding-offer.checkout.title" }, { time: clock(checkout) }),
    details: isCapped
      ? formatMessage(
          { id: "tunnel.sliding-offer.checkout.capped.body" },
          { arrival: clock(arrival), stayDuration: stay, duration: whole, end: clock(slotEnd) },
        )
      : formatMessage(
          { id: "tunnel.sliding-offer.checkout.details" },
          { duration: whole, start: clock(arrival), end: clock(checkout) },
        ),
  };
}

const styles = StyleSheet.create({
  hint: { flexDirection: "row", alignItems: "center", gap: 6 },
  texts: { flex: 1, gap: 2 },
  card: {
    flexDirection: "row",
    alignItems: "center",
    gap: 12,
    padding: 12,
    borderWidth: 1,
    borderColor: colors.shadowBlack10,
    borderRadius: radius.sm,
    backgroundColor: colors.shadowBlack3,
  },
  capped: { borderWidth: 2, borderColor: colors.sunshineYellow, backgroundColor: colors.sunshineYellowLight },
  bubble: {
    width: 36,
    height: 36,
    alignItems: "center",
    justifyContent: "center",
    borderRadius: 18,
    backgroundColor: colors.pureCloud,
  },
  cappedBubble: { width: 44, height: 44, borderRadius: 22, backgroundColor: colors.sunshineYellow },
  label: { letterSpacing: 1 },
});
