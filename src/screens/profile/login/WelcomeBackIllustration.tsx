import Svg, { Circle, Path, Rect } from "react-native-svg";

import { SvgDefs } from "@/design-system/icons/SvgDefs";
import { SvgGradient } from "@/design-system/icons/SvgGradient";
import { colors } from "@/design-system/theme/tokens";

/** A hotel door that stands open, with the sun behind it. */
export function WelcomeBackIllustration() {
  return (
    <Svg width={220} height={168} viewBox="0 0 220 168" aria-hidden>
      <SvgDefs>
        <SvgGradient id="welcome-back-sky" from={colors.sunshineYellowLight} to={colors.palePinkGiftCard} />
        <SvgGradient id="welcome-back-sun" from={colors.sunshineYellow} to={colors.hotTangerine} />
      </SvgDefs>
      <Circle cx="110" cy="84" r="78" fill="url(#welcome-back-sky)" />
      <Circle cx="30" cy="46" r="7" fill={colors.aquaFria} />
      <Circle cx="194" cy="34" r="10" fill={colors.palePink} />

      {/* Frame, view and sun */}
      <Path d="M70 148V70a40 40 0 0 1 80 0v78z" fill={colors.shadowBlack} />
      <Path d="M77 148V70a33 33 0 0 1 66 0v78z" fill={colors.pureCloud} />
      <Circle cx="112" cy="92" r="20" fill="url(#welcome-back-sun)" />
      <Path d="M77 118c12-9 22-9 33-2s22 6 33-3v35H77z" fill={colors.aquaFria} />
      <Path d="M77 132c14-8 24-6 36-1s20 4 30-1v18H77z" fill={colors.smartBlue} />

      {/* The wing of the door, turned towards the guest */}
      <Path d="M77 148V70a33 33 0 0 1 4-16L58 43a10 10 0 0 0-4 8v106z" fill={colors.hotTangerine} />
      <Circle cx="70" cy="104" r="3" fill={colors.sunshineYellow} />

      <Rect x="84" y="148" width="84" height="8" rx="4" fill={colors.purpleDawn} />

      {/* A plant beside the door */}
      <Path d="M176 130c-12-6-15-18-12-30 10 5 15 16 12 30z" fill={colors.green} />
      <Path d="M176 130c0-14 6-24 17-28 2 13-4 24-17 28z" fill={colors.smartBlue} />
      <Path d="M165 130h23l-4 24a3 3 0 0 1-3 2h-9a3 3 0 0 1-3-2z" fill={colors.sunshineYellow} />
    </Svg>
  );
}
