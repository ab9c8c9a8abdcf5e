import { lazy } from "react";

import type { TunnelBookingDTO } from "@/api/schemas/booking";
import { LateSheet } from "@/components/LateSheet";
import { DSButton } from "@/design-system/buttons/DSButton";
import { useDisclosure } from "@/hooks";
import { useIntl } from "@/i18n/intl";

const ConfirmationModal = lazy(async () => ({
  default: (await import("./ConfirmationModal")).ConfirmationModal,
}));

/** The confirmation once more, to the guest or to somebody else. */
export function ResendButton({ booking }: { booking: TunnelBookingDTO }) {
  const { formatMessage } = useIntl();
  const sheet = useDisclosure();
  return (
    <>
      <DSButton
        label={formatMessage({ id: "account.booking.details.send.back.booking.confirmation" })}
        onPress={sheet.open}
      />
      <LateSheet isOpen={sheet.isOpen}>
        <ConfirmationModal
          isVisible={sheet.isOpen}
          onClose={sheet.close}
          bookingUuid={booking.bookingUuid}
          customerEmail={booking.customer?.email ?? ""}
        />
      </LateSheet>
    </>
  );
}
