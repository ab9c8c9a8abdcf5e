import { StyleSheet } from "react-native";

import { Touchable } from "@/design-system/buttons/Touchable";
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
    <Touchable
      onPress={() => onSelect(countryCode)}
      style={[styles.row, preferred && styles.preferred]}
      pressedStyle={styles.pressed}
    >
      <DSText typo="body2_neutral">{flag}</DSText>
      <DSText typo="body2_neutral">{`${name} (${indicative})`}</DSText>
    </Touchable>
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
