import { LinearGradient, type LinearGradientProps } from "expo-linear-gradient";

import { lumivaleColors } from "@/design-system/theme/lumivaleColors";

/** A box on the Lumivale colours; the caller's properties override its own. */
export function LumivaleGradient(gradientProps: Partial<LinearGradientProps>) {
  return (
    <LinearGradient colors={lumivaleColors} start={{ x: 0, y: 0 }} end={{ x: 1, y: 1 }} {...gradientProps} />
  );
}
