import { useEffect } from "react";
import { StyleSheet, View, type ViewProps } from "react-native";
import Animated, {
  cancelAnimation,
  Easing,
  ReduceMotion,
  useAnimatedStyle,
  useSharedValue,
  withDelay,
  withRepeat,
  withTiming,
} from "react-native-reanimated";
import Svg, { Circle, ClipPath, G, Path, Rect } from "react-native-svg";

import { useReduceMotion } from "@/design-system/display/useReduceMotion";
import { SvgDefs } from "@/design-system/icons/SvgDefs";
import { colors } from "@/design-system/theme/tokens";

import { Appear } from "../Appear";
import { Sun } from "./Sun";

/** The sun has come down on the map, to where the guest is; rings go out from it to the hotels around. */
export function AroundYou({ height, testID }: { height: number; testID?: ViewProps["testID"] }) {
  return (
    <View aria-hidden testID={testID} style={[styles.picture, { width: height, height }]}>
      <View style={StyleSheet.absoluteFill}>
        <Svg width={height} height={height} viewBox="0 0 286 286">
          <SvgDefs>
            <ClipPath id="onboarding-map">
              <Circle cx="143" cy="143" r="132" />
            </ClipPath>
          </SvgDefs>
          <G clipPath="url(#onboarding-map)">
            <Rect width="286" height="286" fill={colors.sunshineYellowLight} />
            <Path d="M-10 40q90 30 120-50h200v80q-70 60-150 30t-170 10z" fill={colors.aquaFriaLight} />
            <Path d="M-10 196q70-26 130 14t176-6v90h-306z" fill={colors.aquaFria} />
            <Path d="M186 104l96-34v84l-92-6z" fill="#D5E8D8" />
            <Path
              d="M-10 120l306 50M70-10l44 310M-10 236L296 70M206-10l10 310"
              stroke={colors.pureCloud}
              strokeWidth="9"
            />
          </G>
          <Hotel x={62} y={78} fill={colors.purpleDawn} />
          <Hotel x={214} y={64} fill={colors.hotTangerine} />
          <Hotel x={226} y={196} fill={colors.smartBlue} />
          <Hotel x={74} y={206} fill={colors.palePink} />
        </Svg>
      </View>
      <Ring size={height * 0.9} delay={0} />
      <Ring size={height * 0.9} delay={1300} />
      <Appear isPopping delay={250}>
        <Sun size={height * 0.36} />
      </Appear>
    </View>
  );
}

function Hotel({ x, y, fill }: { x: number; y: number; fill: string }) {
  return (
    <G transform={`translate(${x} ${y})`}>
      <Circle r="23" fill={colors.pureCloud} />
      <Rect x="-10" y="-13" width="20" height="26" rx="3" fill={fill} />
      <Path d="M-5-7h4M1-7h4M-5 0h4M1 0h4" stroke={colors.pureCloud} strokeWidth="4" />
      <Path d="M-3 13v-5h6v5z" fill={colors.shadowBlack} />
    </G>
  );
}

const RING_MS = 2600;

function Ring({ size, delay }: { size: number; delay: number }) {
  const isStill = useReduceMotion();
  const spread = useSharedValue(0);
  useEffect(() => {
    const outwards = withTiming(1, { duration: RING_MS, easing: Easing.out(Easing.quad) });
    spread.set(isStill ? 0.5 : withDelay(delay, withRepeat(outwards, -1), ReduceMotion.Never));
    return () => cancelAnimation(spread);
  }, [delay, isStill, spread]);
  const wave = useAnimatedStyle(() => ({
    opacity: (1 - spread.get()) * 0.8,
    transform: [{ scale: 0.25 + spread.get() * 0.75 }],
  }));
  return <Animated.View style={[styles.ring, { width: size, height: size, borderRadius: size / 2 }, wave]} />;
}

const styles = StyleSheet.create({
  picture: { alignSelf: "center", alignItems: "center", justifyContent: "center" },
  ring: { position: "absolute", borderWidth: 3, borderColor: colors.hotTangerine },
});
