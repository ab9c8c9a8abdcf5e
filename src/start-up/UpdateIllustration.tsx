import Svg, { Circle, Path, Rect } from "react-native-svg";

import { SvgDefs } from "@/design-system/icons/SvgDefs";
import { SvgGradient } from "@/design-system/icons/SvgGradient";
import { colors } from "@/design-system/theme/tokens";

const SIZE = 237;

/** A phone that receives something new. */
export function UpdateIllustration() {
  return (
    <Svg width={SIZE} height={SIZE} viewBox="0 0 237 237" aria-hidden>
      <SvgDefs>
        <SvgGradient id="sky" from="#FFF9EB" to="#FFE5EA" isSlanted />
        <SvgGradient id="sun" from={colors.sunshineYellow} to={colors.hotTangerine} isSlanted />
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
