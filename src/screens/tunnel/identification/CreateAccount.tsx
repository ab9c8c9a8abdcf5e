import { useRef, useState } from "react";
import { StyleSheet, View, type TextInput } from "react-native";
import { z } from "zod";

import { logTunnelIdentificationCreateAccountSignUp } from "@/analytics/events/catalogue";
import { GOALS_IDS, trackKameleoon } from "@/analytics/experiments/goals";
import { createTaggingPlan } from "@/analytics/marketing/useTaggingPlan";
import { newPasswordRule, signupRules } from "@/components/account-forms/accountRules";
import { FormError } from "@/components/account-forms/FormError";
import { NewPasswordInput } from "@/components/account-forms/NewPasswordInput";
import { SignupBaseForm } from "@/components/account-forms/SignupBaseForm";
import { useSignupForm } from "@/components/account-forms/useSignupForm";
import { DSButton } from "@/design-system/buttons/DSButton";
import { openModal } from "@/design-system/modals/modalStack";
import { testIds } from "@/design-system/testIds";
import { DSText } from "@/design-system/text/DSText";
import { useIntl } from "@/i18n/intl";
import { createRegistration } from "@/services/auth/createRegistration";
import { deviceCountryCode } from "@/services/localisation/deviceCountryCode";
import { useScoring } from "@/services/scoring/useScoring";

const ids = testIds.paymentTunnel.signUpBaseForm;

const getSchema = (country: string) => z.object({ ...signupRules(country), password: newPasswordRule });

function tellRegistration(): void {
  useScoring.getState().markScoringActionAsDone("hasCreatedAccount");
  trackKameleoon(GOALS_IDS.SIGN_UP);
  void createTaggingPlan().sendCompletedRegistrationTag("zelmor::tunnel_form");
}

/** A new account, in the middle of the checkout: once signed in, the guest has their order. */
export function CreateAccount() {
  const { formatMessage } = useIntl();
  const passwordInput = useRef<TextInput>(null);
  const [register] = useState(() => createRegistration({ onCreated: tellRegistration }));
  const { control, country, setCountry, failure, isSubmitting, canSubmit, submit } = useSignupForm({
    getSchema,
    defaultValues: { password: "" },
    errorMessage: "Error while creating account",
    send: async ({ email, password, firstname, lastname, phoneNumber }) => {
      logTunnelIdentificationCreateAccountSignUp();
      await register({
        email,
        password,
        firstName: firstname,
        lastName: lastname,
        phoneNumber,
        language: deviceCountryCode,
        newsletterSubscription: false,
      });
      openModal("DSModal", {
        title: formatMessage({ id: "common.account.created.success" }),
        buttons: [{ label: formatMessage({ id: "common.continue" }) }],
      });
    },
  });

  return (
    <View style={styles.form}>
      <DSText typo="title3" role="heading">
        {formatMessage({ id: "common.auth.register.create.account" })}
      </DSText>
      <SignupBaseForm
        control={control}
        selectedCountry={country}
        setSelectedCountry={setCountry}
        nextRef={passwordInput}
        isFromTunnel
      />
      <NewPasswordInput
        control={control}
        name="password"
        inputRef={passwordInput}
        label="common.form.label.password"
        testID={ids.passwordInput}
        onSubmit={() => canSubmit && submit()}
      />
      <FormError text={failure} />
      <DSButton
        label={formatMessage({ id: "common.registration" })}
        isInactive={!canSubmit}
        isLoading={isSubmitting}
        onPress={submit}
        testID={ids.signUpBtn}
      />
      <DSText typo="captionMedium" color="shadowBlack60">
        {formatMessage({ id: "tunnel.register.gdpr.notice" })}
      </DSText>
    </View>
  );
}

const styles = StyleSheet.create({ form: { gap: 24 } });
