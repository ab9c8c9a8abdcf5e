import type { ParentOfferType } from "@/api/schemas/enums";

import { useCheckout, useCheckoutState } from "../checkout/CheckoutProvider";
import { Step } from "../stepper/steps";
import { SmsCode } from "./SmsCode";

/** The last step of an order with nothing to pay online. After a payment, the confirmation's page asks for the code. */
export function StepSMSVerification({ offerType }: { offerType: ParentOfferType }) {
  const { isOpen, setStep } = useCheckout();
  const order = useCheckoutState((state) => state.order);
  if (!order) return null;
  // The confirmation opens by itself.
  const close = () => setStep(Step.CONFIRMATION);
  return <SmsCode booking={order} offerType={offerType} isOpen={isOpen} onConfirmed={close} />;
}
