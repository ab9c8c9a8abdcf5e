import type { TunnelBookingDTO } from "@/api/schemas/booking";
import type { ParentOfferType } from "@/api/schemas/enums";
import { BookingRow } from "@/components/booking-card/BookingRow";
import { useIntl } from "@/i18n/intl";
import { openReview } from "@/services/navigation/openReview";

import { ChangeDateRow } from "./change-date/ChangeDateRow";
import { BookingExtras } from "./extras/BookingExtras";

interface BookingRowsProps {
  booking: TunnelBookingDTO;
  offerType: ParentOfferType;
  onCancel: () => void;
}

/**
 * What can be done with a booking, on its card and in this order. A row that needs more than the booking is a component
 * of its own, which draws nothing where it has no place and brings its own sheet.
 */
export function BookingRows({ booking, offerType, onCancel }: BookingRowsProps) {
  const { formatMessage } = useIntl();
  return (
    <>
      <ChangeDateRow booking={booking} offerType={offerType} />
      {booking.isCancellable && !booking.isPassed && (
        <BookingRow
          icon="trash"
          label={formatMessage({ id: "account.booking.details.cancel.booking" })}
          onPress={onCancel}
        />
      )}
      {!!booking.reviewUuid && (
        <BookingRow
          icon="review"
          label={formatMessage({ id: "review.title" })}
          onPress={() => openReview(booking)}
        />
      )}
      {/* Sharing */}
      <BookingExtras booking={booking} offerType={offerType} />
    </>
  );
}
