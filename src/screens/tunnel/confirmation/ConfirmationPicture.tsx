import Svg, { Circle, G, Path, Rect } from "react-native-svg";

import { SvgDefs } from "@/design-system/icons/SvgDefs";
import { SvgGradient } from "@/design-system/icons/SvgGradient";
import { colors } from "@/design-system/theme/tokens";

const WINDOWS = [62, 82, 102].flatMap((y) => [94, 112, 130].map((x) => ({ x, y })));

/** A hotel in the sun: it expects the guest, or still has to answer. */
export function ConfirmationPicture({ isOnRequest }: { isOnRequest: boolean }) {
  const size = isOnRequest ? { width: 221, height: 184 } : { width: 235, height: 203 };
  return (
    <Svg {...size} viewBox="0 0 235 203" aria-hidden>
      <SvgDefs>
        <SvgGradient id="sun" from={colors.sunshineYellow} to={colors.hotTangerine} isSlanted />
      </SvgDefs>
      <Circle
        cx="117"
        cy="102"
        r="94"
        fill={isOnRequest ? colors.sunshineYellowLight : colors.aquaFriaLight}
      />
      <Circle cx="168" cy="56" r="26" fill="url(#sun)" />
      <Rect x="46" y="92" width="44" height="76" rx="6" fill={colors.aquaFria} />
      <Rect x="80" y="42" width="74" height="126" rx="8" fill={colors.purpleDawn} />
      <Rect x="102" y="32" width="30" height="12" rx="3" fill={colors.hotTangerine} />
      <G fill={isOnRequest ? colors.purpleWhite : colors.sunshineYellow}>
        {WINDOWS.map(({ x, y }) => (
          <Rect key={`${x} ${y}`} x={x} y={y} width="11" height="12" rx="2" />
        ))}
      </G>
      <G fill={colors.pureCloud}>
        {[104, 122, 140].map((y) => (
          <Rect key={y} x="56" y={y} width="14" height="10" rx="2" />
        ))}
      </G>
      <Path d="M107 168v-26a10 10 0 0 1 20 0v26z" fill={colors.shadowBlack} />
      <Rect x="30" y="166" width="174" height="5" rx="2.5" fill={colors.shadowBlack} />
      {isOnRequest ? <Clock /> : <Check />}
    </Svg>
  );
}

function Check() {
  return (
    <>
      <Circle cx="168" cy="140" r="30" fill={colors.smartBlue} stroke={colors.pureCloud} strokeWidth="6" />
      <Path
        d="M155 141l9 9 17-19"
        stroke={colors.pureCloud}
        strokeWidth="6"
        strokeLinecap="round"
        strokeLinejoin="round"
        fill="none"
      />
      <Circle cx="38" cy="66" r="5" fill={colors.palePink} />
      <Circle cx="60" cy="38" r="4" fill={colors.sunshineYellow} />
      <Circle cx="204" cy="94" r="5" fill={colors.purpleDawn} />
      <Rect
        x="196"
        y="24"
        width="10"
        height="5"
        rx="2"
        fill={colors.smartBlue}
        transform="rotate(-30 201 26)"
      />
      <Rect
        x="22"
        y="106"
        width="10"
        height="5"
        rx="2"
        fill={colors.hotTangerine}
        transform="rotate(35 27 108)"
      />
    </>
  );
}

function Clock() {
  return (
    <>
      <Circle
        cx="168"
        cy="140"
        r="30"
        fill={colors.sunshineYellow}
        stroke={colors.pureCloud}
        strokeWidth="6"
      />
      <Path
        d="M168 123v18l11 7"
        stroke={colors.shadowBlack}
        strokeWidth="5"
        strokeLinecap="round"
        strokeLinejoin="round"
        fill="none"
      />
    </>
  );
}
