import Svg, { Circle, Path, Rect } from "react-native-svg";

import { colors } from "@/design-system/theme/tokens";

/** A calendar page with a sunny day. */
export function UpcomingIcon() {
  return (
    <Svg width={23} height={23} viewBox="0 0 23 23" aria-hidden>
      <Rect x="1.5" y="3" width="20" height="18.5" rx="4.5" fill={colors.purpleWhite} />
      <Path d="M1.5 9V7.5A4.5 4.5 0 0 1 6 3h11a4.5 4.5 0 0 1 4.5 4.5V9z" fill={colors.purpleDawn} />
      <Path
        d="M7 1.5v3M16 1.5v3"
        stroke={colors.shadowBlack}
        strokeWidth="2"
        strokeLinecap="round"
        fill="none"
      />
      <Circle cx="11.5" cy="15" r="3.6" fill={colors.sunshineYellow} />
    </Svg>
  );
}
