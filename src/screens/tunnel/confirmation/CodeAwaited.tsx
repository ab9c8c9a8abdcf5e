import { useNavigation } from "expo-router";
import { useEffect } from "react";
import { StyleSheet, View } from "react-native";

import type { TunnelBookingDTO } from "@/api/schemas/booking";
import type { ParentOfferType } from "@/api/schemas/enums";
import { SpokenText } from "@/design-system/speech/SpokenText";
import { useIntl } from "@/i18n/intl";
import { keepConfirmation } from "@/services/bookings/confirmations";

import { SmsCode } from "../sms/SmsCode";
import { InsteadOfConfirmation } from "./InsteadOfConfirmation";

interface CodeAwaitedProps {
  booking: TunnelBookingDTO;
  offerType: ParentOfferType;
  reload: () => Promise<unknown>;
}

/**
 * The order is paid, and its code is the last step. It stands here and not in the checkout, since guests also come back to it
 * after a restart, or from a new checkout of the same stay.
 */
export function CodeAwaited({ booking, offerType, reload }: CodeAwaitedProps) {
  const { formatMessage } = useIntl();
  const navigation = useNavigation();
  const { bookingUuid } = booking;
  useEffect(() => {
    // A page that can't be loaded later mustn't call it confirmed.
    keepConfirmation(bookingUuid, { seen: undefined });
  }, [bookingUuid]);
  return (
    <InsteadOfConfirmation>
      <View style={styles.content}>
        <SpokenText typo="title4" role="heading" style={styles.title}>
          {formatMessage({ id: "tunnel.sms.awaited.title" })}
        </SpokenText>
        <SmsCode
          booking={booking}
          offerType={offerType}
          isOpen={() => navigation.isFocused()}
          onConfirmed={reload}
        />
      </View>
    </InsteadOfConfirmation>
  );
}

const styles = StyleSheet.create({
  content: { gap: 16, padding: 20 },
  title: { textAlign: "center" },
});
