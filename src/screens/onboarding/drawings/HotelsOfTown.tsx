import { StyleSheet } from "react-native";
import Animated, { interpolate, useAnimatedStyle, type SharedValue } from "react-native-reanimated";
import Svg, { Circle, G, Path, Rect } from "react-native-svg";

import { colors } from "@/design-system/theme/tokens";
import { useAppWindowWidth } from "@/design-system/window/AppWindow";

import { LANDMARKS } from "./landmarks";

const GROUND = 195;
const HOTELS = [
  { x: 8, width: 50, height: 84, fill: colors.palePink },
  { x: 62, width: 44, height: 116, fill: colors.smartBlue },
  { x: 110, width: 56, height: 70, fill: colors.purpleDawn },
  { x: 306, width: 50, height: 92, fill: colors.hotTangerine },
  { x: 360, width: 44, height: 124, fill: colors.purpleDawn },
  { x: 408, width: 52, height: 76, fill: colors.smartBlue },
];

interface HotelsOfTownProps {
  /** As "FR". */
  country: string | undefined;
  /** How far the slides have moved: the town moves a little less. */
  scrollX: SharedValue<number>;
}

/** A street of hotels around what the guest's country is known for, wider than the window. */
export function HotelsOfTown({ country = "", scrollX }: HotelsOfTownProps) {
  const width = useAppWindowWidth();
  // A wide window shows more of the street, not the roofs alone.
  const sight = Math.max(468, width * 1.2);
  const shift = useAnimatedStyle(() => ({
    transform: [{ translateX: interpolate(scrollX.get(), [0, 2 * width], [0, -0.2 * width], "clamp") }],
  }));
  return (
    <Animated.View style={[{ width: width * 1.2 }, styles.town, shift]}>
      <Svg
        width="100%"
        height="100%"
        viewBox={`${234 - sight / 2} 0 ${sight} 200`}
        preserveAspectRatio="xMidYMax meet"
        aria-hidden
      >
        <Circle cx="234" cy="128" r="92" fill={colors.sunshineYellowLight} />
        <Path d="M-700 166H0q120-40 234-14t234-6h700v54H-700z" fill={colors.aquaFriaLight} />
        {HOTELS.map((hotel) => (
          <Hotel key={hotel.x} {...hotel} />
        ))}
        <G transform={`translate(234 ${GROUND})`}>
          {(Object.hasOwn(LANDMARKS, country) ? LANDMARKS[country]! : LANDMARKS.default!).map((shape) => (
            <Path key={shape.d} {...shape} />
          ))}
        </G>
        <Rect x="-700" y={GROUND} width="1868" height="5" fill={colors.shadowBlack} />
      </Svg>
    </Animated.View>
  );
}

function Hotel({ x, width, height, fill }: (typeof HOTELS)[number]) {
  const top = GROUND - height;
  const columns = [x + 12, x + width / 2, x + width - 12];
  return (
    <>
      <Rect x={x} y={top} width={width} height={height} rx="5" fill={fill} />
      <Path
        d={columns.map((column) => `M${column} ${top + 12}V${GROUND - 20}`).join("")}
        stroke={colors.pureCloud}
        strokeWidth="7"
        strokeDasharray="9 7"
      />
    </>
  );
}

const styles = StyleSheet.create({ town: { height: "100%" } });
