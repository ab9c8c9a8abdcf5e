import { useState } from "react";
import { StyleSheet, View } from "react-native";

import { confirmSMSCodeBooking } from "@/api/orders/confirmSMSCodeBooking";
import type { TunnelBookingDTO } from "@/api/schemas/booking";
import type { ParentOfferType } from "@/api/schemas/enums";
import { DSButton } from "@/design-system/buttons/DSButton";
import { DSInput } from "@/design-system/inputs/DSInput";
import { toWesternDigits } from "@/design-system/inputs/westernDigits";
import { DSText } from "@/design-system/text/DSText";
import { captureSentryError } from "@/errors/captureSentryError";
import { getErrorDetail } from "@/errors/httpFailures";
import { useOneAtATime } from "@/hooks";
import { useIntl } from "@/i18n/intl";

import { tellUnconfirmed } from "../customization/outcomes";
import { payments } from "../payment/record/payments";
import { toOrder } from "../payment/record/toOrder";

const LENGTH = 4;

const isWrongCode = (error: unknown): boolean =>
  getErrorDetail(error) === "error.booking.invalidSmsValidationCode";

interface SmsCodeProps {
  booking: TunnelBookingDTO;
  offerType: ParentOfferType;
  /** The guest is still there. Whoever has left hears of a failure elsewhere. */
  isOpen: () => boolean;
  /** The button waits for it. */
  onConfirmed: () => unknown;
}

/** The code sent by SMS confirms the booking. */
export function SmsCode({ booking, offerType, isOpen, onConfirmed }: SmsCodeProps) {
  const { formatMessage } = useIntl();
  const [code, setCode] = useState("");
  const [isWrong, setWrong] = useState(false);
  const { isBusy: isSending, run } = useOneAtATime();
  const { bookingUuid, customer } = booking;
  const openOrder = toOrder(booking, offerType);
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
    if (outcome.kind === "booked") await onConfirmed();
    if (outcome.kind !== "failed") return;
    if (isWrongCode(outcome.failure)) setWrong(true);
    else if (isOpen()) tellUnconfirmed(outcome.failure, () => void run(confirm));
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
