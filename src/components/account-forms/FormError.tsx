import { useEffect, useRef } from "react";
import { View } from "react-native";

import { usePageScroll } from "@/components/pages/ScrollPage";
import { SpokenText } from "@/design-system/speech/SpokenText";
import { useIntl } from "@/i18n/intl";

/** For the button under the text. */
const SPACE_BELOW = 100;

/** Why a form wasn't accepted, above its button: a message id or a finished text. Both come into sight. */
export const FormError = ({ text }: { text: string | undefined }) => (text ? <Refusal text={text} /> : null);

function Refusal({ text }: { text: string }) {
  const { formatMessage } = useIntl();
  const { intoSight } = usePageScroll();
  const view = useRef<View>(null);
  useEffect(() => intoSight(view.current, SPACE_BELOW), [intoSight, text]);
  return (
    <View ref={view} collapsable={false}>
      <SpokenText typo="body3_focus" color="hotTangerine">
        {formatMessage({ id: text })}
      </SpokenText>
    </View>
  );
}
