import { LinearGradient, type LinearGradientProps } from "expo-linear-gradient";
import { StyleSheet } from "react-native";

import { useTheme } from "@/design-system/theme/DSThemeProvider";
import type { GradientVariant } from "@/design-system/theme/tokens";

export interface GradientProps extends Partial<LinearGradientProps> {
  variant: GradientVariant;
}

const DIAGONAL: readonly GradientVariant[] = ["lumivale", "daypass"];

/** A linear gradient from left to right. A given `style` takes the place of "fill the parent". */
export function Gradient({ variant, style = styles.fill, ...gradientProps }: GradientProps) {
  const [first, second, ...others] = useTheme().gradients[variant].map((stop) => stop.color);
  return (
    <LinearGradient
      colors={[first!, second!, ...others]}
      start={{ x: 0, y: 0 }}
      end={{ x: 1, y: DIAGONAL.includes(variant) ? 1 : 0 }}
      {...gradientProps}
      style={style}
    />
  );
}

const styles = StyleSheet.create({
  fill: { flex: 1 },
});
