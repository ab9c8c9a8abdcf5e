import Svg, { Circle, G, Path, Rect } from "react-native-svg";

import { SvgDefs } from "@/design-system/icons/SvgDefs";
import { SvgGradient } from "@/design-system/icons/SvgGradient";
import { colors } from "@/design-system/theme/tokens";

const HEART = "M0 14C-18 2-24-6-24-14a12 12 0 0 1 24-4 12 12 0 0 1 24 4c0 8-6 16-24 28z";

/** A hotel by the sea whose balloon, a heart, is still to be filled. */
export function NoFavoriteIllustration() {
  return (
    <Svg width={235} height={245} viewBox="0 0 235 245" aria-hidden>
      <SvgDefs>
        <SvgGradient id="no-favorite-sky" from={colors.purpleWhite} to={colors.palePinkGiftCard} />
        <SvgGradient id="no-favorite-sun" from={colors.sunshineYellow} to={colors.hotTangerine} />
      </SvgDefs>
      <Circle cx="117" cy="128" r="106" fill="url(#no-favorite-sky)" />
      <Circle cx="64" cy="108" r="22" fill="url(#no-favorite-sun)" />
      <Path d="M18 166h199a106 106 0 0 1-199 0z" fill={colors.aquaFria} />
      <Path
        d="M30 186q12-8 24 0t24 0 24 0 24 0 24 0 24 0 24 0"
        stroke={colors.pureCloud}
        strokeWidth="3"
        fill="none"
      />

      {/* The hotel */}
      <Rect x="86" y="104" width="74" height="66" rx="6" fill={colors.purpleDawn} />
      <Rect x="78" y="164" width="90" height="8" rx="4" fill={colors.shadowBlack} />
      <G fill={colors.sunshineYellow}>
        {[96, 117, 138].map((x) => (
          <Rect key={x} x={x} y="116" width="12" height="14" rx="2" />
        ))}
        <Rect x="96" y="140" width="12" height="14" rx="2" />
        <Rect x="138" y="140" width="12" height="14" rx="2" />
      </G>
      <Path d="M114 164v-18a9 9 0 0 1 18 0v18z" fill={colors.pureCloud} />

      {/* The balloon */}
      <Path d="M123 104q-6-14 0-26t0-20" stroke={colors.shadowBlack} strokeWidth="2" fill="none" />
      <Path
        d={HEART}
        transform="translate(123 40)"
        fill={colors.pureCloud}
        stroke={colors.hotTangerine}
        strokeWidth="5"
        strokeLinejoin="round"
        strokeDasharray="9 6"
      />
      <Path d={HEART} transform="translate(186 84) scale(0.35)" fill={colors.palePink} />
      <Path d={HEART} transform="translate(48 62) scale(0.25)" fill={colors.purpleDawn} />
    </Svg>
  );
}
