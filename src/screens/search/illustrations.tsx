import Svg, { Circle, G, LinearGradient, Path, Rect, Stop } from "react-native-svg";

import { SvgDefs } from "@/design-system/icons/SvgDefs";
import { colors } from "@/design-system/theme/tokens";

/** A hotel with all its windows dark, under a magnifying glass. */
export function NoResultIllustration() {
  return (
    <Svg width={105} height={148} viewBox="0 0 105 148" aria-hidden>
      <Circle cx="52" cy="78" r="50" fill={colors.purpleWhite} />
      <Rect x="24" y="22" width="50" height="106" rx="6" fill={colors.purpleDawn} />
      <Rect x="40" y="12" width="18" height="12" rx="3" fill={colors.sunshineYellow} />
      <G fill={colors.purpleWhite} opacity={0.45}>
        {[34, 50, 66, 82].map((y) =>
          [32, 45, 58].map((x) => <Rect key={`${x} ${y}`} x={x} y={y} width="8" height="9" rx="1.5" />),
        )}
      </G>
      <Path d="M42 128v-16a7 7 0 0 1 14 0v16z" fill={colors.purpleWhite} />
      <Rect x="10" y="127" width="84" height="4" rx="2" fill={colors.shadowBlack20} />
      <Circle
        cx="72"
        cy="88"
        r="19"
        fill={colors.pureCloud}
        fillOpacity={0.85}
        stroke={colors.shadowBlack}
        strokeWidth="5"
      />
      <Path d="M86 102l13 14" stroke={colors.shadowBlack} strokeWidth="7" strokeLinecap="round" />
      <Path
        d="M65 94q7-8 14 0"
        stroke={colors.hotTangerine}
        strokeWidth="3.5"
        strokeLinecap="round"
        fill="none"
      />
      <Circle cx="66.5" cy="84" r="2.3" fill={colors.hotTangerine} />
      <Circle cx="77.5" cy="84" r="2.3" fill={colors.hotTangerine} />
    </Svg>
  );
}

/** The sign on a hotel's door: back in a moment. */
export function MaintenanceIllustration() {
  return (
    <Svg width={200} height={200} viewBox="0 0 200 200" aria-hidden>
      <SvgDefs>
        <LinearGradient id="door" x1="0" y1="0" x2="1" y2="1">
          <Stop offset="0" stopColor={colors.sunshineYellowLight} />
          <Stop offset="1" stopColor={colors.palePinkGiftCard} />
        </LinearGradient>
        <LinearGradient id="sign" x1="0" y1="0" x2="1" y2="1">
          <Stop offset="0" stopColor={colors.sunshineYellow} />
          <Stop offset="1" stopColor={colors.hotTangerine} />
        </LinearGradient>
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
