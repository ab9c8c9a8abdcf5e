import { useState } from "react";
import { StyleSheet, View } from "react-native";

import { confirmSMSCodeBooking } from "@/api/orders/confirmSMSCodeBooking";
import type { ParentOfferType } from "@/api/schemas/enums";
import { DSButton } from "@/design-system/buttons/DSButton";
import { DSInput } from "@/design-system/inputs/DSInput";
import { toWesternDigits } from "@/design-system/inputs/westernDigits";
import { DSText } from "@/design-system/text/DSText";
import { captureSentryError } from "@/errors/captureSentryError";
import { getErrorDetail } from "@/errors/httpFailures";
import { useOneAtATime } from "@/hooks";
import { useIntl } from "@/i18n/intl";

import { useCheckout, useCheckoutState } from "../checkout/CheckoutProvider";
import { tellUnconfirmed } from "../customization/outcomes";
import { payments } from "../payment/record/payments";
import { toOrder } from "../payment/record/toOrder";
import { Step } from "../stepper/steps";

const LENGTH = 4;

const isWrongCode = (error: unknown): boolean =>
  getErrorDetail(error) === "error.booking.invalidSmsValidationCode";

/** The code sent by SMS confirms the booking. */
export function StepSMSVerification({ offerType }: { offerType: ParentOfferType }) {
  const { formatMessage } = useIntl();
  const checkout = useCheckout();
  const order = useCheckoutState((state) => state.order);
  const [code, setCode] = useState("");
  const [isWrong, setWrong] = useState(false);
  const { isBusy: isSending, run } = useOneAtATime();
  if (!order) return null;
  const { bookingUuid, customer } = order;
  const openOrder = toOrder(order, offerType);
  const canSubmit = code.length === LENGTH && !isSending;

  async function confirm() {
    setWrong(false);
    const data = { confirmationCode: code };
    const outcome = await payments.confirm(openOrder, () =>
      confirmSMSCodeBooking({ bookingUuid, data }).catch((error: unknown) => {
        captureSentryError(error, "Error while confirming SMS code");
        throw error;
      }),
    );
    // The confirmation opens by itself.
    if (outcome.kind === "booked") checkout.setStep(Step.CONFIRMATION);
    if (outcome.kind !== "failed") return;
    if (isWrongCode(outcome.failure)) setWrong(true);
    // Whoever has left hears of it elsewhere.
    else if (checkout.isOpen()) tellUnconfirmed(outcome.failure, () => void run(confirm));
  }
  const submit = () => {
    if (canSubmit) void run(confirm);
  };

  return (
    <View style={styles.step}>
      <DSText typo="body3_neutral" style={styles.centred}>
        {formatMessage(
          { id: "tunnel.sms.confirmation.phoneNumber.code.notice" },
          { phoneNumber: customer?.phoneNumber ?? "" },
        )}
      </DSText>
      <DSInput
        aria-label={formatMessage({ id: "stepper.sms_confirmation" })}
        placeholder="• • • •"
        keyboardType="number-pad"
        autoComplete="one-time-code"
        maxLength={LENGTH}
        value={code}
        onChangeText={(typed) => {
          setCode(toWesternDigits(typed));
          setWrong(false);
        }}
        error={isWrong ? "error.booking.invalidSmsValidationCode" : undefined}
        onSubmitEditing={submit}
      />
      <DSButton
        label={formatMessage({ id: "tunnel.sms.confirmation.button.label.validate.my.booking" })}
        isInactive={!canSubmit}
        isLoading={isSending}
        onPress={submit}
      />
    </View>
  );
}

const styles = StyleSheet.create({ step: { gap: 32 }, centred: { textAlign: "center" } });
