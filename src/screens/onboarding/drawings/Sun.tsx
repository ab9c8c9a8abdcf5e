import Svg, { Circle } from "react-native-svg";

import { SvgDefs } from "@/design-system/icons/SvgDefs";
import { SvgGradient } from "@/design-system/icons/SvgGradient";
import { colors } from "@/design-system/theme/tokens";

/** The sun that leads through the onboarding, with its glow. */
export function Sun({ size }: { size: number }) {
  return (
    <Svg width={size} height={size} viewBox="0 0 80 80" aria-hidden>
      <SvgDefs>
        <SvgGradient id="onboarding-sun" from={colors.sunshineYellow} to={colors.hotTangerine} />
      </SvgDefs>
      <Circle cx="40" cy="40" r="40" fill={colors.sunshineYellow} opacity={0.14} />
      <Circle cx="40" cy="40" r="32" fill={colors.sunshineYellow} opacity={0.2} />
      <Circle cx="40" cy="40" r="24" fill="url(#onboarding-sun)" />
    </Svg>
  );
}
