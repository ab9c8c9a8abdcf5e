import { zodResolver } from "@hookform/resolvers/zod";
import { useState } from "react";
import { useForm } from "react-hook-form";
import { z } from "zod";

import { logProfileCreateAccountAttempt } from "@/analytics/events/catalogue";
import { GOALS_IDS, trackKameleoon } from "@/analytics/experiments/goals";
import { createTaggingPlan } from "@/analytics/marketing/useTaggingPlan";
import { isHttpFailure } from "@/api/clients";
import { newPasswordRule, NO_SIGNUP_VALUES, signupRules } from "@/components/account-forms/accountRules";
import { getRegistrationFailure } from "@/components/account-forms/registrationFailure";
import { toE164 } from "@/design-system/inputs/phoneNumbers";
import { captureSentryError } from "@/errors/captureSentryError";
import type { MessageId } from "@/i18n/messages/en";
import { appsFlyerCompleteRegistration } from "@/services/attribution/events";
import { createRegistration } from "@/services/auth/createRegistration";
import { deviceCountryCode } from "@/services/localisation/deviceCountryCode";
import { useScoring } from "@/services/scoring/useScoring";

const schemaFor = (country: string) =>
  z.object({ ...signupRules(country), password: newPasswordRule, newsletterStatus: z.boolean() });

type RegisterValues = z.infer<ReturnType<typeof schemaFor>>;

function reportNewAccount(): void {
  useScoring.getState().markScoringActionAsDone("hasCreatedAccount");
  appsFlyerCompleteRegistration("Zelmor sign-up form");
  void createTaggingPlan().sendCompletedRegistrationTag("zelmor::profile");
  trackKameleoon(GOALS_IDS.SIGN_UP);
}

/** Creates an account and signs in. `onSuccess` runs when the guest is signed in. */
export function useRegisterForm(onSuccess: () => void) {
  const [country, setCountry] = useState(deviceCountryCode);
  const [failure, setFailure] = useState<MessageId>();
  // One for as long as the page is open: it knows what an earlier press has done.
  const [register] = useState(() => createRegistration({ onCreated: reportNewAccount, skipLoginGoal: true }));
  const { control, formState, handleSubmit } = useForm<RegisterValues>({
    resolver: zodResolver(schemaFor(country)),
    mode: "onChange",
    delayError: 800,
    defaultValues: { ...NO_SIGNUP_VALUES, password: "", newsletterStatus: false },
  });
  const { isValid, isSubmitting } = formState;

  const submit = handleSubmit(async ({ password, ...values }) => {
    setFailure(undefined);
    try {
      await register({
        email: values.email,
        password,
        firstName: values.firstname,
        lastName: values.lastname,
        phoneNumber: toE164(values.phoneNumber, country),
        language: deviceCountryCode,
        newsletterSubscription: values.newsletterStatus,
      });
      logProfileCreateAccountAttempt(values);
    } catch (error) {
      setFailure(getRegistrationFailure(error));
      const statusCode = isHttpFailure(error) ? error.response?.status : undefined;
      logProfileCreateAccountAttempt({ ...values, statusCode });
      captureSentryError(error, "Error while creating account");
      return;
    }
    onSuccess();
  });

  return {
    control,
    country,
    setCountry,
    failure,
    isSubmitting,
    canSubmit: isValid && !isSubmitting,
    submit: () => {
      if (!isSubmitting) void submit();
    },
  };
}
