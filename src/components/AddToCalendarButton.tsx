import type { TunnelBookingDTO } from "@/api/schemas/booking";
import { DSButton } from "@/design-system/buttons/DSButton";
import { useAddCalendarEvent } from "@/hooks/useAddCalendarEvent";
import { useOneAtATime } from "@/hooks/useOneAtATime";
import { useIntl } from "@/i18n/intl";

interface AddToCalendarButtonProps {
  booking: TunnelBookingDTO;
  onAsked?: () => void;
}

/** Puts a booking into the guest's calendar, once for a double tap. */
export function AddToCalendarButton({ booking, onAsked }: AddToCalendarButtonProps) {
  const { formatMessage } = useIntl();
  const { onCreateEvent } = useAddCalendarEvent();
  const { isBusy, run } = useOneAtATime();

  async function add() {
    onAsked?.();
    await onCreateEvent(booking);
  }

  return (
    <DSButton
      variant="outlined"
      leftIcon="calendar"
      label={formatMessage({ id: "tunnel.confirmation.add.to.calendar" })}
      isDisabled={isBusy}
      onPress={() => void run(add)}
    />
  );
}
