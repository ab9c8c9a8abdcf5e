import { StyleSheet, View } from "react-native";

import type { TunnelBookingDTO } from "@/api/schemas/booking";
import type { ParentOfferType } from "@/api/schemas/enums";
import { BookingRow } from "@/components/booking-card/BookingRow";
import { canShareBooking, ShareExperienceBanner } from "@/components/booking-sharing/ShareExperienceBanner";
import { colors } from "@/design-system/theme/tokens";
import { useIntl } from "@/i18n/intl";
import { BookingPart } from "@/screens/BookingPart";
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
 * of its own, which draws nothing where it has no place and brings its own sheet. One that can't be drawn takes no other
 * away.
 */
export function BookingRows({ booking, offerType, onCancel }: BookingRowsProps) {
  const { formatMessage } = useIntl();
  const canCancel = booking.isCancellable && !booking.isPassed;
  return (
    <>
      <BookingPart booking={booking}>
        <ChangeDateRow booking={booking} offerType={offerType} />
      </BookingPart>
      {canCancel && (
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
      {canCancel && canShareBooking(booking) && <View style={styles.separator} />}
      <BookingPart booking={booking}>
        <ShareExperienceBanner booking={booking} />
      </BookingPart>
      <BookingPart booking={booking}>
        <BookingExtras booking={booking} offerType={offerType} />
      </BookingPart>
    </>
  );
}

const styles = StyleSheet.create({ separator: { height: 1, backgroundColor: colors.shadowBlack10 } });
