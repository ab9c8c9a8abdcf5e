import { useNavigation } from "expo-router";
import { StyleSheet } from "react-native";
import { useSafeAreaInsets } from "react-native-safe-area-context";

import { Touchable } from "@/design-system/buttons/Touchable";
import { DSIcon } from "@/design-system/icons/DSIcon";
import { DSText } from "@/design-system/text/DSText";
import { useIntl } from "@/i18n/intl";
import { closeScreenOnce } from "@/services/navigation/closeScreen";

import { useLeaveToTabs } from "./confirmation/useLeaveToTabs";

/** The way out: back to where the checkout was opened, or from a finished booking to the tabs. */
export function TunnelHeader({ isInConfirmation = false }: { isInConfirmation?: boolean }) {
  const { formatMessage } = useIntl();
  const { top } = useSafeAreaInsets();
  const navigation = useNavigation();
  const leaveToTabs = useLeaveToTabs();
  const leave = isInConfirmation ? leaveToTabs : () => closeScreenOnce(navigation);

  return (
    <Touchable onPress={leave} style={[styles.bar, { paddingTop: top + 16 }]}>
      <DSIcon name={isInConfirmation ? "close" : "chevron-left"} size={18} />
      <DSText typo="title2" style={styles.title}>
        {formatMessage({
          id: isInConfirmation ? "stepper.confirmation" : "tunnel.confirmation.go.back.to.see.hotel",
        })}
      </DSText>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  bar: { flexDirection: "row", alignItems: "center", gap: 12, paddingBottom: 16, paddingHorizontal: 20 },
  title: { flex: 1 },
});
