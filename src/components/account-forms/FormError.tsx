import { View } from "react-native";

import { DSText } from "@/design-system/text/DSText";
import { useIntl } from "@/i18n/intl";
import type { MessageId } from "@/i18n/messages/en";

/** Why a form wasn't accepted, above its button. */
export function FormError({ id }: { id: MessageId | undefined }) {
  const { formatMessage } = useIntl();
  if (!id) return null;
  return (
    <View role="alert">
      <DSText typo="body3_focus" color="hotTangerine">
        {formatMessage({ id }).trim()}
      </DSText>
    </View>
  );
}
