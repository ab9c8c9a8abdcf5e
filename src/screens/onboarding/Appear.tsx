import { useEffect, type ReactNode } from "react";
import type { StyleProp, ViewStyle } from "react-native";
import Animated, {
  cancelAnimation,
  Easing,
  ReduceMotion,
  useAnimatedStyle,
  useSharedValue,
  withDelay,
  withTiming,
} from "react-native-reanimated";

import { useReduceMotion } from "@/design-system/display/useReduceMotion";

interface AppearProps {
  children: ReactNode;
  /** In milliseconds: what is read first comes first. */
  delay?: number;
  /** Grows a little over its size and back instead of rising. */
  isPopping?: boolean;
  style?: StyleProp<ViewStyle>;
}

const RISE = 24;

/** Brings in a part of a step; at once on a device that asks for less motion. */
export function Appear({ children, delay = 0, isPopping = false, style }: AppearProps) {
  const isStill = useReduceMotion();
  const progress = useSharedValue(isStill ? 1 : 0);
  useEffect(() => {
    const easing = isPopping ? Easing.out(Easing.back(2)) : Easing.out(Easing.cubic);
    const rise = withTiming(1, { duration: 450, easing });
    progress.set(isStill ? 1 : withDelay(delay, rise, ReduceMotion.Never));
    return () => cancelAnimation(progress);
  }, [delay, isPopping, isStill, progress]);
  const entrance = useAnimatedStyle(() => {
    const reached = progress.get();
    return {
      opacity: Math.min(reached * 2, 1),
      transform: [isPopping ? { scale: reached } : { translateY: (1 - reached) * RISE }],
    };
  });
  return <Animated.View style={[style, entrance]}>{children}</Animated.View>;
}
