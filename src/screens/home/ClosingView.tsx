import { useEffect, type ReactNode } from "react";
import { StyleSheet, type LayoutChangeEvent } from "react-native";
import Animated, {
  ReduceMotion,
  useAnimatedStyle,
  useSharedValue,
  withTiming,
} from "react-native-reanimated";
import { scheduleOnRN } from "react-native-worklets";

import { useReduceMotion } from "@/design-system/display/useReduceMotion";

const DURATION_MS = 300;

interface ClosingViewProps {
  isClosing: boolean;
  onClosed: () => void;
  children: ReactNode;
}

/** As high as its content until it closes: what stands below then moves up, where the eye can follow. */
export function ClosingView({ isClosing, onClosed, children }: ClosingViewProps) {
  const isStill = useReduceMotion();
  const fullHeight = useSharedValue(0);
  const openPart = useSharedValue(1);
  useEffect(() => {
    if (!isClosing) return openPart.set(1);
    const duration = isStill ? 0 : DURATION_MS;
    openPart.set(
      withTiming(0, { duration, reduceMotion: ReduceMotion.Never }, (isFinished) => {
        "worklet";
        if (isFinished) scheduleOnRN(onClosed);
      }),
    );
  }, [isClosing, isStill, onClosed, openPart]);

  const style = useAnimatedStyle(() => {
    const part = openPart.get();
    return { height: part === 1 ? "auto" : fullHeight.get() * part };
  });
  const measure = ({ nativeEvent }: LayoutChangeEvent) => {
    if (!isClosing) fullHeight.set(nativeEvent.layout.height);
  };
  return (
    <Animated.View style={[styles.box, style]} onLayout={measure}>
      {children}
    </Animated.View>
  );
}

const styles = StyleSheet.create({ box: { overflow: "hidden" } });
