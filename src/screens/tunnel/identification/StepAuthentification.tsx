import { StyleSheet, View } from "react-native";

import { logTunnelIdentificationCreateAccountLogin } from "@/analytics/events/catalogue";
import { LoginModalBody } from "@/components/account-forms/LoginModalBody";
import { DSButton } from "@/design-system/buttons/DSButton";
import { DSModalCustom } from "@/design-system/modals/DSModalCustom";
import { useDisclosure } from "@/hooks";
import { useIntl } from "@/i18n/intl";

/** For guests whom nobody knows yet. */
export function StepAuthentification() {
  const { formatMessage } = useIntl();
  const login = useDisclosure();
  return (
    <View style={styles.step}>
      <DSButton
        label={formatMessage({ id: "common.login" })}
        onPress={() => {
          logTunnelIdentificationCreateAccountLogin();
          login.open();
        }}
      />
      <DSModalCustom mode="full" isVisible={login.isOpen} onClose={login.close}>
        <LoginModalBody />
      </DSModalCustom>
    </View>
  );
}

const styles = StyleSheet.create({ step: { gap: 16 } });
