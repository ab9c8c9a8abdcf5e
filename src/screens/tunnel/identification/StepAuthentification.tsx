import { useRef, useState } from "react";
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

import { useCheckout } from "../checkout/CheckoutProvider";
import { getOrderRefusal } from "../checkout/orderRefusal";
import { CreateAccount } from "./CreateAccount";
import { GuestModalBody } from "./GuestModalBody";

/** For guests whom nobody knows yet. Who signs in here gets their order from the checkout itself. */
export function StepAuthentification() {
  const { formatMessage } = useIntl();
  const checkout = useCheckout();
  const login = useDisclosure();
  const guestForm = useDisclosure();
  const isGuestWaiting = useRef(false);
  /** Each opening has a form of its own: the one before may still slide away, busy with what nobody wants any more. */
  const [visit, setVisit] = useState(0);

  function openGuestForm() {
    logTunnelIdentificationCreateAccountContinueWithoutAccount();
    isGuestWaiting.current = true;
    setVisit((last) => last + 1);
    guestForm.open();
  }

  function closeGuestForm() {
    isGuestWaiting.current = false;
    guestForm.close();
    checkout.dropGuestOrder();
  }

  return (
    <View style={styles.step}>
      <View style={styles.ways}>
        <DSButton
          label={formatMessage({ id: "common.login" })}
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
          key={visit}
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
