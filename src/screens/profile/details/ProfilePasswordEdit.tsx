import { useRef } from "react";
import { StyleSheet, View, type TextInput } from "react-native";
import { z } from "zod";

import { logProfileSeeMyProfileChangePasswordCta } from "@/analytics/events/catalogue";
import { isHttpFailure } from "@/api/clients";
import { newPasswordRule } from "@/components/account-forms/accountRules";
import { NewPasswordInput } from "@/components/account-forms/NewPasswordInput";
import { DSControlledInput } from "@/design-system/inputs/DSControlledInput";
import { captureSentryError } from "@/errors/captureSentryError";
import { useIntl } from "@/i18n/intl";
import { systemAlert } from "@/platform/system-alert";
import { changePassword } from "@/services/auth/changePassword";
import { isTokenRefused } from "@/services/auth/isTokenRefused";
import type { AuthData } from "@/stores/useAuthStore";

import { describePasswordFailure, getPasswordRefusal } from "./passwordRefusal";
import { SaveButton } from "./SaveButton";
import { useDetailForm } from "./useDetailForm";

const schema = z.object({
  password: z.string().min(1, "common.field.required"),
  newPassword: newPasswordRule,
});

/** Stays open when the password has been changed. */
export function ProfilePasswordEdit({ userData }: { userData: AuthData }) {
  const { formatMessage } = useIntl();
  const newPasswordInput = useRef<TextInput>(null);
  const { control, submit } = useDetailForm(
    schema,
    { password: "", newPassword: "" },
    async ({ password, newPassword }, empty) => {
      try {
        await changePassword({ oldPassword: password, newPassword });
      } catch (error) {
        const statusCode = isHttpFailure(error) ? error.response?.status : undefined;
        logProfileSeeMyProfileChangePasswordCta({ statusCode });
        // A session that has run out has an alert of its own.
        if (isTokenRefused(error, userData.tokenBase64)) return;
        if (!getPasswordRefusal(error)) captureSentryError(error, "Error while updating password");
        systemAlert.show({ title: describePasswordFailure(error) });
        return;
      }
      logProfileSeeMyProfileChangePasswordCta({});
      systemAlert.show({ title: formatMessage({ id: "common.message.password.updated" }) });
      empty();
    },
  );

  return (
    <View style={styles.fields}>
      <DSControlledInput
        control={control}
        name="password"
        label="account.profile.form.label.old.password"
        type="password"
        autoComplete="current-password"
        returnKeyType="next"
        submitBehavior="submit"
        onSubmitEditing={() => newPasswordInput.current?.focus()}
      />
      <NewPasswordInput
        control={control}
        name="newPassword"
        inputRef={newPasswordInput}
        label="account.profile.form.label.new.password"
        onSubmit={submit}
      />
      <SaveButton control={control} onPress={submit} />
    </View>
  );
}

// A field's own message lies in the gap below it.
const styles = StyleSheet.create({ fields: { gap: 32 } });
