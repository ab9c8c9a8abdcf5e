import { StyleSheet, View } from "react-native";

import { FormModal } from "@/components/pages/FormModal";
import { DSButton } from "@/design-system/buttons/DSButton";
import { DSControlledInput } from "@/design-system/inputs/DSControlledInput";
import { DSText } from "@/design-system/text/DSText";
import { useIntl } from "@/i18n/intl";

import { useResend } from "./useResend";

interface ConfirmationModalProps {
  isVisible: boolean;
  onClose: () => void;
  bookingUuid: string;
  customerEmail: string;
}

/** Asks where to send the confirmation again. */
export function ConfirmationModal({ isVisible, onClose, ...booking }: ConfirmationModalProps) {
  const { formatMessage } = useIntl();
  const { control, isSending, canSend, send } = useResend({ ...booking, onSent: onClose });
  return (
    <FormModal
      label={formatMessage({ id: "account.booking.details.form.send.back.confirmation.title" })}
      isVisible={isVisible}
      onClose={onClose}
    >
      <View style={styles.form}>
        <DSText typo="title2" role="heading" style={styles.title}>
          {formatMessage({ id: "account.booking.details.form.send.back.confirmation.title" })}
        </DSText>
        <DSControlledInput
          control={control}
          name="email"
          label="common.form.label.email"
          placeholder="common.form.label.email"
          inputMode="email"
          autoComplete="email"
          autoCapitalize="none"
          autoCorrect={false}
          onSubmitEditing={send}
        />
        <DSButton
          label={formatMessage({ id: "common.send" })}
          isInactive={!canSend}
          isLoading={isSending}
          onPress={send}
        />
      </View>
    </FormModal>
  );
}

const styles = StyleSheet.create({
  form: { gap: 40, paddingTop: 40 },
  title: { textAlign: "center" },
});
