import Svg, { Circle, G, Path, Rect } from "react-native-svg";

import { SvgDefs } from "@/design-system/icons/SvgDefs";
import { SvgGradient } from "@/design-system/icons/SvgGradient";
import { colors } from "@/design-system/theme/tokens";

const COLUMNS = [92, 114, 136, 158];
const ROWS = [92, 112, 132];

/** A calendar by the sea with one day still to be filled. */
export function NoBookingIllustration({ height = 213 }: { height?: number }) {
  return (
    <Svg width={(height * 265) / 213} height={height} viewBox="0 0 265 213" aria-hidden>
      <SvgDefs>
        <SvgGradient id="no-booking-sky" from={colors.purpleWhite} to={colors.palePinkGiftCard} />
        <SvgGradient id="no-booking-sun" from={colors.sunshineYellow} to={colors.hotTangerine} />
      </SvgDefs>
      <Circle cx="132" cy="107" r="104" fill="url(#no-booking-sky)" />
      <Circle cx="196" cy="62" r="24" fill="url(#no-booking-sun)" />
      <Path d="M42 158h180a104 104 0 0 1-180 0z" fill={colors.aquaFria} />
      <Path
        d="M56 180q12-8 24 0t24 0 24 0 24 0 24 0 24 0"
        stroke={colors.pureCloud}
        strokeWidth="3"
        fill="none"
      />

      {/* The calendar */}
      <G transform="rotate(-4 132 108)">
        <Rect x="76" y="48" width="112" height="112" rx="12" fill={colors.pureCloud} />
        <Path d="M76 76V60a12 12 0 0 1 12-12h88a12 12 0 0 1 12 12v16z" fill={colors.purpleDawn} />
        <G stroke={colors.shadowBlack} strokeWidth="5" strokeLinecap="round">
          <Path d="M104 40v16M160 40v16" />
        </G>
        <G fill={colors.shadowBlack10}>
          {ROWS.flatMap((y) =>
            COLUMNS.map((x) => <Rect key={`${x} ${y}`} x={x} y={y} width="14" height="12" rx="3" />),
          )}
        </G>
        <Circle
          cx="143"
          cy="118"
          r="15"
          fill={colors.pureCloud}
          stroke={colors.hotTangerine}
          strokeWidth="4"
          strokeLinejoin="round"
          strokeDasharray="7 5"
        />
      </G>

      {/* The suitcase, packed already */}
      <Path
        d="M198 140v-10a6 6 0 0 1 6-6h10a6 6 0 0 1 6 6v10"
        stroke={colors.shadowBlack}
        strokeWidth="4"
        fill="none"
      />
      <Rect x="184" y="138" width="50" height="40" rx="7" fill={colors.hotTangerine} />
      <Path d="M197 138v40M221 138v40" stroke={colors.sunshineYellow} strokeWidth="4" />
    </Svg>
  );
}
