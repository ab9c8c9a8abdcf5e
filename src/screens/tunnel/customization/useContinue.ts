import { confirmBooking } from "@/api/orders/confirmBooking";
import { requestBookingPayment } from "@/api/orders/requestBookingPayment";
import { updateBookingDetail } from "@/api/orders/updateBookingDetail";
import type { TunnelBookingDTO } from "@/api/schemas/booking";
import type { ParentOfferType } from "@/api/schemas/enums";
import { hasPayment, hasSMSAuthentication } from "@/constants/bookingMarkings";
import { captureSentryError } from "@/errors/captureSentryError";
import { useOneAtATime } from "@/hooks";
import { getPrice } from "@/i18n/money";
import { resolveAbTestPricing, useIsPricesIncludeAllTaxesUs } from "@/services/prices/allTaxes";
import { useScoring } from "@/services/scoring/useScoring";
import { tellGeneralFailure } from "@/services/tellGeneralFailure";
import { useAuthStore } from "@/stores/useAuthStore";

import { sendCheckoutUpdate } from "../checkout/checkoutEvents";
import { useCheckout } from "../checkout/CheckoutProvider";
import { reportOrderRefusal } from "../checkout/orderRefusal";
import { payments } from "../payment/record/payments";
import { tellNotBooked } from "../payment/record/tellOrder";
import { toOrder } from "../payment/record/toOrder";
import { Step } from "../stepper/steps";
import { tellNewTotal, tellOutcome } from "./outcomes";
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

function scoreAddons({ addons }: Pick<TunnelBookingDTO, "addons">): void {
  const { markScoringActionAsDone } = useScoring.getState();
  for (const [category, action] of SCORED_CATEGORIES) {
    if (addons?.some((addon) => addon.category === category)) markScoringActionAsDone(action);
  }
}

/** Moves the order on once nothing is missing: to its payment, its code by SMS, or its confirmation. */
export function useContinue(offerType: ParentOfferType) {
  const checkout = useCheckout();
  const areAllTaxesWanted = useIsPricesIncludeAllTaxesUs();
  const { isBusy, run } = useOneAtATime();

  async function submit(draft: WishesDraft, retry: () => void): Promise<void> {
    const ordered = checkout.getState().order;
    if (!ordered) return;
    const { bookingUuid } = ordered;
    const openOrder = toOrder(ordered, offerType);
    const take = async (answer: Promise<TunnelBookingDTO>, name: string) => {
      try {
        const order = await answer;
        checkout.setBooking(order);
        return order;
      } catch (error) {
        captureSentryError(error, `Error while ${name}`);
        checkout.withdraw(error);
        throw error;
      }
    };
    /** The services hear why an order doesn't move on, also where the guest needn't. */
    const takeOrReport = (answer: Promise<TunnelBookingDTO>, name: string) =>
      take(answer, name).catch((error: unknown) => {
        reportOrderRefusal(error);
        throw error;
      });
    const outcome = await submitWishes(draft, ordered, {
      findBooked: () => payments.findBooked(openOrder),
      saveDetails: (data) => take(updateBookingDetail({ bookingUuid, data }), "updating booking detail"),
      requestPayment: () =>
        takeOrReport(requestBookingPayment({ bookingUuid }), "requesting booking payment"),
      confirm: () =>
        payments.confirm(openOrder, () =>
          takeOrReport(confirmBooking({ bookingUuid }), "confirming booking"),
        ),
    });
    if (outcome.kind !== "next") {
      if (!checkout.isOpen()) {
        // Nothing was left to do but to wait: whoever did so elsewhere takes it for booked. Later steps tell it themselves.
        const isLastStep = !hasPayment(ordered) && !hasSMSAuthentication(ordered);
        if (outcome.kind === "failed" && isLastStep) tellNotBooked(openOrder, outcome.error);
        if (outcome.kind === "repriced" && isLastStep) tellNotBooked(openOrder);
        return;
      }
      if (outcome.kind !== "repriced") return tellOutcome(outcome, retry);
      const { breakdown, breakdownB } = outcome.order;
      const { pricing } = resolveAbTestPricing(breakdown, breakdownB, areAllTaxesWanted);
      return tellNewTotal(getPrice(pricing.total.customerPrice));
    }

    // The confirmation opens by itself, and may have done so already.
    const { step } = outcome;
    if (step === Step.SMS_VALIDATION) payments.setFree(openOrder);
    checkout.setStep(step);
    useAuthStore.getState().setNewsLetterStatus(draft.wantsNewsletter);
    const { order = ordered } = checkout.getState();
    if (step in TAG_OF_STEP) {
      sendCheckoutUpdate(order, TAG_OF_STEP[step as keyof typeof TAG_OF_STEP]);
    }
    if (step === Step.CONFIRMATION) scoreAddons(order);
  }

  /** A press never ends in silence. */
  async function submitOrTell(draft: WishesDraft, retry: () => void): Promise<void> {
    try {
      await submit(draft, retry);
    } catch (error) {
      captureSentryError(error, "Error while going on with an order");
      if (checkout.isOpen()) tellGeneralFailure(error);
    }
  }

  return {
    isGoingOn: isBusy,
    /** `retry` is offered where the same may go better the next time. */
    goOn: (draft: WishesDraft, retry: () => void) =>
      run(async () => {
        // Where it skips this, the guest knows why.
        await checkout.changes.whileLocked(() => submitOrTell(draft, retry));
      }),
  };
}
