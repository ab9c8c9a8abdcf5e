import { View } from "react-native";

import { useIntoSight } from "@/components/pages/useIntoSight";
import { SpokenText } from "@/design-system/speech/SpokenText";

/** Why the last press didn't lead to a booking; gone at the next. The text is a finished one. */
export const PaymentFailure = ({ text }: { text: string | undefined }) =>
  text ? <Refusal text={text} /> : null;

function Refusal({ text }: { text: string }) {
  return (
    <View ref={useIntoSight(text)} collapsable={false}>
      <SpokenText typo="body3_neutral" color="watermelon120">
        {text}
      </SpokenText>
    </View>
  );
}
