import { useRef } from "react";
import { StyleSheet, View } from "react-native";

import {
  logTunnelIdentificationCreateAccountContinueWithoutAccount,
  logTunnelIdentificationCreateAccountLogin,
} from "@/analytics/events/catalogue";
import { LoginModalBody } from "@/components/account-forms/LoginModalBody";
import { FormModal } from "@/components/pages/FormModal";
import { DSButton } from "@/design-system/buttons/DSButton";
import { openModal } from "@/design-system/modals/modalStack";
import { testIds } from "@/design-system/testIds";
import { useDisclosure } from "@/hooks";
import { useIntl } from "@/i18n/intl";

import { useCheckout, useCheckoutState } from "../checkout/CheckoutProvider";
import { getOrderRefusal } from "../checkout/orderRefusal";
import { CreateAccount } from "./CreateAccount";
import { GuestModalBody } from "./GuestModalBody";

/** For guests whom nobody knows yet. Who signs in here gets their order from the checkout itself. */
export function StepAuthentification() {
  const { formatMessage } = useIntl();
  const checkout = useCheckout();
  const isOrdering = useCheckoutState(({ awaited }) => awaited?.kind === "guestOrder");
  const login = useDisclosure();
  const guestForm = useDisclosure();
  const isGuestWaiting = useRef(false);

  function openGuestForm() {
    logTunnelIdentificationCreateAccountContinueWithoutAccount();
    isGuestWaiting.current = true;
    guestForm.open();
  }

  function closeGuestForm() {
    isGuestWaiting.current = false;
    guestForm.close();
  }

  return (
    <View style={styles.step}>
      <View style={styles.ways}>
        <DSButton
          label={formatMessage({ id: "common.login" })}
          isInactive={isOrdering}
          onPress={() => {
            logTunnelIdentificationCreateAccountLogin();
            login.open();
          }}
        />
        <DSButton
          variant="outlined"
          label={formatMessage({ id: "tunnel.register.button.continue.as.guest" })}
          onPress={openGuestForm}
          testID={testIds.paymentTunnel.continueAsGuestBtn}
        />
      </View>
      <CreateAccount />
      <FormModal label={formatMessage({ id: "common.login" })} isVisible={login.isOpen} onClose={login.close}>
        <LoginModalBody />
      </FormModal>
      <FormModal
        label={formatMessage({ id: "tunnel.register.button.continue.as.guest" })}
        isVisible={guestForm.isOpen}
        onClose={closeGuestForm}
      >
        <GuestModalBody
          isOrdering={isOrdering}
          onSuccess={async ({ firstname, lastname, phoneNumber, customerUuid }) => {
            // Who has closed the form meanwhile wants no order; it is still there while it slides away.
            if (!isGuestWaiting.current) return;
            try {
              await checkout.orderAsGuest({
                guestFirstName: firstname,
                guestLastName: lastname,
                guestPhoneNumber: phoneNumber,
                customerUuid,
              });
            } catch (error) {
              const { codeText, detailText } = getOrderRefusal(error, checkout.context.ratePlan.name);
              openModal("DSModal", {
                title: codeText ?? detailText,
                buttons: [{ label: formatMessage({ id: "common.continue" }) }],
              });
            }
          }}
        />
      </FormModal>
    </View>
  );
}

const styles = StyleSheet.create({
  step: { gap: 32 },
  ways: { gap: 16 },
});
