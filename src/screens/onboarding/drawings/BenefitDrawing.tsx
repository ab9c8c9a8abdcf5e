import Svg, { Circle, Path, Rect } from "react-native-svg";

import { colors } from "@/design-system/theme/tokens";

/** Free to leave, nothing to pay now, less to pay, trusted. */
export type Benefit = "balloon" | "wallet" | "coupon" | "medal";

const DRAWINGS: Record<Benefit, () => React.JSX.Element> = {
  balloon: () => (
    <>
      <Circle cx="28" cy="28" r="28" fill={colors.aquaFriaLight} />
      <Path
        d="M28 6a16 16 0 0 1 16 16c0 9-8 13-11 18H23c-3-5-11-9-11-18A16 16 0 0 1 28 6z"
        fill={colors.hotTangerine}
      />
      <Path
        d="M28 6c6 0 9 8 9 16 0 8-4 13-5 18h-8c-1-5-5-10-5-18 0-8 3-16 9-16z"
        fill={colors.sunshineYellow}
      />
      <Path d="M24 40l1 5M32 40l-1 5" stroke={colors.shadowBlack} strokeWidth="1.5" />
      <Rect x="23" y="44" width="10" height="7" rx="2" fill={colors.purpleDawn} />
    </>
  ),
  wallet: () => (
    <>
      <Circle cx="28" cy="28" r="28" fill={colors.purpleWhite} />
      <Circle cx="34" cy="18" r="8" fill={colors.sunshineYellow} />
      <Circle cx="23" cy="16" r="6" fill={colors.hotTangerine} />
      <Rect x="10" y="20" width="36" height="26" rx="6" fill={colors.purpleDawn} />
      <Path d="M46 28H36a5 5 0 0 0 0 10h10z" fill={colors.shadowBlack} />
      <Circle cx="37" cy="33" r="2" fill={colors.pureCloud} />
    </>
  ),
  coupon: () => (
    <>
      <Circle cx="28" cy="28" r="28" fill={colors.palePinkGiftCard} />
      <Path
        d="M9 18h38a3 3 0 0 1 3 3v4a4 4 0 0 0 0 8v4a3 3 0 0 1-3 3H9a3 3 0 0 1-3-3v-4a4 4 0 0 0 0-8v-4a3 3 0 0 1 3-3z"
        fill={colors.hotTangerine}
        transform="rotate(-10 28 29)"
      />
      <Path d="M22 36l12-15" stroke={colors.pureCloud} strokeWidth="3.5" strokeLinecap="round" />
      <Circle cx="22" cy="24" r="3.5" fill={colors.sunshineYellow} />
      <Circle cx="34" cy="33" r="3.5" fill={colors.sunshineYellow} />
    </>
  ),
  medal: () => (
    <>
      <Circle cx="28" cy="28" r="28" fill={colors.sunshineYellowLight} />
      <Path d="M16 6h10l6 16-8 5zM40 6H30l-6 16 8 5z" fill={colors.smartBlue} />
      <Circle cx="28" cy="34" r="14" fill={colors.sunshineYellow} />
      <Path
        d="M28 25l2.7 5.6 6.1.8-4.5 4.2 1.1 6.1-5.4-3-5.4 3 1.1-6.1-4.5-4.2 6.1-.8z"
        fill={colors.pureCloud}
      />
    </>
  ),
};

export function BenefitDrawing({ benefit, size }: { benefit: Benefit; size: number }) {
  return (
    <Svg width={size} height={size} viewBox="0 0 56 56" aria-hidden>
      {DRAWINGS[benefit]()}
    </Svg>
  );
}
