import Svg, { Circle, G, Path, Rect } from "react-native-svg";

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
