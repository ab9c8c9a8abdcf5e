import type { TunnelBookingDTO } from "@/api/schemas/booking";
import { FormModal } from "@/components/pages/FormModal";
import { getCancellationLine } from "@/components/price-breakdown/cancellationLine";
import { useClockAtHotel } from "@/components/price-breakdown/useClockAtHotel";
import { useIntl } from "@/i18n/intl";

import { CancelForm } from "./CancelForm";
import { useCancellation } from "./useCancellation";

interface CancelSliderProps {
  isVisible: boolean;
  booking: TunnelBookingDTO;
  /** The guest has thought better of it. */
  onCancel: () => void;
  /** The booking is cancelled. */
  onClose: () => void;
}

/** Asks why, makes sure, and cancels a booking. */
export function CancelSlider({ isVisible, booking, onCancel, onClose }: CancelSliderProps) {
  const intl = useIntl();
  const clock = useClockAtHotel(booking);
  const { isCancelling, cancel } = useCancellation(booking, {
    onCancelled: onClose,
    onReplaced: onCancel,
  });
  const { promotionCode, breakdown } = booking;
  const hasPaidOnline = (breakdown?.toBePaidOnline?.customerPrice?.amount ?? 0) > 0;
  return (
    <FormModal
      label={intl.formatMessage({ id: "account.booking.details.cancel.booking" })}
      isVisible={isVisible}
      onClose={onCancel}
    >
      <CancelForm
        terms={getCancellationLine(booking, intl, clock)}
        // The part paid online comes back as a gift card.
        hasGiftCardNotice={promotionCode?.type === "gift_card_code" && hasPaidOnline}
        isCancelling={isCancelling}
        onSubmit={(reason) => void cancel(reason)}
        onCancel={onCancel}
      />
    </FormModal>
  );
}
