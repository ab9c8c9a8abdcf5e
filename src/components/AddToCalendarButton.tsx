import { useState } from "react";

import type { TunnelBookingDTO } from "@/api/schemas/booking";
import { DSButton } from "@/design-system/buttons/DSButton";
import { useAddCalendarEvent } from "@/hooks/useAddCalendarEvent";
import { useIntl } from "@/i18n/intl";

interface AddToCalendarButtonProps {
  booking: TunnelBookingDTO;
  onAsked?: () => void;
}

/** Puts a booking into the guest's calendar, once for a double tap. */
export function AddToCalendarButton({ booking, onAsked }: AddToCalendarButtonProps) {
  const { formatMessage } = useIntl();
  const { onCreateEvent } = useAddCalendarEvent();
  const [isAdding, setAdding] = useState(false);

  async function add() {
    onAsked?.();
    setAdding(true);
    await onCreateEvent(booking);
    setAdding(false);
  }

  return (
    <DSButton
      variant="outlined"
      leftIcon="calendar"
      label={formatMessage({ id: "tunnel.confirmation.add.to.calendar" })}
      isDisabled={isAdding}
      onPress={() => void add()}
    />
  );
}
