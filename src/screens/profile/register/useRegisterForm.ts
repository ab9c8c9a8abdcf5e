import { useState } from "react";
import { z } from "zod";

import { logProfileCreateAccountAttempt } from "@/analytics/events/catalogue";
import { GOALS_IDS, trackKameleoon } from "@/analytics/experiments/goals";
import { createTaggingPlan } from "@/analytics/marketing/useTaggingPlan";
import { isHttpFailure } from "@/api/clients";
import { newPasswordRule, signupRules } from "@/components/account-forms/accountRules";
import { useSignupForm } from "@/components/account-forms/useSignupForm";
import { appsFlyerCompleteRegistration } from "@/services/attribution/events";
import { createRegistration } from "@/services/auth/createRegistration";
import { deviceCountryCode } from "@/services/localisation/deviceCountryCode";
import { useScoring } from "@/services/scoring/useScoring";

const getSchema = (country: string) =>
  z.object({ ...signupRules(country), password: newPasswordRule, newsletterStatus: z.boolean() });

type Attempt = Parameters<typeof logProfileCreateAccountAttempt>[0];

function tellRegistration(attempt: Attempt): void {
  useScoring.getState().markScoringActionAsDone("hasCreatedAccount");
  appsFlyerCompleteRegistration("Zelmor sign-up form");
  logProfileCreateAccountAttempt(attempt);
  void createTaggingPlan().sendCompletedRegistrationTag("zelmor::profile");
  trackKameleoon(GOALS_IDS.SIGN_UP);
}

/** One for as long as the page is open: it knows what an earlier press has done. */
function createSend() {
  let attempt: Attempt;
  const register = createRegistration({ onCreated: () => tellRegistration(attempt), skipLoginGoal: true });
  return async function send(
    { password, ...values }: z.infer<ReturnType<typeof getSchema>>,
    typedNumber: string,
  ): Promise<void> {
    attempt = { ...values, phoneNumber: typedNumber };
    try {
      await register({
        email: values.email,
        password,
        firstName: values.firstname,
        lastName: values.lastname,
        phoneNumber: values.phoneNumber,
        language: deviceCountryCode,
        newsletterSubscription: values.newsletterStatus,
      });
    } catch (error) {
      const statusCode = isHttpFailure(error) ? error.response?.status : undefined;
      logProfileCreateAccountAttempt({ ...attempt, statusCode });
      throw error;
    }
  };
}

/** Creates an account and signs in. `onSuccess` runs when the guest is signed in. */
export function useRegisterForm(onSuccess: () => void) {
  const [send] = useState(createSend);
  return useSignupForm({
    getSchema,
    defaultValues: { password: "", newsletterStatus: false },
    errorMessage: "Error while creating account",
    send: async (values, typedNumber) => {
      await send(values, typedNumber);
      onSuccess();
    },
  });
}
