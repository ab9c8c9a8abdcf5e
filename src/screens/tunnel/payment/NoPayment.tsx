import { useNavigation } from "expo-router";

import { DSButton } from "@/design-system/buttons/DSButton";
import { DSText } from "@/design-system/text/DSText";
import { useIntl } from "@/i18n/intl";
import { closeScreenOnce } from "@/services/navigation/closeScreen";

/** No vendor can take this payment: the hotel's other offers may go better. */
export function NoPayment() {
  const { formatMessage } = useIntl();
  const navigation = useNavigation();
  return (
    <>
      <DSText typo="body2_neutral">{formatMessage({ id: "tunnel.payment.impossible" })}</DSText>
      <DSButton
        label={formatMessage({ id: "tunnel.information.modal.error.cta" })}
        onPress={() => closeScreenOnce(navigation)}
      />
    </>
  );
}
