import Svg, { Circle, Path, Rect } from "react-native-svg";

import { SvgDefs } from "@/design-system/icons/SvgDefs";
import { SvgGradient } from "@/design-system/icons/SvgGradient";
import { colors } from "@/design-system/theme/tokens";

/** A key that comes by mail, in front of the sun. */
export function ForgottenPasswordIllustration() {
  return (
    <Svg width={220} height={168} viewBox="0 0 220 168" aria-hidden>
      <SvgDefs>
        <SvgGradient
          id="forgotten-password-sky"
          from={colors.sunshineYellowLight}
          to={colors.palePinkGiftCard}
        />
        <SvgGradient id="forgotten-password-sun" from={colors.sunshineYellow} to={colors.hotTangerine} />
      </SvgDefs>
      <Circle cx="110" cy="84" r="78" fill="url(#forgotten-password-sky)" />
      <Circle cx="32" cy="112" r="9" fill={colors.aquaFria} />
      <Circle cx="190" cy="44" r="7" fill={colors.palePink} />
      <Circle cx="110" cy="58" r="26" fill="url(#forgotten-password-sun)" />

      {/* The open envelope, back to front */}
      <Path d="M54 84l56-38 56 38v62a6 6 0 0 1-6 6H60a6 6 0 0 1-6-6z" fill={colors.shadowBlack} />
      <Rect x="70" y="62" width="80" height="70" rx="6" fill={colors.pureCloud} />
      <Path d="M54 86l56 38 56-38v60a6 6 0 0 1-6 6H60a6 6 0 0 1-6-6z" fill={colors.smartBlue} />
      <Path d="M56 150l54-40 54 40a6 6 0 0 1-4 2H60a6 6 0 0 1-4-2z" fill={colors.aquaFria} />

      {/* The key on the letter */}
      <Circle cx="96" cy="86" r="9" fill="none" stroke={colors.hotTangerine} strokeWidth="6" />
      <Path
        d="M105 86h26M121 86v9M130 86v7"
        stroke={colors.hotTangerine}
        strokeWidth="6"
        strokeLinecap="round"
      />
    </Svg>
  );
}
