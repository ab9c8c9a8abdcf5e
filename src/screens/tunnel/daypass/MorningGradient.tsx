import { useId, useState } from "react";
import { StyleSheet, View } from "react-native";
import Svg, { G, RadialGradient, Rect, Stop } from "react-native-svg";

import { SvgDefs } from "@/design-system/icons/SvgDefs";

import { getMorningEllipse } from "./morningEllipse";

const COLORS = ["#3CB1CC", "#7DC4C4", "#D6C562", "#FFC536"];

/** Fills its parent with a glow from teal to yellow. */
export function MorningGradient() {
  const id = `daypassMorning${useId().replace(/\W/g, "")}`;
  const [size, setSize] = useState<{ width: number; height: number }>();
  return (
    <View
      aria-hidden
      onLayout={({ nativeEvent: { layout } }) => setSize({ width: layout.width, height: layout.height })}
      style={styles.fill}
    >
      {size && <Glow id={id} {...size} />}
    </View>
  );
}

function Glow({ id, width, height }: { id: string; width: number; height: number }) {
  const { x, y, rotationDeg, rx, ry } = getMorningEllipse(width, height);
  // In the ellipse's own units, far beyond the box.
  const reach = (2 * (width + height)) / ry;
  return (
    <Svg width={width} height={height}>
      <SvgDefs>
        <RadialGradient id={id} gradientUnits="userSpaceOnUse" cx={0} cy={0} fx={0} fy={0} r={1}>
          {COLORS.map((color, index) => (
            <Stop key={color} offset={index / (COLORS.length - 1)} stopColor={color} />
          ))}
        </RadialGradient>
      </SvgDefs>
      <G transform={`translate(${x} ${y}) rotate(${rotationDeg}) scale(${rx} ${ry})`}>
        <Rect x={-reach} y={-reach} width={2 * reach} height={2 * reach} fill={`url(#${id})`} />
      </G>
    </Svg>
  );
}

const styles = StyleSheet.create({
  fill: { ...StyleSheet.absoluteFill, overflow: "hidden", pointerEvents: "none" },
});
