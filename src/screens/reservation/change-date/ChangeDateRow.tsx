import { lazy } from "react";

import type { TunnelBookingDTO } from "@/api/schemas/booking";
import type { ParentOfferType } from "@/api/schemas/enums";
import { BookingRow } from "@/components/booking-card/BookingRow";
import { LateSheet } from "@/components/LateSheet";
import { loadLate } from "@/components/loadLate";
import { useDisclosure } from "@/hooks";
import { useIntl } from "@/i18n/intl";

const ChangeDateSheet = lazy(async () => ({
  default: (await loadLate(() => import("./ChangeDateSheet"))).ChangeDateSheet,
}));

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
      {booking.canChangeDate && !!booking.hotel?.id && !!booking.offer?.id && (
        <BookingRow
          icon="calendar"
          label={formatMessage({ id: "common.myBookings.modify" })}
          onPress={sheet.open}
        />
      )}
      <LateSheet isOpen={sheet.isOpen}>
        <ChangeDateSheet
          isVisible={sheet.isOpen}
          booking={booking}
          offerType={offerType}
          onClose={sheet.close}
        />
      </LateSheet>
    </>
  );
}
