import { View } from "react-native";

import { DSText } from "@/design-system/text/DSText";
import { useIntl } from "@/i18n/intl";

/** Why a form wasn't accepted, above its button: a message id or a finished text. */
export function FormError({ text }: { text: string | undefined }) {
  const { formatMessage } = useIntl();
  if (!text) return null;
  return (
    <View role="alert">
      <DSText typo="body3_focus" color="hotTangerine">
        {formatMessage({ id: text })}
      </DSText>
    </View>
  );
}
