import { StyleSheet, View } from "react-native";

import { Gradient } from "@/design-system/display/Gradient";
import { DSText } from "@/design-system/text/DSText";
import { radius, type GradientVariant } from "@/design-system/theme/tokens";

interface BadgeProps {
  label: string;
  gradient?: GradientVariant;
}

export function Badge({ label, gradient = "generic" }: BadgeProps) {
  return (
    <View style={styles.pill}>
      <Gradient variant={gradient} style={StyleSheet.absoluteFill} />
      <DSText typo="button" color="pureCloud">
        {label}
      </DSText>
    </View>
  );
}

const styles = StyleSheet.create({
  pill: {
    height: 32,
    marginHorizontal: 6,
    paddingHorizontal: 8,
    borderRadius: radius.md,
    justifyContent: "center",
    overflow: "hidden",
  },
});
