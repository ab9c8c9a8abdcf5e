import { useEffect, useRef } from "react";
import { View } from "react-native";

import { usePageScroll } from "@/components/pages/ScrollPage";
import { DSText } from "@/design-system/text/DSText";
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
    <View ref={view} collapsable={false} role="alert">
      <DSText typo="body3_focus" color="hotTangerine">
        {formatMessage({ id: text })}
      </DSText>
    </View>
  );
}
