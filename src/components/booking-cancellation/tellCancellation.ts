import { openModal } from "@/design-system/modals/modalStack";
import { intlShape } from "@/i18n/intl";

/** Wherever the guest is by then. */
export function tellCancellation(): void {
  const { formatMessage } = intlShape;
  openModal("DSModal", {
    title: formatMessage({ id: "reservation.marking.cancelled" }),
    buttons: [{ label: formatMessage({ id: "common.continue" }) }],
  });
}
