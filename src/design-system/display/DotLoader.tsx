import { useEffect } from "react";
import { StyleSheet, View } from "react-native";
import Animated, {
  cancelAnimation,
  ReduceMotion,
  useAnimatedStyle,
  useSharedValue,
  withDelay,
  withRepeat,
  withTiming,
} from "react-native-reanimated";

import { useReduceMotion } from "./useReduceMotion";
import { useWaitingSign } from "./useWaitingSign";

const DELAYS = [0, 100, 200];

/** The app's waiting sign: three dots that pulse one after the other. */
export function DotLoader() {
  const sign = useWaitingSign();
  const isStill = useReduceMotion();
  return (
    <View {...sign} style={styles.row}>
      {DELAYS.map((delay) =>
        isStill ? <View key={delay} style={styles.dot} /> : <PulsingDot key={delay} delay={delay} />,
      )}
    </View>
  );
}

function PulsingDot({ delay }: { delay: number }) {
  const opacity = useSharedValue(0);
  useEffect(() => {
    const pulse = withRepeat(withTiming(1, { duration: 300 }), -1, true);
    opacity.set(withDelay(delay, pulse, ReduceMotion.Never));
    return () => cancelAnimation(opacity);
  }, [delay, opacity]);
  const pulse = useAnimatedStyle(() => ({ opacity: opacity.get() }));
  return <Animated.View style={[styles.dot, pulse]} />;
}

const styles = StyleSheet.create({
  row: { flexDirection: "row", alignSelf: "center", paddingHorizontal: 10, paddingVertical: 5 },
  dot: { width: 10, height: 10, borderRadius: 5, marginHorizontal: 5, backgroundColor: "#222222" },
});
