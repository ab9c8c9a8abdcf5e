import { View } from "react-native";

import { useIntoSight } from "@/components/pages/useIntoSight";
import { SpokenText } from "@/design-system/speech/SpokenText";
import { useIntl } from "@/i18n/intl";

/** Why a form or a payment wasn't accepted, above the button: a message id or a finished text. */
export const FormError = ({ text }: { text: string | undefined }) => (text ? <Refusal text={text} /> : null);

function Refusal({ text }: { text: string }) {
  const { formatMessage } = useIntl();
  return (
    <View ref={useIntoSight(text)} collapsable={false}>
      <SpokenText typo="body3_focus" color="hotTangerine">
        {formatMessage({ id: text })}
      </SpokenText>
    </View>
  );
}
