import type { TunnelBookingDTO } from "@/api/schemas/booking";
import { BookingRow } from "@/components/booking-card/BookingRow";
import { useIntl } from "@/i18n/intl";

interface BookingRowsProps {
  booking: TunnelBookingDTO;
  onCancel: () => void;
}

/**
 * What can be done with a booking, on its card and in this order. A row that needs more than the booking is a component
 * of its own, which draws nothing where it has no place and brings its own sheet.
 */
export function BookingRows({ booking, onCancel }: BookingRowsProps) {
  const { formatMessage } = useIntl();
  return (
    <>
      {/* Change of date */}
      {booking.isCancellable && !booking.isPassed && (
        <BookingRow
          icon="trash"
          label={formatMessage({ id: "account.booking.details.cancel.booking" })}
          onPress={onCancel}
        />
      )}
      {/* Review */}
      {/* Sharing */}
      {/* Extras */}
    </>
  );
}
