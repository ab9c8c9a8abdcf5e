import { useState } from "react";
import { StyleSheet } from "react-native";

import { DSButton } from "@/design-system/buttons/DSButton";
import { DSLink } from "@/design-system/display/DSLink";
import { DSText } from "@/design-system/text/DSText";
import { useIntl } from "@/i18n/intl";
import { productAnalytics } from "@/platform/product-analytics";

import { ForgottenPasswordForm } from "./ForgottenPasswordForm";
import { LoginFields } from "./LoginFields";
import type { LoginValues } from "./loginSchema";
import { useLoginForm } from "./useLoginForm";

interface LoginModalBodyProps {
  /** Shown over the bookings, not in the checkout. */
  fromReservation?: boolean;
  /** Runs after a login; nothing waits for it. */
  onComplete?: (values: LoginValues) => void;
}

/** The login inside a `FormModal`. */
export function LoginModalBody({ fromReservation = false, onComplete }: LoginModalBodyProps) {
  const { formatMessage } = useIntl();
  const [isForgotten, setForgotten] = useState(false);
  const tell = (didSucceed: boolean) => productAnalytics.track("bookings__login_submit", { didSucceed });
  const { control, failure, isSubmitting, canSubmit, submit } = useLoginForm({
    loginMethod: fromReservation ? "zelmor::reservation_form" : "zelmor::tunnel_form",
    onSuccess: (values) => {
      tell(true);
      onComplete?.(values);
    },
    onFailure: () => tell(false),
  });

  return (
    <>
      <DSText typo="title2" role="heading" style={styles.title}>
        {formatMessage({ id: isForgotten ? "common.password.forgotten" : "common.login" })}
      </DSText>
      {isForgotten ? (
        <ForgottenPasswordForm onBack={() => setForgotten(false)} />
      ) : (
        <>
          <LoginFields
            control={control}
            failure={failure}
            onSubmit={submit}
            emailTestID="profile-login-username-testid"
          />
          <DSButton
            label={formatMessage({ id: "common.myProfile.connexion" })}
            isInactive={!canSubmit}
            isLoading={isSubmitting}
            onPress={submit}
            style={styles.button}
          />
          <DSLink
            label="common.password.forgotten"
            size="large"
            onPress={() => setForgotten(true)}
            style={styles.link}
          />
        </>
      )}
    </>
  );
}

const styles = StyleSheet.create({
  title: { textAlign: "center", marginBottom: 24 },
  // Below a refusal of two lines.
  button: { marginTop: 48 },
  link: { alignSelf: "center", marginTop: 28 },
});
