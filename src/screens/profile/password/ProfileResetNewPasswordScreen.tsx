import { zodResolver } from "@hookform/resolvers/zod";
import { useLocalSearchParams, useNavigation, useRouter } from "expo-router";
import { useState } from "react";
import { useForm } from "react-hook-form";
import { StyleSheet, View } from "react-native";
import { z } from "zod";

import { resetUserPassword } from "@/api/users/resetUserPassword";
import { newPasswordRule } from "@/components/account-forms/accountRules";
import { NewPasswordInput } from "@/components/account-forms/NewPasswordInput";
import { FormPage } from "@/components/pages/FormPage";
import { DSButton } from "@/design-system/buttons/DSButton";
import { DSText } from "@/design-system/text/DSText";
import { captureSentryError } from "@/errors/captureSentryError";
import { isSureRefusal } from "@/errors/getFailureKind";
import { useOneAtATime } from "@/hooks";
import { useIntl } from "@/i18n/intl";
import { systemAlert } from "@/platform/system-alert";
import { login } from "@/services/auth/login";
import { tryPassword } from "@/services/auth/tryPassword";
import { useAuthStore } from "@/stores/useAuthStore";

import { leaveProfile } from "../leaveProfile";
import { describeResetRefusal } from "./describeResetRefusal";

const schema = z.object({ password: newPasswordRule });

/** Their session stays: else the next bookings would land in the account of whoever sent the link. */
async function isOtherAccountSignedIn(email: string): Promise<boolean> {
  await useAuthStore.whenLoaded;
  const { isLoggedIn, data } = useAuthStore.getState();
  return isLoggedIn && data?.user.email.toLowerCase() !== email.toLowerCase();
}

/** The signed-in guest's address, if their password is this one by now. The link itself names nobody. */
async function findChangedAccount(password: string): Promise<string | undefined> {
  await useAuthStore.whenLoaded;
  const email = useAuthStore.getState().data?.user.email;
  const answer = email && (await tryPassword(email, password).catch(() => undefined));
  return answer ? email : undefined;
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
  const { errors, isValid } = formState;
  const { isBusy: isSubmitting, run } = useOneAtATime();
  const tell = (id: string, message?: string) => systemAlert.show({ title: formatMessage({ id }), message });
  /** An answer was lost: if the password was changed, the link has served, and is refused from then on. */
  const [mayBeChanged, setMayBeChanged] = useState(false);

  const change = handleSubmit(async ({ password }) => {
    let email: string | undefined;
    try {
      // Without its key the server refuses, and the guest is told.
      ({ email } = await resetUserPassword({ key: key ?? "", data: { password } }));
    } catch (error) {
      captureSentryError(error, "Error while resetting password");
      const isRefused = isSureRefusal(error);
      if (!isRefused) setMayBeChanged(true);
      email = mayBeChanged || !isRefused ? await findChangedAccount(password) : undefined;
      if (!email) return isRefused ? tellRefusal(error) : tellUnsure();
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
    if (isSignedIn) leaveProfile(navigation);
    else router.replace("/profile/login");
  });

  /** Another password may do. Where it is the link that won't, only a new e-mail helps. */
  function tellRefusal(error: unknown): void {
    reset();
    systemAlert.show({
      ...describeResetRefusal(error, mayBeChanged),
      buttons: [
        { label: formatMessage({ id: "common.close" }) },
        {
          label: formatMessage({ id: "common.password.reset.newEmail" }),
          onPress: () => router.navigate("/profile/forgotPassword"),
        },
      ],
    });
  }

  function tellUnsure(): void {
    reset();
    tell("common.password.reset.unsure");
    // A login would end the session of whoever is signed in. From the login, Back leads to another try.
    if (navigation.isFocused() && !useAuthStore.getState().isLoggedIn) router.push("/profile/login");
  }

  const submit = () => {
    if (isValid) void run(change);
  };

  return (
    <FormPage>
      <NewPasswordInput
        isExplained
        control={control}
        name="password"
        label="account.profile.form.label.new.password"
        returnKeyType="send"
        onSubmit={submit}
      />
      {/* The field's own message, which says the same, lies there in its place: the button stays where it is. */}
      <View aria-hidden={!!errors.password} style={[styles.hint, errors.password && styles.covered]}>
        <DSText typo="body3_neutral">
          {formatMessage({ id: "common.form.register.password.rules.hint" })}
        </DSText>
      </View>
      <DSButton
        label={formatMessage({ id: "common.password.reset.title" })}
        isInactive={!isValid || isSubmitting}
        isLoading={isSubmitting}
        onPress={submit}
      />
    </FormPage>
  );
}

const styles = StyleSheet.create({ hint: { marginVertical: 32 }, covered: { opacity: 0 } });
