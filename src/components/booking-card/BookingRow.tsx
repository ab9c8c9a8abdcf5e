import { StyleSheet } from "react-native";

import { Touchable } from "@/design-system/buttons/Touchable";
import { DSIcon } from "@/design-system/icons/DSIcon";
import type { IconName } from "@/design-system/icons/registry";
import { DSText } from "@/design-system/text/DSText";
import { colors } from "@/design-system/theme/tokens";

interface BookingRowProps {
  icon: IconName;
  /** A finished text. */
  label: string;
  onPress: () => void;
  testID?: string;
}

/** One thing that can be done with a booking, set off from what stands above it on the card. */
export function BookingRow({ icon, label, onPress, testID }: BookingRowProps) {
  return (
    <Touchable onPress={onPress} testID={testID} style={styles.row}>
      <DSIcon name={icon} size={20} />
      <DSText typo="body3_focus" style={styles.label}>
        {label}
      </DSText>
      <DSIcon name="chevron-right" size={14} />
    </Touchable>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: "row",
    alignItems: "center",
    gap: 12,
    paddingTop: 16,
    borderTopWidth: 1,
    borderColor: colors.shadowBlack10,
  },
  label: { flex: 1 },
});
