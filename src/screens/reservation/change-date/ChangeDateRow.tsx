import type { TunnelBookingDTO } from "@/api/schemas/booking";
import type { ParentOfferType } from "@/api/schemas/enums";
import { BookingRow } from "@/components/booking-card/BookingRow";
import { useDisclosure } from "@/hooks";
import { useIntl } from "@/i18n/intl";

import { ChangeDateSheet } from "./ChangeDateSheet";

interface ChangeDateRowProps {
  booking: TunnelBookingDTO;
  offerType: ParentOfferType;
}

/** The sheet stays when the booking has been moved and the row goes: it slides away by itself. */
export function ChangeDateRow({ booking, offerType }: ChangeDateRowProps) {
  const { formatMessage } = useIntl();
  const sheet = useDisclosure();
  return (
    <>
      {booking.canChangeDate && (
        <BookingRow
          icon="calendar"
          label={formatMessage({ id: "common.myBookings.modify" })}
          onPress={sheet.open}
        />
      )}
      <ChangeDateSheet
        isVisible={sheet.isOpen}
        booking={booking}
        offerType={offerType}
        onClose={sheet.close}
      />
    </>
  );
}
