import Svg, { G, Path, Rect } from "react-native-svg";

import { SvgDefs } from "@/design-system/icons/SvgDefs";
import { SvgGradient } from "@/design-system/icons/SvgGradient";
import { colors } from "@/design-system/theme/tokens";

/** Two cards, the front one tied with a ribbon. */
export function GiftCardPicture({ width = 130 }: { width?: number }) {
  return (
    <Svg width={width} height={(width * 90) / 130} viewBox="0 0 130 90" aria-hidden>
      <SvgDefs>
        <SvgGradient id="gift-card-front" from={colors.sunshineYellow} to={colors.hotTangerine} isSlanted />
      </SvgDefs>
      <G transform="rotate(9 70 45)">
        <Rect x="30" y="14" width="88" height="56" rx="8" fill={colors.aquaFria} />
      </G>
      <G transform="rotate(-7 62 48)">
        <Rect x="16" y="20" width="92" height="58" rx="8" fill="url(#gift-card-front)" />
        <Rect x="74" y="20" width="8" height="58" fill={colors.pureCloud} />
        <Rect x="16" y="38" width="92" height="8" fill={colors.pureCloud} />
        <Path
          d="M78 41c-5-13-20-15-21-8-1 6 10 9 21 8zm0 0c5-13 20-15 21-8 1 6-10 9-21 8z"
          fill={colors.watermelon}
        />
        <Path d="M78 41l-9 16 6-1 3 5 3-5 6 1z" fill={colors.watermelon120} />
        <Rect x="25" y="60" width="30" height="5" rx="2.5" fill={colors.pureCloud} />
      </G>
    </Svg>
  );
}
