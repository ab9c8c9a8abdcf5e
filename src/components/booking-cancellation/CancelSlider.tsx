import type { TunnelBookingDTO } from "@/api/schemas/booking";
import { FormModal } from "@/components/pages/FormModal";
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
  const { formatMessage } = useIntl();
  const { isCancelling, cancel } = useCancellation(booking, {
    onCancelled: onClose,
    onReplaced: onCancel,
  });
  return (
    <FormModal
      label={formatMessage({ id: "account.booking.details.cancel.booking" })}
      isVisible={isVisible}
      onClose={onCancel}
    >
      <CancelForm
        booking={booking}
        isCancelling={isCancelling}
        onSubmit={(reason, terms) => void cancel(reason, terms)}
        onCancel={onCancel}
      />
    </FormModal>
  );
}
