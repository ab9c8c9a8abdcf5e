import { useEffect } from "react";
import type { ViewProps } from "react-native";
import Animated, {
  ReduceMotion,
  useAnimatedStyle,
  useSharedValue,
  withRepeat,
  withTiming,
} from "react-native-reanimated";

import { useReduceMotion } from "./useReduceMotion";
import { useWaitingSign } from "./useWaitingSign";

/** Around the outlines of a page that loads: breathes, unless the device asks for less motion. */
export function Pulse({ style, ...view }: ViewProps) {
  const sign = useWaitingSign();
  const opacity = useSharedValue(1);
  const isStill = useReduceMotion();
  useEffect(() => {
    opacity.set(
      isStill ? 1 : withRepeat(withTiming(0.5, { duration: 800 }), -1, true, undefined, ReduceMotion.Never),
    );
  }, [isStill, opacity]);
  const breath = useAnimatedStyle(() => ({ opacity: opacity.get() }));
  return <Animated.View aria-busy {...sign} {...view} style={[style, breath]} />;
}
