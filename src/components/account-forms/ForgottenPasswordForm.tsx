import { zodResolver } from "@hookform/resolvers/zod";
import { useEffect, useState } from "react";
import { useForm } from "react-hook-form";
import { StyleSheet, View } from "react-native";
import { z } from "zod";

import { logProfileLoginForgotPasswordCta } from "@/analytics/events/catalogue";
import { isHttpFailure } from "@/api/clients";
import { askResetUserPassword } from "@/api/users/askResetUserPassword";
import { DSButton } from "@/design-system/buttons/DSButton";
import { DSLink } from "@/design-system/display/DSLink";
import { DSControlledInput } from "@/design-system/inputs/DSControlledInput";
import { SpokenText } from "@/design-system/speech/SpokenText";
import { captureSentryError } from "@/errors/captureSentryError";
import { describeFailure } from "@/errors/describeFailure";
import { useOneAtATime } from "@/hooks/useOneAtATime";
import { useIntl } from "@/i18n/intl";

import { emailRule } from "./accountRules";
import { FormError } from "./FormError";

const schema = z.object({ email: emailRule });

/** After a link was sent, another one has to wait. */
const PAUSE_MS = 10_000;

interface ForgottenPasswordFormProps {
  /** Where the form took the place of another. */
  onBack?: () => void;
}

/** Asks for an e-mail with a link that sets a new password. */
export function ForgottenPasswordForm({ onBack }: ForgottenPasswordFormProps) {
  const { formatMessage } = useIntl();
  const [{ sentTo, failure }, setStatus] = useState<{ sentTo?: string; failure?: string }>({});
  const { control, formState, handleSubmit, reset } = useForm({
    resolver: zodResolver(schema),
    mode: "onChange",
    delayError: 800,
    defaultValues: { email: "" },
  });
  const { isBusy: isSubmitting, run } = useOneAtATime();
  useEffect(() => {
    if (!sentTo) return;
    const timer = setTimeout(() => setStatus({}), PAUSE_MS);
    return () => clearTimeout(timer);
  }, [sentTo]);

  const ask = handleSubmit(async ({ email }) => {
    try {
      await askResetUserPassword({ data: { emailAddress: email } });
      setStatus({ sentTo: email });
      logProfileLoginForgotPasswordCta({ emailAddress: email });
      reset();
    } catch (error) {
      logProfileLoginForgotPasswordCta({
        statusCode: isHttpFailure(error) ? error.response?.status : undefined,
      });
      setStatus({ failure: describeFailure(error).brief });
      captureSentryError(error, "Error while asking reset password");
    }
  });
  const canSubmit = formState.isValid && !isSubmitting && !sentTo;

  return (
    <View style={styles.form}>
      <DSControlledInput
        control={control}
        name="email"
        label="common.form.label.email"
        placeholder="common.form.label.email"
        keyboardType="email-address"
        autoCapitalize="none"
        autoCorrect={false}
        autoComplete="email"
        returnKeyType="send"
        onSubmitEditing={() => canSubmit && void run(ask)}
      />
      <FormError text={failure} />
      {sentTo && (
        <SpokenText urgency="polite" typo="body4_neutral" style={styles.centred}>
          {formatMessage({ id: "common.password.forgotten.email.sent.to.reset" }, { email: sentTo })}
        </SpokenText>
      )}
      <DSButton
        label={formatMessage({ id: "common.send" })}
        isInactive={!canSubmit}
        isLoading={isSubmitting}
        onPress={() => void run(ask)}
      />
      {onBack && <DSLink label="common.back" isUnderlined onPress={onBack} style={styles.back} />}
    </View>
  );
}

const styles = StyleSheet.create({
  // A field's own message lies in the gap below it.
  form: { gap: 32 },
  centred: { textAlign: "center" },
  back: { alignSelf: "center" },
});
