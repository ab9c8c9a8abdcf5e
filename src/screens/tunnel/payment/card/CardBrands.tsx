import { StyleSheet, View } from "react-native";

import { DSText } from "@/design-system/text/DSText";
import { colors } from "@/design-system/theme/tokens";

/** Names on plates: the logos belong to their owners. */
const BRANDS = ["Mastercard", "Visa", "American Express", "CB"];

export function CardBrands() {
  return (
    <View style={styles.row}>
      {BRANDS.map((name) => (
        <View key={name} style={styles.plate}>
          <DSText typo="captionSmall_focus">{name}</DSText>
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: "row", flexWrap: "wrap", gap: 8 },
  plate: {
    paddingVertical: 4,
    paddingHorizontal: 8,
    borderRadius: 4,
    borderWidth: 1,
    borderColor: colors.shadowBlack20,
  },
});
