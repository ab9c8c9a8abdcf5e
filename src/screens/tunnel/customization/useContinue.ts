import { confirmBooking } from "@/api/orders/confirmBooking";
import { requestBookingPayment } from "@/api/orders/requestBookingPayment";
import { updateBookingDetail } from "@/api/orders/updateBookingDetail";
import type { TunnelBookingDTO } from "@/api/schemas/booking";
import type { ParentOfferType } from "@/api/schemas/enums";
import { captureSentryError } from "@/errors/captureSentryError";
import { useOneAtATime } from "@/hooks";
import { useScoring } from "@/services/scoring/useScoring";
import { useAuthStore } from "@/stores/useAuthStore";

import { sendCheckoutUpdate } from "../checkout/checkoutEvents";
import { useCheckout } from "../checkout/CheckoutProvider";
import { reportOrderRefusal } from "../checkout/orderRefusal";
import { openConfirmation } from "../openConfirmation";
import { Step } from "../stepper/steps";
import { tellOutcome } from "./outcomes";
import { submitWishes, type WishesDraft } from "./submitWishes";

const TAG_OF_STEP = {
  [Step.PAYMENT]: "payment",
  [Step.SMS_VALIDATION]: "sms_validation",
  [Step.CONFIRMATION]: "confirmation",
} as const;

const SCORED_CATEGORIES = [
  ["Spa", "hasAddedAddOnSpa"],
  ["Sparkling Alcohols", "hasAddedAddOnSparklingAlcohols"],
  ["Flowers", "hasAddedAddOnFlowers"],
  ["Love Box", "hasAddedAddOnLoveBox"],
] as const;

function scoreAddons({ addons = [] }: Pick<TunnelBookingDTO, "addons">): void {
  const { markScoringActionAsDone } = useScoring.getState();
  for (const [category, action] of SCORED_CATEGORIES) {
    if (addons.some((addon) => addon.category === category)) markScoringActionAsDone(action);
  }
}

/** Moves the order on once nothing is missing: to its payment, its code by SMS, or its confirmation. */
export function useContinue(offerType: ParentOfferType) {
  const checkout = useCheckout();
  const { isBusy, run } = useOneAtATime();

  async function submit(draft: WishesDraft, retry: () => void): Promise<void> {
    const bookingUuid = checkout.getState().order?.bookingUuid;
    if (!bookingUuid) return;
    const take = async (answer: Promise<TunnelBookingDTO>, name: string) => {
      try {
        const order = await answer;
        checkout.setBooking(order);
        return order;
      } catch (error) {
        captureSentryError(error, `Error while ${name}`);
        throw error;
      }
    };
    /** The services hear why an order doesn't move on, also where the guest needn't. */
    const takeOrReport = (answer: Promise<TunnelBookingDTO>, name: string) =>
      take(answer, name).catch((error: unknown) => {
        reportOrderRefusal(error);
        throw error;
      });
    const outcome = await submitWishes(
      draft,
      {
        saveDetails: (data) => take(updateBookingDetail({ bookingUuid, data }), "updating booking detail"),
        requestPayment: () =>
          takeOrReport(requestBookingPayment({ bookingUuid }), "requesting booking payment"),
        confirm: () => takeOrReport(confirmBooking({ bookingUuid }), "confirming booking"),
      },
      checkout.confirmation,
    );
    // A guest who has left, or opened another checkout, isn't pulled anywhere.
    if (!checkout.isOpen()) return;
    if (outcome.kind !== "next") return tellOutcome(outcome, retry);

    const { step } = outcome;
    const { order } = checkout.getState();
    if (step === Step.CONFIRMATION) {
      if (order) scoreAddons(order);
      openConfirmation(bookingUuid, offerType);
    }
    if (order && step in TAG_OF_STEP) {
      sendCheckoutUpdate(order, TAG_OF_STEP[step as keyof typeof TAG_OF_STEP]);
    }
    checkout.setStep(step);
    useAuthStore.getState().setNewsLetterStatus(draft.wantsNewsletter);
  }

  return {
    isGoingOn: isBusy,
    /** `retry` is offered where the same may go better the next time. */
    goOn: (draft: WishesDraft, retry: () => void) =>
      run(() => checkout.changes.whileLocked(() => submit(draft, retry))),
  };
}
