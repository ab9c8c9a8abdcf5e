import { useEffect, useState } from "react";
import { StyleSheet, View } from "react-native";

import { FailurePage } from "@/components/pages/FailurePage";
import { useIntl } from "@/i18n/intl";
import { findConfirmation } from "@/services/bookings/confirmations";

import { openOrders } from "../payment/record/openOrders";
import { ConfirmationPicture } from "./ConfirmationPicture";
import { BookingNumber, ConfirmationTitle } from "./ConfirmationTitle";
import { InsteadOfConfirmation } from "./InsteadOfConfirmation";

interface BookingNotLoadedProps {
  bookingUuid: string;
  error: unknown;
  isRetrying: boolean;
  /** Absent where there is nothing to load. */
  onRetry?: () => void;
}

/** The booking stands all the same: a guest who saw nothing but an error would book, and pay, again. */
export function BookingNotLoaded({ bookingUuid, error, isRetrying, onRetry }: BookingNotLoadedProps) {
  const { formatMessage } = useIntl();
  const [booked] = useState(() => findConfirmation(bookingUuid)?.seen);
  useEffect(() => {
    if (booked) openOrders.change(bookingUuid, { isTold: true });
  }, [bookingUuid, booked]);
  return (
    <InsteadOfConfirmation>
      {booked && (
        <View style={styles.head}>
          <ConfirmationPicture isOnRequest={booked.isOnRequest} />
          <ConfirmationTitle isOnRequest={booked.isOnRequest} />
          <BookingNumber reference={booked.bookingReference} />
        </View>
      )}
      <FailurePage
        isPart={!!booked}
        title={booked && formatMessage({ id: "tunnel.confirmation.details.notLoaded" })}
        error={error}
        isRetrying={isRetrying}
        onRetry={onRetry}
      />
    </InsteadOfConfirmation>
  );
}

const styles = StyleSheet.create({
  head: { alignItems: "center", gap: 12, paddingHorizontal: 20 },
});
