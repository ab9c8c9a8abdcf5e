import { useState } from "react";
import { StyleSheet, View } from "react-native";

import type { TunnelBookingDTO } from "@/api/schemas/booking";
import { ChangeWait } from "@/components/ChangeWait";
import { getCancellationLine } from "@/components/price-breakdown/cancellationLine";
import { useClockAtHotel } from "@/components/price-breakdown/useClockAtHotel";
import { DSButton } from "@/design-system/buttons/DSButton";
import { DSCheckbox } from "@/design-system/inputs/DSCheckbox";
import { DSInput } from "@/design-system/inputs/DSInput";
import { openModal } from "@/design-system/modals/modalStack";
import { testIds } from "@/design-system/testIds";
import { DSText } from "@/design-system/text/DSText";
import { useIntl } from "@/i18n/intl";

import type { CancellationReason } from "./cancelOnce";

const REASONS_OPTIONS = [
  { value: "CHANGE_DATE", label: "booking.cancellation_reason.change_date" },
  { value: "CHANGE_OPTION", label: "booking.cancellation_reason.change_option" },
  { value: "ISSUE_WITH_HOTEL", label: "booking.cancellation_reason.issue_with_hotel" },
  { value: "CHANGED_MY_MIND", label: "booking.cancellation_reason.changed_my_mind" },
  { value: "DUPLICATE_BOOKING", label: "booking.cancellation_reason.duplicate_booking" },
  { value: "MISTAKE_IN_BOOKING", label: "booking.cancellation_reason.mistake_in_booking" },
  { value: "OTHER", label: "booking.cancellation_reason.other" },
] as const;

interface CancelFormProps {
  booking: TunnelBookingDTO;
  isCancelling: boolean;
  /** Called once the guest has confirmed, with the terms that they have read. */
  onSubmit: (reason: CancellationReason, terms: string | undefined) => void;
  onCancel: () => void;
}

export function CancelForm({ booking, isCancelling, onSubmit, onCancel }: CancelFormProps) {
  const intl = useIntl();
  const { formatMessage } = intl;
  const { promotionCode, breakdown } = booking;
  /** Until when it costs nothing, or that nothing comes back. */
  const terms = getCancellationLine(booking, intl, useClockAtHotel(booking));
  // The part paid online comes back as a gift card.
  const hasGiftCardNotice =
    promotionCode?.type === "gift_card_code" && (breakdown?.toBePaidOnline?.customerPrice?.amount ?? 0) > 0;
  const [reasonCode, setReasonCode] = useState("");
  const [reasonMessage, setReasonMessage] = useState("");
  // Not "Cancel", which is what the other button does.
  const wayOut = { label: formatMessage({ id: "common.back" }) };

  function askForConfirmation() {
    openModal("DSModal", {
      title: formatMessage({ id: "booking.cancellation.confirmation" }),
      body: formatMessage({ id: "booking.cancellation.confirmation.subtitle" }),
      buttonsInRow: true,
      buttons: [
        {
          label: formatMessage({ id: "common.button.label.confirm" }),
          testID: testIds.cancelForm.confirmBtn,
          onPress: () => onSubmit({ reasonCode, reasonMessage }, terms?.text),
        },
        wayOut,
      ],
    });
  }

  return (
    <View style={styles.form}>
      {terms && (
        <DSText typo="body3_bold" color={terms.color} style={styles.centred}>
          {terms.text}
        </DSText>
      )}
      {hasGiftCardNotice && (
        <View style={styles.notice}>
          <DSText typo="title4" style={styles.centred}>
            {formatMessage({ id: "common.important_information" })}
          </DSText>
          <DSText typo="body3_neutral" style={styles.centred}>
            {formatMessage({ id: "account.bookings.giftcard.cancellation_notice" })}
          </DSText>
        </View>
      )}
      <DSText typo="title2" role="heading" style={styles.centred}>
        {formatMessage({ id: "account.booking.details.booking.cancel.form.reason" })}
      </DSText>
      <View>
        {REASONS_OPTIONS.map(({ value, label }) => (
          <DSCheckbox
            key={value}
            size="small"
            testID={`${testIds.cancelForm.reason}_${value}`}
            label={formatMessage({ id: label })}
            value={reasonCode === value}
            onClick={() => setReasonCode(value)}
          />
        ))}
      </View>
      <View>
        <DSInput
          multipleLines
          label="account.booking.details.form.cancel.textarea"
          value={reasonMessage}
          onChangeText={setReasonMessage}
        />
        <ChangeWait isWaiting={isCancelling} style={styles.wait} />
      </View>
      <View style={styles.buttons}>
        <DSButton
          testID={testIds.cancelForm.submitBtn}
          label={formatMessage({ id: "account.booking.details.cancel.booking.submit.button" })}
          isInactive={reasonCode === "" || isCancelling}
          isLoading={isCancelling}
          onPress={askForConfirmation}
        />
        <DSButton variant="outlined" {...wayOut} onPress={onCancel} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  form: { gap: 24 },
  notice: { gap: 4 },
  centred: { textAlign: "center" },
  // Over the field, which was sent: on small phones nothing else beside the button is in sight.
  wait: { top: 0, bottom: 0, justifyContent: "flex-end" },
  buttons: { gap: 16 },
});
