import Svg, { Circle, G, Path, Rect } from "react-native-svg";

import { SvgDefs } from "@/design-system/icons/SvgDefs";
import { SvgGradient } from "@/design-system/icons/SvgGradient";
import { colors } from "@/design-system/theme/tokens";

/** A card with a sunny afternoon on it, on its way out of an envelope; its left half leaves room for words. */
export function EcardBannerPicture() {
  return (
    <Svg width={144} height={96} viewBox="0 0 144 96" aria-hidden>
      <SvgDefs>
        <SvgGradient id="ecardSky" from={colors.sunshineYellow} to={colors.hotTangerine} isSlanted />
      </SvgDefs>
      <Path d="M144 0v96H74C60 70 66 44 84 28S116 6 122 0z" fill={colors.sunshineYellowLight} />
      <Envelope x={70} y={14} sky="url(#ecardSky)" />
      <Path d={HEART} fill={colors.palePink} transform="translate(60 22) rotate(-14)" />
    </Svg>
  );
}

export function EcardSentPicture() {
  return (
    <Svg width={100} height={100} viewBox="0 0 100 100" aria-hidden>
      <Circle cx="50" cy="50" r="48" fill={colors.aquaFriaLight} />
      <Envelope x={20} y={16} sky={colors.sunshineYellow} />
      <Circle cx="77" cy="73" r="14" fill={colors.smartBlue} stroke={colors.pureCloud} strokeWidth="4" />
      <Path
        d="M71 73.5l4.5 4.5 8-9"
        stroke={colors.pureCloud}
        strokeWidth="3.5"
        strokeLinecap="round"
        strokeLinejoin="round"
        fill="none"
      />
    </Svg>
  );
}

const HEART = "M0 4a4.5 4.5 0 0 1 8-2.5A4.5 4.5 0 0 1 16 4c0 5-8 9.5-8 9.5S0 9 0 4z";

/** 60 wide, 62 high. */
function Envelope({ x, y, sky }: { x: number; y: number; sky: string }) {
  return (
    <G transform={`translate(${x} ${y})`}>
      <Path d="M0 28L30 6l30 22z" fill={colors.purpleDawn} />
      <Rect x="7" y="2" width="46" height="44" rx="4" fill={colors.pureCloud} />
      <Rect x="11" y="6" width="38" height="30" rx="2" fill={sky} />
      <Circle cx="38" cy="15" r="5" fill={colors.pureCloud} />
      <Path d="M11 30c8-6 14-6 20-2s12 4 18 0v8H11z" fill={colors.aquaFria} />
      <Path d="M0 28l30 18 30-18v30a4 4 0 0 1-4 4H4a4 4 0 0 1-4-4z" fill={colors.purpleDawn} />
      <Path
        d="M1.5 60.5L24 42M58.5 60.5L36 42"
        stroke={colors.purpleWhite}
        strokeWidth="1.5"
        strokeLinecap="round"
        opacity={0.6}
      />
    </G>
  );
}
