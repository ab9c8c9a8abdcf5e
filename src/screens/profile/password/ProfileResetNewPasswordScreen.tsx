import { zodResolver } from "@hookform/resolvers/zod";
import { useLocalSearchParams, useNavigation, useRouter } from "expo-router";
import { useForm } from "react-hook-form";
import { z } from "zod";

import { resetUserPassword } from "@/api/users/resetUserPassword";
import { newPasswordRule } from "@/components/account-forms/accountRules";
import { FormPage } from "@/components/pages/FormPage";
import { DSButton } from "@/design-system/buttons/DSButton";
import { DSControlledInput } from "@/design-system/inputs/DSControlledInput";
import { DSText } from "@/design-system/text/DSText";
import { captureSentryError } from "@/errors/captureSentryError";
import { useOneAtATime } from "@/hooks";
import { useIntl } from "@/i18n/intl";
import { systemAlert } from "@/platform/system-alert";
import { login } from "@/services/auth/login";
import { useAuthStore } from "@/stores/useAuthStore";

const schema = z.object({ password: newPasswordRule });

/** Their session stays: else the next bookings would land in the account of whoever sent the link. */
async function isOtherAccountSignedIn(email: string): Promise<boolean> {
  await useAuthStore.whenLoaded;
  const { isLoggedIn, data } = useAuthStore.getState();
  return isLoggedIn && data?.user.email.toLowerCase() !== email.toLowerCase();
}

/** Opened from the link of a reset e-mail, whose key it needs. */
export function ProfileResetNewPasswordScreen() {
  const { key } = useLocalSearchParams<{ key?: string }>();
  const router = useRouter();
  const navigation = useNavigation();
  const { formatMessage } = useIntl();
  const { control, formState, handleSubmit, reset } = useForm({
    resolver: zodResolver(schema),
    mode: "onChange",
    delayError: 800,
    defaultValues: { password: "" },
  });
  const { isValid } = formState;
  const { isBusy: isSubmitting, run } = useOneAtATime();
  const tell = (id: string, message?: string) => systemAlert.show({ title: formatMessage({ id }), message });

  const change = handleSubmit(async ({ password }) => {
    let email: string;
    try {
      // Without its key the server refuses, and the guest is told.
      ({ email } = await resetUserPassword({ key: key ?? "", data: { password } }));
    } catch (error) {
      captureSentryError(error, "Error while resetting password");
      reset();
      return tell("common.form.error.password.invalid");
    }
    // Anybody can send a link: the guest sees whose password it was.
    tell("common.message.password.updated", email);
    const isSignedIn =
      (await isOtherAccountSignedIn(email)) ||
      (await login({ data: { username: email, password } }).then(
        () => true,
        () => false,
      ));
    reset();
    // A guest who went elsewhere while the answer was on its way stays there.
    if (!navigation.isFocused()) return;
    if (isSignedIn) router.dismissTo("/(tabs)/profile");
    else router.replace("/profile/login");
  });
  const submit = () => {
    if (isValid) void run(change);
  };

  return (
    <FormPage>
      <DSControlledInput
        control={control}
        name="password"
        label="account.profile.form.label.new.password"
        type="password"
        autoCapitalize="none"
        autoComplete="new-password"
        returnKeyType="send"
        onSubmitEditing={submit}
      />
      <DSText typo="body3_neutral" style={{ marginVertical: 32 }}>
        {formatMessage({ id: "common.form.register.password.rules.hint" })}
      </DSText>
      <DSButton
        label={formatMessage({ id: "common.password.reset.title" })}
        isInactive={!isValid || isSubmitting}
        isLoading={isSubmitting}
        onPress={submit}
      />
    </FormPage>
  );
}
