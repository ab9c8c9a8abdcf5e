import { Pressable, StyleSheet } from "react-native";

import { DSText } from "@/design-system/text/DSText";
import { colors } from "@/design-system/theme/tokens";

import type { CountryPhoneEntry } from "./phoneNumbers";

interface CountryPickerItemProps extends CountryPhoneEntry {
  onSelect: (countryCode: string) => void;
}

export function CountryPickerItem({
  countryCode,
  name,
  indicative,
  flag,
  preferred,
  onSelect,
}: CountryPickerItemProps) {
  return (
    <Pressable
      role="button"
      onPress={() => onSelect(countryCode)}
      style={({ pressed }) => [styles.row, preferred && styles.preferred, pressed && styles.pressed]}
    >
      <DSText typo="body2_neutral">{flag}</DSText>
      <DSText typo="body2_neutral">{`${name} (${indicative})`}</DSText>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: "row",
    alignItems: "center",
    gap: 8,
    paddingVertical: 12,
    paddingHorizontal: 16,
    backgroundColor: colors.pureCloud,
  },
  preferred: { backgroundColor: colors.shadowBlack10 },
  pressed: { backgroundColor: "#cccccc" },
});
