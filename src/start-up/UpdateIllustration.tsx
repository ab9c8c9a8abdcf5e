import Svg, { Circle, LinearGradient, Path, Rect, Stop } from "react-native-svg";

import { SvgDefs } from "@/design-system/icons/SvgDefs";
import { colors } from "@/design-system/theme/tokens";

const SIZE = 237;

/** A phone that receives something new. */
export function UpdateIllustration() {
  return (
    <Svg width={SIZE} height={SIZE} viewBox="0 0 237 237" aria-hidden>
      <SvgDefs>
        <LinearGradient id="sky" x1="0" y1="0" x2="1" y2="1">
          <Stop offset="0" stopColor="#FFF9EB" />
          <Stop offset="1" stopColor="#FFE5EA" />
        </LinearGradient>
        <LinearGradient id="sun" x1="0" y1="0" x2="1" y2="1">
          <Stop offset="0" stopColor={colors.sunshineYellow} />
          <Stop offset="1" stopColor={colors.hotTangerine} />
        </LinearGradient>
      </SvgDefs>
      <Circle cx="118.5" cy="118.5" r="112" fill="url(#sky)" />
      <Circle cx="186" cy="62" r="13" fill={colors.aquaFria} />
      <Circle cx="45" cy="156" r="8" fill={colors.palePink} />
      <Rect x="72" y="34" width="93" height="169" rx="18" fill={colors.shadowBlack} />
      <Rect x="79" y="42" width="79" height="153" rx="12" fill={colors.pureCloud} />
      <Rect x="107" y="47" width="23" height="5" rx="2.5" fill={colors.shadowBlack} />
      <Circle cx="118.5" cy="106" r="27" fill="url(#sun)" />
      <Path
        d="M118.5 119V94M108 104l10.5-10.5L129 104"
        stroke={colors.pureCloud}
        strokeWidth="5"
        strokeLinecap="round"
        strokeLinejoin="round"
        fill="none"
      />
      <Rect x="92" y="148" width="53" height="7" rx="3.5" fill={colors.shadowBlack20} />
      <Rect x="100" y="162" width="37" height="7" rx="3.5" fill={colors.shadowBlack10} />
    </Svg>
  );
}
