import { useEffect } from "react";
import { StyleSheet } from "react-native";
import Animated, { useAnimatedStyle, useSharedValue, withTiming } from "react-native-reanimated";

import { Pressable } from "@/design-system/buttons/Pressable";
import { colors } from "@/design-system/theme/tokens";

interface ToggleSwitchProps {
  isActive: boolean;
  onToggle: () => void;
  /** What the switch is for. */
  label?: string;
}

const SLIDE = { duration: 300 };
const TRAVEL = 20;

export function ToggleSwitch({ isActive, onToggle, label }: ToggleSwitchProps) {
  const place = useSharedValue(isActive ? 1 : 0);
  // At every draw: an owner that refuses a tap sees the knob slide back.
  useEffect(() => place.set(withTiming(isActive ? 1 : 0, SLIDE)));
  const slide = useAnimatedStyle(() => ({ transform: [{ translateX: place.get() * TRAVEL }] }));

  function press() {
    place.set(withTiming(isActive ? 0 : 1, SLIDE));
    onToggle();
  }

  return (
    <Pressable
      role="switch"
      aria-checked={isActive}
      aria-label={label}
      hitSlop={8}
      onPress={press}
      style={[styles.track, isActive ? styles.trackOn : styles.trackOff]}
    >
      <Animated.View
        style={[styles.knob, { backgroundColor: isActive ? colors.pureCloud : colors.shadowBlack }, slide]}
      />
    </Pressable>
  );
}

const styles = StyleSheet.create({
  track: { width: 48, height: 28, padding: 3, borderWidth: 1, borderRadius: 14 },
  trackOn: { backgroundColor: colors.purpleDawn, borderColor: colors.purpleDawn },
  trackOff: { backgroundColor: colors.pureCloud, borderColor: colors.shadowBlack10 },
  knob: { width: 20, height: 20, borderRadius: 10 },
});
