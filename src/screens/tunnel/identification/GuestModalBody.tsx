import { useEffect, useRef } from "react";
import { StyleSheet, View } from "react-native";
import { z } from "zod";

import { logTunnelIdentificationContinueWithoutAccountContinue } from "@/analytics/events/catalogue";
import { registerAnonymousUser } from "@/api/users/registerAnonymousUser";
import { signupRules, type SignupValues } from "@/components/account-forms/accountRules";
import { FormError } from "@/components/account-forms/FormError";
import { SignupBaseForm } from "@/components/account-forms/SignupBaseForm";
import { useSignupForm } from "@/components/account-forms/useSignupForm";
import { DSButton } from "@/design-system/buttons/DSButton";
import { testIds } from "@/design-system/testIds";
import { DSText } from "@/design-system/text/DSText";
import { useIntl } from "@/i18n/intl";
import { deviceCountryCode } from "@/services/localisation/deviceCountryCode";

interface GuestModalBodyProps {
  /** The phone number in E.164 form. The form is busy until this settles, and tells nothing of its failures. */
  onSuccess: (guest: SignupValues & { customerUuid: string }) => Promise<void>;
}

const getSchema = (country: string) => z.object(signupRules(country));

/** For guests who want no account, inside a `FormModal`: the server knows them by an anonymous one. */
export function GuestModalBody({ onSuccess }: GuestModalBodyProps) {
  const { formatMessage } = useIntl();
  const isOpen = useRef(false);
  useEffect(() => {
    isOpen.current = true;
    return () => {
      isOpen.current = false;
    };
  }, []);
  const { control, country, setCountry, failure, isSubmitting, canSubmit, submit } = useSignupForm({
    getSchema,
    defaultValues: {},
    errorMessage: "Error while registering guest",
    send: async (guest) => {
      logTunnelIdentificationContinueWithoutAccountContinue();
      const { email, firstname, lastname, phoneNumber } = guest;
      const customer = await registerAnonymousUser({
        data: {
          email,
          firstName: firstname,
          lastName: lastname,
          phoneNumber,
          language: deviceCountryCode,
        },
      });
      if (isOpen.current) await onSuccess({ ...guest, customerUuid: customer.accountId });
    },
  });

  return (
    <View style={styles.form}>
      <DSText typo="title2" role="heading" style={styles.title}>
        {formatMessage({ id: "tunnel.register.button.continue.as.guest" })}
      </DSText>
      <SignupBaseForm
        control={control}
        selectedCountry={country}
        setSelectedCountry={setCountry}
        isFromTunnel
      />
      <FormError text={failure} />
      <DSButton
        label={formatMessage({ id: "common.continue" })}
        isInactive={!canSubmit}
        isLoading={isSubmitting}
        onPress={submit}
        testID={testIds.paymentTunnel.signUpBaseForm.signUpBtn}
      />
      <DSText typo="captionMedium" color="shadowBlack60">
        {formatMessage({ id: "tunnel.register.gdpr.notice" })}
      </DSText>
    </View>
  );
}

const styles = StyleSheet.create({
  form: { gap: 24 },
  title: { textAlign: "center" },
});
