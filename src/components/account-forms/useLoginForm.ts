import { zodResolver } from "@hookform/resolvers/zod";
import { useState } from "react";
import { useForm } from "react-hook-form";

import { logProfileLoginAttempt } from "@/analytics/events/catalogue";
import { useTaggingPlan } from "@/analytics/marketing/useTaggingPlan";
import { isHttpFailure } from "@/api/clients";
import { describeFailure } from "@/errors/describeFailure";
import { useOneAtATime } from "@/hooks/useOneAtATime";
import { login } from "@/services/auth/login";

import { loginSchema, type LoginValues } from "./loginSchema";

interface LoginFormOptions {
  /** Names the place of the form for the marketing services. */
  loginMethod: `zelmor::${"profile" | "reservation_form" | "tunnel_form"}`;
  onSuccess?: (values: LoginValues) => void;
  onFailure?: () => void;
}

/** What every login form does; the forms themselves only lay it out. */
export function useLoginForm({ loginMethod, onSuccess, onFailure }: LoginFormOptions) {
  const { sendLoginTag } = useTaggingPlan();
  const [failure, setFailure] = useState<string | null>(null);
  const { control, formState, handleSubmit } = useForm<LoginValues>({
    resolver: zodResolver(loginSchema),
    mode: "onChange",
    // Half an address is no mistake yet.
    delayError: 800,
    defaultValues: { username: "", password: "" },
  });
  const { errors, isValid } = formState;
  const { isBusy: isSubmitting, run } = useOneAtATime();

  const logIn = handleSubmit(async (values) => {
    setFailure(null);
    try {
      await login({ data: values });
    } catch (error) {
      logProfileLoginAttempt({ statusCode: isHttpFailure(error) ? error.response?.status : undefined });
      // Only an answer can say that the words were wrong; without one, changing the password would help nobody.
      setFailure(describeFailure(error, { refused: "common.login.error" }).brief);
      onFailure?.();
      return;
    }
    logProfileLoginAttempt({ emailAddress: values.username });
    void sendLoginTag(loginMethod);
    onSuccess?.(values);
  });

  return {
    control,
    /** What to tell the guest, until a field has something to say in the same place. */
    failure: errors.username || errors.password ? null : failure,
    isSubmitting,
    canSubmit: isValid && !isSubmitting,
    /** Also for the keyboard's own key, which can be pressed again while the answer is awaited. */
    submit: () => void run(logIn),
  };
}
