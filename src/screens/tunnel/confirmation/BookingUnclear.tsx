import { useEffect } from "react";

import { MaintenanceIllustration } from "@/components/pages/MaintenanceIllustration";
import { MessagePage } from "@/components/pages/MessagePage";
import { useIntl } from "@/i18n/intl";
import { findConfirmation, keepConfirmation } from "@/services/bookings/confirmations";

import { InsteadOfConfirmation } from "./InsteadOfConfirmation";

interface BookingUnclearProps {
  bookingUuid: string;
  isRetrying: boolean;
  onRetry?: () => void;
}

/** The order was sent off, but the server doesn't show it as paid or confirmed. */
export function BookingUnclear({ bookingUuid, isRetrying, onRetry }: BookingUnclearProps) {
  const { formatMessage } = useIntl();
  useEffect(() => {
    // Whatever the checkout believed: a page that can't be loaded later mustn't call it confirmed.
    if (findConfirmation(bookingUuid)?.seen) keepConfirmation(bookingUuid, { seen: undefined });
  }, [bookingUuid]);
  return (
    <InsteadOfConfirmation>
      <MessagePage
        isAlert
        picture={<MaintenanceIllustration />}
        title={formatMessage({ id: "tunnel.confirmation.unclear.title" })}
        text={formatMessage({ id: "tunnel.confirmation.unclear.text" })}
        buttons={[
          {
            label: formatMessage({ id: "tunnel.confirmation.unclear.check" }),
            onPress: onRetry,
            isLoading: isRetrying,
          },
        ]}
      />
    </InsteadOfConfirmation>
  );
}
