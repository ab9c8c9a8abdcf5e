import { zodResolver } from "@hookform/resolvers/zod";
import { useState } from "react";
import { useForm, type DefaultValues } from "react-hook-form";
import type { z } from "zod";

import { toE164 } from "@/design-system/inputs/phoneNumbers";
import { captureSentryError } from "@/errors/captureSentryError";
import { useOneAtATime } from "@/hooks/useOneAtATime";
import { locales } from "@/platform/locales";

import { NO_SIGNUP_VALUES, type SignupValues } from "./accountRules";
import { getRegistrationError } from "./getRegistrationError";

interface SignupFormOptions<Values extends SignupValues> {
  /** The rules, for the country of the phone field. */
  getSchema: (country: string) => z.ZodType<Values, Values>;
  /** What the form holds beside the fields of `SignupBaseForm`. */
  defaultValues: Omit<Values, keyof SignupValues>;
  /**
   * Gets the checked values, the phone number in E.164 form, and as it was typed. What it throws is told as a refused
   * registration.
   */
  send: (values: Values, typedNumber: string) => Promise<void>;
  /** Under which text a failure is reported. */
  errorMessage: string;
}

/** What every form around `SignupBaseForm` does. */
export function useSignupForm<Values extends SignupValues>({
  getSchema,
  defaultValues,
  send,
  errorMessage,
}: SignupFormOptions<Values>) {
  const [country, setCountry] = useState(() => locales.country() ?? "FR");
  const [failure, setFailure] = useState<string>();
  const { control, formState, handleSubmit } = useForm<Values>({
    resolver: zodResolver(getSchema(country)),
    mode: "onChange",
    // Half an address is no mistake yet.
    delayError: 800,
    defaultValues: { ...NO_SIGNUP_VALUES, ...defaultValues } as DefaultValues<Values>,
  });
  const { isBusy: isSubmitting, run } = useOneAtATime();

  const register = handleSubmit(async (values) => {
    setFailure(undefined);
    try {
      const { phoneNumber } = values;
      await send({ ...values, phoneNumber: toE164(phoneNumber, country) }, phoneNumber);
    } catch (error) {
      captureSentryError(error, errorMessage);
      setFailure(getRegistrationError(error));
    }
  });

  return {
    control,
    country,
    setCountry,
    /** What to tell the guest. */
    failure,
    isSubmitting,
    canSubmit: formState.isValid && !isSubmitting,
    /** Also for the keyboard's own key, which can be pressed again while the answer is awaited. */
    submit: () => void run(register),
  };
}
