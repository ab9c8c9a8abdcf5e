import { LinearGradient, type LinearGradientProps } from "expo-linear-gradient";

const COLORS = ["#6E87C5", "#DFC7E2", "#E1B6C2", "#CD9DC5", "#529BCF"] as const;

/** Marks everything Lumivale. Not the theme's gradient of that name, whose colours differ. */
export function LumivaleGradient(gradientProps: Partial<LinearGradientProps>) {
  return <LinearGradient colors={COLORS} start={{ x: 0, y: 0 }} end={{ x: 1, y: 1 }} {...gradientProps} />;
}
