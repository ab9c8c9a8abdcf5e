import { useEffect } from "react";
import { StyleSheet, View } from "react-native";
import Animated, {
  cancelAnimation,
  Easing,
  ReduceMotion,
  useAnimatedStyle,
  useSharedValue,
  withDelay,
  withRepeat,
  withSequence,
  withTiming,
  type SharedValue,
} from "react-native-reanimated";
import Svg, { Path } from "react-native-svg";

import { useReduceMotion } from "@/design-system/display/useReduceMotion";
import { DSText } from "@/design-system/text/DSText";
import { colors } from "@/design-system/theme/tokens";

import { Sun } from "./Sun";

const SIZE = 286;
const ARC = { x: 143, y: 120, radius: 80 };
const SUN = 76;

const SLOTS = {
  hh12: ["8am – 12pm", "11am – 4pm", "6pm – 11pm"],
  hh24: ["8:00 – 12:00", "11:00 – 16:00", "18:00 – 23:00"],
};

/** The sun goes from one slot of the day to the next, and the slot is taken. */
export function TimeSlots({ height, clock }: { height: number; clock: keyof typeof SLOTS }) {
  const isStill = useReduceMotion();
  const chosen = useSharedValue(isStill ? 1 : 0);
  useEffect(() => {
    const move = (slot: number) =>
      withDelay(1300, withTiming(slot, { duration: 700, easing: Easing.inOut(Easing.cubic) }));
    const round = withSequence(move(1), move(2), move(1), move(0));
    chosen.set(isStill ? 1 : withRepeat(round, -1, false, undefined, ReduceMotion.Never));
    return () => cancelAnimation(chosen);
  }, [chosen, isStill]);

  const sunPath = useAnimatedStyle(() => {
    // From low in the east over noon to low in the west.
    const angle = Math.PI * (0.85 - chosen.get() * 0.35);
    return {
      transform: [
        { translateX: ARC.x + Math.cos(angle) * ARC.radius - SUN / 2 },
        { translateY: ARC.y - Math.sin(angle) * ARC.radius - SUN / 2 },
      ],
    };
  });

  return (
    <View aria-hidden style={{ width: height, height }}>
      <View style={[styles.picture, { transform: [{ scale: height / SIZE }] }]}>
        <View style={StyleSheet.absoluteFill}>
          <Svg width={SIZE} height={SIZE}>
            <Path d="M23 132a120 120 0 0 1 240 0z" fill={colors.sunshineYellowLight} />
            <Path
              d={`M${ARC.x - ARC.radius} ${ARC.y}a${ARC.radius} ${ARC.radius} 0 0 1 ${ARC.radius * 2} 0`}
              stroke={colors.sunshineYellow}
              strokeWidth="3"
              strokeLinecap="round"
              strokeDasharray="1 9"
              fill="none"
            />
          </Svg>
        </View>
        <Animated.View style={[styles.sun, sunPath]}>
          <Sun size={SUN} />
        </Animated.View>
        <View style={styles.slots}>
          {SLOTS[clock].map((label, index) => (
            <Slot key={label} label={label} index={index} chosen={chosen} />
          ))}
        </View>
      </View>
    </View>
  );
}

function Slot({ label, index, chosen }: { label: string; index: number; chosen: SharedValue<number> }) {
  const fill = useAnimatedStyle(() => ({ opacity: Math.max(0, 1 - Math.abs(chosen.get() - index)) }));
  const size = useAnimatedStyle(() => ({
    transform: [{ scale: 1 + Math.max(0, 1 - Math.abs(chosen.get() - index)) * 0.08 }],
  }));
  return (
    <Animated.View style={[styles.slot, size]}>
      <Animated.View style={[styles.fill, fill]} />
      <DSText typo="title3">{label}</DSText>
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  picture: { position: "absolute", width: SIZE, height: SIZE, transformOrigin: "top left" },
  sun: { position: "absolute" },
  slots: { position: "absolute", top: 136, alignSelf: "center", gap: 8 },
  slot: {
    width: 210,
    height: 42,
    alignItems: "center",
    justifyContent: "center",
    borderRadius: 21,
    borderWidth: 1.5,
    borderColor: colors.shadowBlack10,
    backgroundColor: colors.pureCloud,
    overflow: "hidden",
  },
  fill: { ...StyleSheet.absoluteFill, backgroundColor: colors.sunshineYellow },
});
