import Svg, { Circle, LinearGradient, Stop } from "react-native-svg";

import { SvgDefs } from "@/design-system/icons/SvgDefs";
import { colors } from "@/design-system/theme/tokens";

/** The sun that leads through the onboarding, with its glow. */
export function Sun({ size }: { size: number }) {
  return (
    <Svg width={size} height={size} viewBox="0 0 80 80" aria-hidden>
      <SvgDefs>
        <LinearGradient id="onboarding-sun" x1="0" y1="0" x2="0" y2="1">
          <Stop offset="0" stopColor={colors.sunshineYellow} />
          <Stop offset="1" stopColor={colors.hotTangerine} />
        </LinearGradient>
      </SvgDefs>
      <Circle cx="40" cy="40" r="40" fill={colors.sunshineYellow} opacity={0.14} />
      <Circle cx="40" cy="40" r="32" fill={colors.sunshineYellow} opacity={0.2} />
      <Circle cx="40" cy="40" r="24" fill="url(#onboarding-sun)" />
    </Svg>
  );
}
