import { useNavigation } from "expo-router";
import { StyleSheet, View } from "react-native";
import { useSafeAreaInsets } from "react-native-safe-area-context";

import { Touchable } from "@/design-system/buttons/Touchable";
import { DSIcon } from "@/design-system/icons/DSIcon";
import { DSText } from "@/design-system/text/DSText";
import { colors } from "@/design-system/theme/tokens";
import { useIntl } from "@/i18n/intl";
import { closeScreenOnce } from "@/services/navigation/closeScreen";

import { useLeaveConfirmation } from "./confirmation/useLeaveConfirmation";

/** The way out: back to where the checkout was opened, or from a finished booking to the tabs. */
export function TunnelHeader({ isInConfirmation = false }: { isInConfirmation?: boolean }) {
  const { formatMessage } = useIntl();
  const { top } = useSafeAreaInsets();
  const navigation = useNavigation();
  const leaveConfirmation = useLeaveConfirmation();
  const leave = isInConfirmation ? leaveConfirmation : () => closeScreenOnce(navigation);

  const barStyle = [styles.bar, { paddingTop: top + 16 }];
  if (!isInConfirmation) {
    return (
      <Touchable onPress={leave} style={barStyle}>
        <DSIcon name="chevron-left" size={18} />
        <DSText typo="title2" style={styles.title}>
          {formatMessage({ id: "tunnel.confirmation.go.back.to.see.hotel" })}
        </DSText>
      </Touchable>
    );
  }
  return (
    <View>
      {/* The whole bar, as in the checkout, though a heading can't stand in a button. */}
      <Touchable
        aria-label={formatMessage({ id: "common.close" })}
        onPress={leave}
        style={StyleSheet.absoluteFill}
        pressedStyle={styles.pressed}
      />
      <View style={[barStyle, styles.untouched]}>
        <DSIcon name="close" size={18} />
        <DSText typo="title2" role="heading" style={styles.title}>
          {formatMessage({ id: "stepper.confirmation" })}
        </DSText>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  bar: { flexDirection: "row", alignItems: "center", gap: 12, paddingBottom: 16, paddingHorizontal: 20 },
  title: { flex: 1 },
  untouched: { pointerEvents: "none" },
  pressed: { backgroundColor: colors.shadowBlack5 },
});
