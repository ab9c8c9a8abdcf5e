import { StyleSheet, View, type StyleProp, type ViewStyle } from "react-native";

import { SpokenText } from "@/design-system/speech/SpokenText";
import { colors } from "@/design-system/theme/tokens";
import { useIntl } from "@/i18n/intl";

import { LongWait } from "./LongWait";

interface ChangeWaitProps {
  isWaiting: boolean;
  /** Where it lies, over what can't be used meanwhile: nothing may move under the guest's finger. */
  style: StyleProp<ViewStyle>;
}

/** Why a change of a booking takes so long: its answer is late or lost, and the booking is looked at. */
export const ChangeWait = ({ isWaiting, style }: ChangeWaitProps) =>
  isWaiting && (
    <LongWait>
      <Reason style={style} />
    </LongWait>
  );

function Reason({ style }: Pick<ChangeWaitProps, "style">) {
  const text = useIntl().formatMessage({ id: "reservation.checking" });
  return (
    <View style={[styles.cover, style]}>
      <SpokenText typo="body3_neutral" urgency="polite" style={styles.text}>
        {text}
      </SpokenText>
    </View>
  );
}

const styles = StyleSheet.create({
  cover: { position: "absolute", left: 0, right: 0, backgroundColor: colors.pureCloud },
  text: { textAlign: "center" },
});
