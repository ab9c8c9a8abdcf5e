/** What the guest is told when "Continue" doesn't lead on. */
import { isHttpFailure } from "@/api/clients";
import { closeAllModals, openModal } from "@/design-system/modals/modalStack";
import { getFailureKind } from "@/errors/getFailureKind";
import { getZelmorErrorCode } from "@/errors/getZelmorErrorCode";
import { getErrorDetail } from "@/errors/httpFailures";
import { intlShape } from "@/i18n/intl";
import { getRefusalText } from "@/i18n/serverTexts";
import { closeScreen } from "@/services/navigation/closeScreen";
import { useOffersReloadStore } from "@/stores/useOffersReloadStore";

import type { Outcome } from "./submitWishes";

const say = (id: string) => intlShape.formatMessage({ id });

/** Nothing was changed, or nobody knows: the guest can press again. */
export function tellFailure(error: unknown): void {
  const isOffline = getFailureKind(error) === "offline";
  openModal("DSModal", {
    title: say("common.message.error.occurred"),
    body: isOffline
      ? say("common.network.error.message").trim()
      : // Elsewhere it heads a list.
        say("tunnel.information.modal.error.suggestion").replace(/\s*[:：]\s*$/, ""),
    buttons: [{ label: say("error.invalide_token.cta") }],
  });
}

function tellPaymentRefusal(error: unknown): void {
  const refusal = getZelmorErrorCode(error);
  if (!refusal && getFailureKind(error) !== "refused") return tellFailure(error);
  const detail = isHttpFailure(error) ? getErrorDetail(error) : undefined;
  openModal("DSModal", {
    title: refusal ? say(refusal.message) : getRefusalText(detail),
    buttons: [{ label: say("common.continue") }],
  });
}

/** The only way on is another offer. */
function tellLoss(error: unknown): void {
  const detail = isHttpFailure(error) ? getErrorDetail(error) : undefined;
  const isSoldOut = detail === "error.booking.no.availability.found";
  const title =
    getZelmorErrorCode(error)?.message ??
    (isSoldOut ? "errors.tunnel.provider_unavailability" : "errors.tunnel.generic");
  openModal("DSModalStrict", {
    title: say(title),
    hideCloseIcon: true,
    buttons: [
      {
        label: say("tunnel.information.modal.error.cta"),
        onPress: () => {
          useOffersReloadStore.getState().requestOffersReload();
          closeAllModals();
          closeScreen();
        },
      },
    ],
  });
}

export function tellOutcome(outcome: Exclude<Outcome, { kind: "next" }>): void {
  switch (outcome.kind) {
    case "paymentRefused":
      return tellPaymentRefusal(outcome.error);
    case "gone":
      return tellLoss(outcome.error);
    case "failed":
    case "unsure":
      return tellFailure(outcome.error);
  }
}
