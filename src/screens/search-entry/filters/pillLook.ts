import { StyleSheet, type ViewStyle } from "react-native";

import { colors, radius } from "@/design-system/theme/tokens";

/** Whatever can be chosen on the filter screen shows it by the same colours. */
export const getChoiceColors = (isSelected: boolean): ViewStyle =>
  isSelected ? styles.selected : styles.free;

const styles = StyleSheet.create({
  selected: { borderColor: colors.purpleDawn, backgroundColor: colors.purpleWhite },
  free: { borderColor: colors.shadowBlack10, backgroundColor: colors.purpleWhiteLight },
});

export const pillStyles = StyleSheet.create({
  pill: {
    height: 38,
    flexDirection: "row",
    alignItems: "center",
    gap: 8,
    paddingHorizontal: 16,
    borderWidth: 1,
    borderRadius: radius.full,
  },
  wrap: { flexDirection: "row", flexWrap: "wrap" },
});
