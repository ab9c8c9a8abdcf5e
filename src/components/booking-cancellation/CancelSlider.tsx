import { DSModalCustom } from "@/design-system/modals/DSModalCustom";

import { CancelForm } from "./CancelForm";
import { useCancellation } from "./useCancellation";

interface CancelSliderProps {
  isVisible: boolean;
  bookingUuid: string;
  /** The part paid online comes back as a gift card. */
  displayGiftCardCancelationNotice: boolean;
  /** The guest has thought better of it. */
  onCancel: () => void;
  /** The booking is cancelled. */
  onClose: () => void;
}

/** Asks why, makes sure, and cancels a booking. */
export function CancelSlider({
  isVisible,
  bookingUuid,
  displayGiftCardCancelationNotice,
  onCancel,
  onClose,
}: CancelSliderProps) {
  const { isCancelling, cancel } = useCancellation(bookingUuid, onClose);
  return (
    <DSModalCustom isVisible={isVisible} mode="full" avoidsKeyboard={false} onClose={onCancel}>
      <CancelForm
        hasGiftCardNotice={displayGiftCardCancelationNotice}
        isCancelling={isCancelling}
        onSubmit={(reason) => void cancel(reason)}
        onCancel={onCancel}
      />
    </DSModalCustom>
  );
}
