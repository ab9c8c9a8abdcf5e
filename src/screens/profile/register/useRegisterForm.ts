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

function tellRegistration(): void {
  useScoring.getState().markScoringActionAsDone("hasCreatedAccount");
  appsFlyerCompleteRegistration("Zelmor sign-up form");
  void createTaggingPlan().sendCompletedRegistrationTag("zelmor::profile");
  trackKameleoon(GOALS_IDS.SIGN_UP);
}

/** Creates an account and signs in. `onSuccess` runs when the guest is signed in. */
export function useRegisterForm(onSuccess: () => void) {
  // One for as long as the page is open: it knows what an earlier press has done.
  const [register] = useState(() => createRegistration({ onCreated: tellRegistration, skipLoginGoal: true }));
  return useSignupForm({
    getSchema,
    defaultValues: { password: "", newsletterStatus: false },
    errorMessage: "Error while creating account",
    send: async ({ password, ...values }) => {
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
        logProfileCreateAccountAttempt({ ...values, statusCode });
        throw error;
      }
      logProfileCreateAccountAttempt(values);
      onSuccess();
    },
  });
}
