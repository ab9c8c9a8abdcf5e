import Svg, { Circle, G, LinearGradient, Path, Rect, Stop } from "react-native-svg";

import { SvgDefs } from "@/design-system/icons/SvgDefs";
import { SvgGradient } from "@/design-system/icons/SvgGradient";
import { colors } from "@/design-system/theme/tokens";

const DUSK = "#575290";
const STAR = "M0-8Q1-1 8 0Q1 1 0 8Q-1 1-8 0Q-1-1 0-8Z";

/** A valley at first light, with a hotel that is awake already. At any width it shows its middle. */
export function LumivalePicture({ height }: { height: number }) {
  return (
    <Svg
      width="100%"
      height={height}
      viewBox="-200 0 790 250"
      preserveAspectRatio="xMidYMax slice"
      aria-hidden
    >
      <SvgDefs>
        <LinearGradient id="lumivale-sky" x1="0" y1="0" x2="0" y2="1">
          <Stop offset="0" stopColor="#7E93D0" />
          <Stop offset="0.45" stopColor="#B48CC4" />
          <Stop offset="0.75" stopColor="#F0A9A6" />
          <Stop offset="1" stopColor="#FFD9A0" />
        </LinearGradient>
        <SvgGradient id="lumivale-sun" from="#FFF3D6" to={colors.sunshineYellow} />
      </SvgDefs>
      <Rect x="-200" width="790" height="250" fill="url(#lumivale-sky)" />
      <G fill={colors.pureCloud}>
        <Path d={STAR} transform="translate(52 52)" />
        <Path d={STAR} transform="translate(92 30) scale(0.5)" />
        <Path d={STAR} transform="translate(286 46) scale(0.7)" />
        <Path d={STAR} transform="translate(352 92) scale(0.5)" />
      </G>
      <Circle cx="196" cy="204" r="56" fill={colors.sunshineYellowLight} opacity={0.25} />
      <Circle cx="196" cy="204" r="38" fill="url(#lumivale-sun)" />
      <Path d="M-200 200Q-60 156 40 184T196 212T350 178T590 194V250H-200Z" fill="#B98BBE" />
      <Path d="M-200 212Q-40 194 60 212T230 220T390 198T590 206V250H-200Z" fill="#8C7FBC" />

      {/* The hotel and its trees */}
      <Path d="M296 234V184h12v-10h26v10h12v50z" fill={DUSK} />
      <Path d="M317 174v-8h8v8z" fill={colors.hotTangerine} />
      <G fill={colors.sunshineYellow}>
        {[301, 312, 324, 336].map((x) => (
          <Rect key={x} x={x} y="190" width="5" height="7" rx="1" />
        ))}
        <Rect x="301" y="203" width="5" height="7" rx="1" />
        <Rect x="336" y="203" width="5" height="7" rx="1" />
        <Path d="M316 234v-23a5 5 0 0 1 10 0v23z" />
      </G>
      <G fill={DUSK}>
        {[
          [284, 1],
          [357, 1.15],
          [368, 0.8],
          [62, 1.1],
          [76, 0.8],
        ].map(([x, scale]) => (
          <Path
            key={x}
            d="M0 0C-8-4-6-22 0-34C6-22 8-4 0 0Z"
            transform={`translate(${x} 232) scale(${scale})`}
          />
        ))}
      </G>
      <Path d="M-200 236Q0 208 130 230T390 222T590 228V250H-200Z" fill={colors.purpleDawn} />
    </Svg>
  );
}
