import Svg, { Circle, Path } from "react-native-svg";

import { SvgDefs } from "@/design-system/icons/SvgDefs";
import { SvgGradient } from "@/design-system/icons/SvgGradient";
import { colors } from "@/design-system/theme/tokens";

/** The sign on a hotel's door: back in a moment. */
export function MaintenanceIllustration() {
  return (
    <Svg width={200} height={200} viewBox="0 0 200 200" aria-hidden>
      <SvgDefs>
        <SvgGradient id="door" from={colors.sunshineYellowLight} to={colors.palePinkGiftCard} isSlanted />
        <SvgGradient id="sign" from={colors.sunshineYellow} to={colors.hotTangerine} isSlanted />
      </SvgDefs>
      <Circle cx="100" cy="100" r="96" fill="url(#door)" />
      <Circle cx="158" cy="56" r="10" fill={colors.aquaFria} />
      <Circle cx="38" cy="134" r="7" fill={colors.palePink} />
      <Path
        d="M74 32h52a12 12 0 0 1 12 12v110a12 12 0 0 1-12 12H74a12 12 0 0 1-12-12V44a12 12 0 0 1 12-12zm26 14a19 19 0 1 0 0 38 19 19 0 1 0 0-38z"
        fill="url(#sign)"
        fillRule="evenodd"
      />
      <Circle cx="100" cy="65" r="11" fill={colors.shadowBlack} />
      <Circle cx="96.5" cy="61.5" r="3" fill={colors.pureCloud} opacity={0.7} />
      <Path
        d="M100 102a20 20 0 1 1-14.1 5.9M85.5 98.5v10h10"
        stroke={colors.pureCloud}
        strokeWidth="5"
        strokeLinecap="round"
        strokeLinejoin="round"
        fill="none"
      />
      <Path
        d="M100 113v9.5l7 5"
        stroke={colors.pureCloud}
        strokeWidth="5"
        strokeLinecap="round"
        fill="none"
      />
    </Svg>
  );
}
