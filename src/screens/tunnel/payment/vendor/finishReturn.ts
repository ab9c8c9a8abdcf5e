import { adyenBookingPaymentDetails } from "@/api/orders/adyenBookingPaymentDetails";
import type { TunnelBookingDTO } from "@/api/schemas/booking";
import { vendorReturns } from "@/services/links/vendorReturns";

import type { Send } from "../record/outcome";
import { FinalRefusal, isRefusal, PaymentRefusal } from "../record/PaymentRefusal";
import { readAnswer } from "./readAnswer";
import { captureAdyenError } from "./reports";

/** Goes on with a payment as its form would, had it heard of the return from the bank's page. */
export function finishReturn(
  { bookingUuid, bookingReference }: TunnelBookingDTO,
  redirectResult: string,
): Send {
  const context = { bookingUuid, bookingReference, paymentMethodType: null };
  return async () => {
    let answer;
    try {
      const paymentRequest = { details: { redirectResult } };
      answer = await readAnswer(adyenBookingPaymentDetails({ bookingUuid, paymentRequest }));
    } catch (error) {
      captureAdyenError("onAdditionalDetails.apiError", context, error);
      if (isRefusal(error)) vendorReturns.take(redirectResult);
      throw error;
    }
    vendorReturns.take(redirectResult);
    if (answer.status === "received") return "paid";
    const failure = new Error(`Payment declined with status: ${answer.status}`);
    captureAdyenError("onAdditionalDetails.declinedStatus", context, failure, answer);
    // A further step needs the vendor's form, which isn't there.
    if (answer.action) throw new PaymentRefusal();
    throw new FinalRefusal("error.payment.declined.revocation_of_authorization");
  };
}
