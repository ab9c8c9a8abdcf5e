import { useNavigation } from "expo-router";
import { useState } from "react";
import { StyleSheet, View } from "react-native";

import {
  logTunnelConfirmationAddToCalendar,
  logTunnelConfirmationSendSms,
} from "@/analytics/events/catalogue";
import { sendBookingConfirmationSMS } from "@/api/bookings/sendBookingConfirmationSMS";
import type { TunnelBookingDTO } from "@/api/schemas/booking";
import { AddToCalendarButton } from "@/components/AddToCalendarButton";
import { ShareExperienceBanner } from "@/components/booking-sharing/ShareExperienceBanner";
import { DSButton } from "@/design-system/buttons/DSButton";
import { DSIcon } from "@/design-system/icons/DSIcon";
import { useSpoken } from "@/design-system/speech/useSpoken";
import { DSText } from "@/design-system/text/DSText";
import { captureSentryError } from "@/errors/captureSentryError";
import { useOneAtATime } from "@/hooks";
import { useIntl } from "@/i18n/intl";
import { tellGeneralFailure } from "@/services/tellGeneralFailure";

import { CancelButton } from "./CancelButton";

/** What a guest may do with a new booking. */
export function ConfirmationActions({ booking }: { booking: TunnelBookingDTO }) {
  return (
    <View style={styles.actions}>
      <SmsButton bookingUuid={booking.bookingUuid} />
      <AddToCalendarButton booking={booking} onAsked={logTunnelConfirmationAddToCalendar} />
      {booking.isCancellable && <CancelButton booking={booking} />}
      <ShareExperienceBanner booking={booking} />
    </View>
  );
}

function SmsButton({ bookingUuid }: { bookingUuid: string }) {
  const { formatMessage } = useIntl();
  const navigation = useNavigation();
  const [wasSent, setSent] = useState(false);
  const { isBusy, run } = useOneAtATime();
  const sentText = formatMessage({ id: "tunnel.confirmation.confirm.sms.sent" });
  const spoken = useSpoken(wasSent && sentText, "polite");

  async function send() {
    logTunnelConfirmationSendSms();
    try {
      await sendBookingConfirmationSMS({ bookingUuid });
      setSent(true);
    } catch (error) {
      captureSentryError(error, "Error while sending booking confirmation SMS");
      if (navigation.isFocused()) tellGeneralFailure(error);
    }
  }

  return (
    <>
      {wasSent && (
        <View {...spoken} style={styles.notice}>
          <DSIcon name="circle-check" size={18} color="smartBlue" style={styles.tick} />
          <DSText typo="body3_focus">{sentText}</DSText>
        </View>
      )}
      <DSButton
        leftIcon="mail"
        label={formatMessage({ id: "tunnel.confirmation.sms.label" })}
        isDisabled={isBusy || wasSent}
        isLoading={isBusy}
        onPress={() => void run(send)}
      />
    </>
  );
}

const styles = StyleSheet.create({
  actions: { gap: 16 },
  notice: { flexDirection: "row", alignItems: "flex-start", justifyContent: "center", gap: 8 },
  // In the middle of the text's first line.
  tick: { marginTop: 2 },
});
