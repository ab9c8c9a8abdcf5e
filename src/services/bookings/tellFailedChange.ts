import { openModal } from "@/design-system/modals/modalStack";
import { describeBookingFailure } from "@/errors/describeFailure";
import { intlShape } from "@/i18n/intl";

import { alertFailure } from "../tellGeneralFailure";
import { isUnclear } from "./changeBooking";

/**
 * Tells why a change of a booking wasn't made or, where nobody can tell whether it was, how to find out.
 * @param checkAgain the same change once more, with `error` as the earlier one
 */
export function tellFailedChange(
  error: unknown,
  checkAgain: () => void,
  title: "reservation.unclear.changed" | "reservation.unclear.cancelled" = "reservation.unclear.changed",
): void {
  if (!isUnclear(error)) return alertFailure(describeBookingFailure(error));
  const { formatMessage } = intlShape;
  openModal("DSModal", {
    title: formatMessage({ id: title }),
    body: formatMessage({ id: "reservation.unclear.text" }),
    hideCloseIcon: true,
    buttons: [
      { label: formatMessage({ id: "tunnel.confirmation.unclear.check" }), onPress: checkAgain },
      { label: formatMessage({ id: "common.close" }) },
    ],
  });
}
