import { useState } from "react";

import type { TunnelBookingDTO } from "@/api/schemas/booking";
import { captureSentryError } from "@/errors/captureSentryError";
import { describeFailure } from "@/errors/describeFailure";
import { getFailureKind } from "@/errors/getFailureKind";
import { getErrorDetail } from "@/errors/httpFailures";
import { useOneAtATime, useRemoteConfig } from "@/hooks";
import { intlShape } from "@/i18n/intl";
import { formatFirstKnown } from "@/i18n/serverTexts";

import { useCheckout } from "../../checkout/CheckoutProvider";
import { toCode } from "./toCode";

/** The code that a guest types, and what the server said of it, which `onAnswer` brings into sight. */
export function usePromoCode(booking: TunnelBookingDTO, onAnswer: () => void) {
  const { changes } = useCheckout();
  const { displayPromotionCode } = useRemoteConfig();
  const [typed, setTyped] = useState("");
  /** Of a code that was to be applied or taken away. Once the order shows it as done, it counts no more. */
  const [failure, setFailure] = useState<{ text: string; wasApplied: boolean }>();
  /** The code of which the guest has heard that the server didn't apply it. */
  const [unapplied, setUnapplied] = useState<string>();
  const { isBusy, run } = useOneAtATime();
  const code = toCode(typed).trim();
  const isApplied = !!booking.promotionCode;
  const isOffered = !!booking.customer?.hasAmbassadorCode || !!displayPromotionCode;

  async function apply() {
    try {
      if (await changes.applyCode(code)) {
        // What was typed meanwhile would stand there as the applied code.
        setTyped(code);
      } else {
        setFailure({ text: intlShape.formatMessage({ id: REFUSED }), wasApplied: false });
        setUnapplied(code);
      }
    } catch (error) {
      captureSentryError(error, "Error while applying promotion code");
      setFailure({ text: getCodeFailure(error), wasApplied: false });
      // Without an answer it may count with the next press. A server that can't check it holds nobody up.
      if (getFailureKind(error) !== "offline") setUnapplied(code);
    }
    onAnswer();
  }

  async function remove() {
    // Left there, it would be applied again by "Continue".
    setTyped("");
    try {
      if (await changes.applyCode(null)) return;
      setFailure({ text: describeFailure(undefined).brief, wasApplied: true });
    } catch (error) {
      captureSentryError(error, "Error while removing promotion code");
      setFailure({ text: describeFailure(error).brief, wasApplied: true });
    }
    onAnswer();
  }

  async function send() {
    if (changes.getState().isLocked) return;
    setFailure(undefined);
    setUnapplied(undefined);
    await (isApplied ? remove() : apply());
  }

  return {
    isOffered,
    typed,
    setTyped,
    failure: failure?.wasApplied === isApplied ? failure.text : undefined,
    isSending: isBusy,
    /** The guest means to use it, and hasn't heard yet what it is worth. */
    isWaiting: isOffered && !isApplied && code !== "" && code !== unapplied,
    /** Applies what is typed, or takes the applied code away. */
    submit: () => void run(send),
  };
}

export type PromoCodeField = ReturnType<typeof usePromoCode>;

const REFUSED = "tunnel.payment.promocode.refused";

/** Words that no catalogue holds are the server's own, and not for guests. */
function getCodeFailure(error: unknown): string {
  const reasons = [getErrorDetail(error) ?? "", REFUSED];
  return describeFailure(error, { refused: formatFirstKnown(intlShape, reasons) }).brief;
}
