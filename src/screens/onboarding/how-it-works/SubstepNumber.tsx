import { StyleSheet, View } from "react-native";

import { DSText } from "@/design-system/text/DSText";
import { colors, fonts } from "@/design-system/theme/tokens";

export function SubstepNumber({ number }: { number: number }) {
  return (
    <View style={styles.badge}>
      <DSText color="pureCloud" style={styles.number}>
        {number}
      </DSText>
    </View>
  );
}

const styles = StyleSheet.create({
  badge: {
    width: 32,
    height: 32,
    borderRadius: 16,
    alignItems: "center",
    justifyContent: "center",
    backgroundColor: colors.shadowBlack,
  },
  number: { fontFamily: fonts.headline.fontFamily, fontWeight: "700", fontSize: 14, lineHeight: 18 },
});
