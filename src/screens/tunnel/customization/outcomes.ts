/** What the guest is told when "Continue" doesn't lead on. */
import { closeAllModals, openModal } from "@/design-system/modals/modalStack";
import { describeBookingFailure, describeFailure } from "@/errors/describeFailure";
import { getFailureKind } from "@/errors/getFailureKind";
import { getZelmorErrorCode } from "@/errors/getZelmorErrorCode";
import { getErrorDetail } from "@/errors/httpFailures";
import { intlShape } from "@/i18n/intl";
import { getRefusalText } from "@/i18n/serverTexts";
import { closeScreen } from "@/services/navigation/closeScreen";
import { alertFailure } from "@/services/tellGeneralFailure";

import { getFailureText } from "../payment/failureText";
import { getAnswer, PaymentRefusal } from "../payment/record/PaymentRefusal";
import type { Outcome } from "./submitWishes";

const say = (id: string) => intlShape.formatMessage({ id });

/** Nothing was changed: the guest can press again. */
function tellFailure(error: unknown, retry?: () => void): void {
  const canRetry = retry && getFailureKind(error) !== "refused";
  // Elsewhere it heads a list.
  const advice = say("tunnel.information.modal.error.suggestion").replace(/\s*[:：]\s*$/, "");
  const { title, text } = describeFailure(error, canRetry ? {} : { refused: advice, server: advice });
  openModal("DSModal", {
    title,
    body: text,
    buttons: [
      canRetry
        ? { label: say("search.serverError.retry"), onPress: retry }
        : { label: say("error.invalide_token.cta") },
    ],
  });
}

/** Nobody knows whether the stay is booked. `checkAgain` finds out before it sends anything. */
function tellUnsure(error: unknown, checkAgain: () => void): void {
  if (error instanceof PaymentRefusal) {
    // The form has told some in an alert of their own.
    const title = getFailureText(error) ?? describeBookingFailure(getAnswer(error)).brief;
    return alertFailure({ title });
  }
  if (getFailureKind(error) === "refused") return tellFailure(error);
  openModal("DSModal", {
    title: say("tunnel.confirmation.unclear.title"),
    body: say("tunnel.confirmation.unclear.text"),
    buttons: [{ label: say("tunnel.confirmation.unclear.check"), onPress: checkAgain }],
  });
}

function tellPaymentRefusal(error: unknown, retry: () => void): void {
  if (!getZelmorErrorCode(error) && getFailureKind(error) !== "refused") return tellFailure(error, retry);
  const refused = getRefusalText(getErrorDetail(error));
  alertFailure({ title: describeBookingFailure(error, { refused }).brief });
}

const SOLD_OUT = "errors.tunnel.provider_unavailability";

function tellLoss(error: unknown): void {
  const isSoldOut = getErrorDetail(error) === "error.booking.no.availability.found";
  const refused = isSoldOut ? SOLD_OUT : "errors.tunnel.generic";
  leadToOtherOffers(describeBookingFailure(error, { refused }).brief);
}

/** Nobody has to ask the server: the offer's time is over. */
export function tellOfferIsOver({ release }: { release: () => void }): void {
  release();
  leadToOtherOffers(say(SOLD_OUT));
}

/** The only way on is another offer. */
function leadToOtherOffers(title: string): void {
  openModal("DSModalStrict", {
    title,
    hideCloseIcon: true,
    buttons: [
      {
        label: say("tunnel.information.modal.error.cta"),
        onPress: () => {
          closeAllModals();
          closeScreen();
        },
      },
    ],
  });
}

/** The code sent by SMS was fine, but the stay isn't confirmed by it. */
export function tellUnconfirmed(error: unknown, checkAgain: () => void): void {
  if (getZelmorErrorCode(error)) return tellLoss(error);
  if (getFailureKind(error) !== "refused") return tellUnsure(error, checkAgain);
  alertFailure({ title: getRefusalText(getErrorDetail(error)) });
}

/** The next press goes on with it. `total` is a finished text. */
export function tellNewTotal(total: string): void {
  openModal("DSModal", {
    title: say("tunnel.total.changed.title"),
    body: intlShape.formatMessage({ id: "tunnel.total.changed.text" }, { total }),
    buttons: [{ label: say("error.invalide_token.cta") }],
  });
}

/** `retry` sends the same again. */
export function tellOutcome(
  outcome: Exclude<Outcome, { kind: "next" | "repriced" }>,
  retry: () => void,
): void {
  switch (outcome.kind) {
    case "paymentRefused":
      return tellPaymentRefusal(outcome.error, retry);
    case "gone":
      return tellLoss(outcome.error);
    case "failed":
      return tellFailure(outcome.error, retry);
    case "unsure":
      return tellUnsure(outcome.error, retry);
    case "told":
  }
}
