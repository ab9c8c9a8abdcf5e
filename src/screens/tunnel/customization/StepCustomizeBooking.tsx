import { DSText } from "@/design-system/text/DSText";
import { useIntl } from "@/i18n/intl";

import { useCheckoutState } from "../checkout/CheckoutProvider";

/** Until arrival time, wishes, extras and codes are built: the order that stands, by the number that the guest knows. */
export function StepCustomizeBooking() {
  const { formatMessage } = useIntl();
  const reference = useCheckoutState(({ order }) => order?.bookingReference);
  return (
    <DSText typo="body3_neutral">
      {`${formatMessage({ id: "common.form.label.reservation.number" })}: ${reference ?? ""}`}
    </DSText>
  );
}
