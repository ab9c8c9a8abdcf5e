import { StyleSheet, View } from "react-native";

import { DSIcon } from "@/design-system/icons/DSIcon";
import { DSText } from "@/design-system/text/DSText";
import { useIntl } from "@/i18n/intl";

/** Below a price that holds all taxes. */
export function IncludesFees({ isAtStart = false }: { isAtStart?: boolean }) {
  const { formatMessage } = useIntl();
  return (
    <View style={[styles.line, isAtStart && styles.atStart]}>
      <DSIcon name="circle-check" size={12} color="shadowBlack40" />
      <DSText typo="includesFees">{formatMessage({ id: "common.taxesIncluded" })}</DSText>
    </View>
  );
}

const styles = StyleSheet.create({
  line: { flexDirection: "row", alignItems: "center", justifyContent: "flex-end", gap: 4 },
  atStart: { justifyContent: "flex-start" },
});
