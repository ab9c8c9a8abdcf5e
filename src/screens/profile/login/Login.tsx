import { StyleSheet, View } from "react-native";

import { LoginFields } from "@/components/account-forms/LoginFields";
import { useLoginForm } from "@/components/account-forms/useLoginForm";
import { FormPage } from "@/components/pages/FormPage";
import { PageTitle } from "@/components/pages/PageTitle";
import { DSButton } from "@/design-system/buttons/DSButton";
import { DSLink } from "@/design-system/display/DSLink";
import { testIds } from "@/design-system/testIds";
import { useIntl } from "@/i18n/intl";

import { WelcomeBackIllustration } from "./WelcomeBackIllustration";

interface LoginProps {
  onSuccess: () => void;
  onForgotPassword: () => void;
}

export function Login({ onSuccess, onForgotPassword }: LoginProps) {
  const { formatMessage } = useIntl();
  const { control, failure, isSubmitting, canSubmit, submit } = useLoginForm({
    loginMethod: "zelmor::profile",
    onSuccess,
  });

  return (
    <FormPage>
      <View style={styles.illustration}>
        <WelcomeBackIllustration />
      </View>
      <PageTitle style={styles.title}>{formatMessage({ id: "login_page.title" })}</PageTitle>
      <LoginFields
        control={control}
        failure={failure}
        onSubmit={submit}
        emailTestID={testIds.profile.login.emailInput}
        passwordTestID={testIds.profile.login.passwordInput}
      />
      <DSLink label="common.password.forgotten" size="large" onPress={onForgotPassword} style={styles.link} />
      <DSButton
        label={formatMessage({ id: "common.myProfile.connexion" })}
        isInactive={!canSubmit}
        isLoading={isSubmitting}
        onPress={submit}
        testID={testIds.profile.login.submitBtn}
      />
    </FormPage>
  );
}

const styles = StyleSheet.create({
  illustration: { alignItems: "center" },
  title: { textAlign: "center", marginTop: 16, marginBottom: 24 },
  // Below a refusal of two lines.
  link: { alignSelf: "center", marginTop: 48, marginBottom: 24 },
});
