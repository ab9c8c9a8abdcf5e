import { GOALS_IDS, trackKameleoon } from "@/analytics/experiments/goals";
import { createTaggingPlan } from "@/analytics/marketing/useTaggingPlan";
import type { TunnelBookingDTO } from "@/api/schemas/booking";
import { CancelSlider } from "@/components/booking-cancellation/CancelSlider";
import { tellCancellation } from "@/components/booking-cancellation/tellCancellation";
import { DSButton } from "@/design-system/buttons/DSButton";
import { useDisclosure } from "@/hooks";
import { useIntl } from "@/i18n/intl";
import { productAnalytics } from "@/platform/product-analytics";

import { useLeaveConfirmation } from "./useLeaveConfirmation";

/** Cancels the booking that was just made; its page goes with it. */
export function CancelButton({ booking }: { booking: TunnelBookingDTO }) {
  const { formatMessage } = useIntl();
  const sheet = useDisclosure();
  const leaveConfirmation = useLeaveConfirmation();

  function finish() {
    sheet.close();
    productAnalytics.track("confirmation_page__cancel_booking_button_click", {
      bookingRef: booking.bookingReference,
      commercial_type: booking.offer?.commercialType,
    });
    trackKameleoon(GOALS_IDS.CONFIRMATION_CANCEL_BOOKING_CLICK);
    void createTaggingPlan().sendCancelledTag(booking);
    leaveConfirmation();
    tellCancellation();
  }

  return (
    <>
      <DSButton
        variant="outlined"
        leftIcon="trash"
        label={formatMessage({ id: "account.booking.details.cancel.booking" })}
        onPress={sheet.open}
      />
      <CancelSlider isVisible={sheet.isOpen} booking={booking} onCancel={sheet.close} onClose={finish} />
    </>
  );
}
