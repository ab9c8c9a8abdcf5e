import { useNavigation } from "expo-router";
import { useState } from "react";

import { bookingReasonPayload } from "@/analytics/marketing/checkoutState";
import { sendCustomerSurvey } from "@/api/orders/sendCustomerSurvey";
import type { TunnelBookingDTO } from "@/api/schemas/booking";
import { useLanguage, useOneAtATime } from "@/hooks";
import { productAnalytics } from "@/platform/product-analytics";
import { safely } from "@/platform/safely";
import { useScoring } from "@/services/scoring/useScoring";
import { tellGeneralFailure } from "@/services/tellGeneralFailure";
import { useAuthStore } from "@/stores/useAuthStore";
import { useSurveyFormStateStore } from "@/stores/useSurveyFormStateStore";

import { SURVEY_SEGMENT_OPTIONS } from "./segments";

/** Interviews are held in these. */
const INTERVIEW_LANGUAGES: readonly string[] = ["fr", "en"];

export type SurveyStep = "reason" | "contact" | "interview" | "done";

export interface Reason {
  segment: string;
  comment: string;
}

function tellReason(booking: TunnelBookingDTO, reason: Reason): void {
  const action = SURVEY_SEGMENT_OPTIONS.find(({ value }) => value === reason.segment)?.scoringAction;
  if (action) useScoring.getState().markScoringActionAsDone(action);
  void safely("survey event", () => {
    const counters = useAuthStore.getState().data?.dataLayer;
    const payload = bookingReasonPayload(booking, reason, counters);
    productAnalytics.track("confirmation_page__booking_reason", payload);
  });
}

/** Where the guest is in the survey. An answer counts once the server has it. */
export function useSurvey(booking: TunnelBookingDTO, onStep: () => void) {
  const { lang } = useLanguage();
  const navigation = useNavigation();
  const isContactOpen = useSurveyFormStateStore((state) => state.isDisplayedStep2);
  const hasInterviewSteps = isContactOpen && INTERVIEW_LANGUAGES.includes(lang);
  const [step, setStep] = useState<SurveyStep>("reason");
  const { isBusy: isSending, run } = useOneAtATime();

  async function send(data: Reason | { isReachable: boolean }, goOn: () => void): Promise<void> {
    try {
      await sendCustomerSurvey({ orderUuid: booking.bookingUuid, data });
      onStep();
      goOn();
    } catch (error) {
      console.warn("[ZELMOR] Error customer survey", error);
      // Who has gone on has no form to send again.
      if (navigation.isFocused()) tellGeneralFailure(error);
    }
  }

  return {
    step,
    isSending,
    hasInterviewSteps,
    sendReason: (reason: Reason) =>
      run(() =>
        send(reason, () => {
          tellReason(booking, reason);
          setStep(hasInterviewSteps ? "contact" : "done");
        }),
      ),
    sendContact: (isReachable: boolean) =>
      run(() =>
        send({ isReachable }, () => {
          setStep(isReachable ? "interview" : "done");
          useSurveyFormStateStore.getState().setIsDisplayedStep2();
        }),
      ),
  };
}
