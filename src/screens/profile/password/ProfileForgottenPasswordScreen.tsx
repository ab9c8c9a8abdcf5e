import { StyleSheet, View } from "react-native";

import { ForgottenPasswordForm } from "@/components/account-forms/ForgottenPasswordForm";
import { FormPage } from "@/components/pages/FormPage";
import { PageTitle } from "@/components/pages/PageTitle";
import { DSText } from "@/design-system/text/DSText";
import { useIntl } from "@/i18n/intl";

import { ForgottenPasswordIllustration } from "./ForgottenPasswordIllustration";

export function ProfileForgottenPasswordScreen() {
  const { formatMessage } = useIntl();
  return (
    <FormPage>
      <View style={styles.illustration}>
        <ForgottenPasswordIllustration />
      </View>
      <PageTitle style={styles.title}>{formatMessage({ id: "common.password.forgotten" })}</PageTitle>
      <DSText typo="body3_neutral" style={styles.notice}>
        {formatMessage({ id: "common.password.forgotten.notice" })}
      </DSText>
      <ForgottenPasswordForm />
    </FormPage>
  );
}

const styles = StyleSheet.create({
  illustration: { alignItems: "center" },
  title: { textAlign: "center", marginTop: 16 },
  notice: { textAlign: "center", marginTop: 8, marginBottom: 28 },
});
