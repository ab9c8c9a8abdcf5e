import type { Ref } from "react";
import { StyleSheet, View } from "react-native";

import { logTunnelSpecialRequestArrivalTime } from "@/analytics/events/catalogue";
import type { TunnelBookingDTO } from "@/api/schemas/booking";
import { SlidingStayCheckout } from "@/components/SlidingStayCheckout";
import { Dropdown } from "@/design-system/dropdown/Dropdown";
import type { Choice } from "@/design-system/pickers/choices";
import { ArrivalTimeTrigger, type TriggerProps } from "@/design-system/pickers/triggers";
import { SpokenText } from "@/design-system/speech/SpokenText";
import { testIds } from "@/design-system/testIds";
import { DSText } from "@/design-system/text/DSText";
import type { ArrivalTimeChoice, TimeSlotHours } from "@/i18n/dates";
import type { Formatter } from "@/i18n/formatter";
import { useIntl } from "@/i18n/intl";
import { formatTime } from "@/i18n/times";
import { isDaypassBooking } from "@/services/offers/isDaypassBooking";
import { formatStayDuration, getSlidingDuration } from "@/services/search/stayDurations";

interface ArrivalTimeProps {
  booking: TunnelBookingDTO;
  /** Those that are left. */
  hours: readonly ArrivalTimeChoice[];
  selectedTime: string | undefined;
  setSelectedTime: (time: string | undefined) => void;
  showError: boolean;
  ref?: Ref<View>;
}

const twoDigits = (value: number) => String(value).padStart(2, "0");
const toClock = ({ hour, minute }: TimeSlotHours["start"]) => `${twoDigits(hour)}:${twoDigits(minute)}`;

/** A day pass comes without a room that could be available. */
function formatHours(
  formatMessage: Formatter["formatMessage"],
  booking: TunnelBookingDTO,
  timeslot: TimeSlotHours,
): string {
  const [checkinTime, checkoutTime] = [toClock(timeslot.start), toClock(timeslot.end)];
  if (!isDaypassBooking(booking)) {
    return formatMessage(
      { id: "account.booking.details.arrival.time.sub_title" },
      { checkinTime, checkoutTime },
    );
  }
  const label = formatMessage({ id: "daypass-hotel.rateplan-detail-access-included-label" });
  return `${label} ${checkinTime} - ${checkoutTime}`;
}

/** When the guest will arrive. A sliding stay ends by it. */
export function ArrivalTime({
  booking,
  hours,
  selectedTime,
  setSelectedTime,
  showError,
  ref,
}: ArrivalTimeProps) {
  const intl = useIntl();
  const { formatMessage } = intl;
  const { timeslot } = booking.offer;
  // Without its hours there is nothing to choose from.
  if (!timeslot) return null;
  const duration = getSlidingDuration(booking.offer);
  const isSliding = duration !== null;
  const isRequired = isSliding || booking.isArrivalTimeRequired;
  // An hour that has ended since it was chosen counts no more, and the guest sees that it is gone.
  const isChosen = hours.some(({ value }) => value === selectedTime);
  const isNothingKnown = !isRequired && !selectedTime;

  const choices: Choice<string | undefined>[] = isSliding
    ? hours.map(({ value }) => ({ value, label: formatTime(value) }))
    : [...hours];
  if (!isRequired) {
    const label = formatMessage({ id: "common.form.option.arrival.time.unknown" });
    choices.unshift({ label, value: undefined, key: "-" });
  }

  const trigger = ({ label }: TriggerProps) => (
    <ArrivalTimeTrigger
      label={label || (isNothingKnown ? "" : "--")}
      isMandatory={isRequired}
      hasError={showError}
    />
  );

  const Hint = showError ? SpokenText : DSText;
  return (
    <View ref={ref} collapsable={false} style={styles.section}>
      <DSText typo="title3" role="heading">
        {formatMessage({ id: "account.booking.details.arrival.time.title" })}
      </DSText>
      <DSText typo="body3_neutral" color="shadowBlack80">
        {isSliding
          ? intl.formatRich(
              { id: "tunnel.sliding-offer.arrival.intro" },
              {
                duration: formatStayDuration(duration),
                start: formatTime(toClock(timeslot.start)),
                end: formatTime(toClock(timeslot.end)),
                b: (content) => <DSText typo="body3_bold">{content}</DSText>,
              },
            )
          : formatHours(formatMessage, booking, timeslot)}
      </DSText>
      <Dropdown
        isCaptionShown
        caption={formatMessage({ id: "account.booking.details.arrival.time.title" })}
        testID={testIds.paymentTunnel.personnalisation.timeArrivalDropdown}
        selected={selectedTime}
        choices={choices}
        trigger={trigger}
        getTriggerLabel={({ value, label }) => (isSliding ? label : (value ?? ""))}
        onSelect={(time) => {
          logTunnelSpecialRequestArrivalTime();
          setSelectedTime(time);
        }}
      />
      {isSliding ? (
        <SlidingStayCheckout
          timeslot={timeslot}
          duration={duration}
          arrivalTime={isChosen ? selectedTime : undefined}
          showError={showError}
        />
      ) : (
        (isRequired || showError) && (
          <Hint typo="captionMedium" color={showError ? "hotTangerine" : "shadowBlack80"}>
            {formatMessage({
              id: isRequired
                ? "tunnel.special_requeste.time_of_arrival.mandatory"
                : "tunnel.sliding-offer.arrival-time.required",
            })}
          </Hint>
        )
      )}
    </View>
  );
}

const styles = StyleSheet.create({ section: { gap: 12 } });
