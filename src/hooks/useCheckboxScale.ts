import { useEffect } from "react";
import { useAnimatedStyle, useSharedValue, withTiming } from "react-native-reanimated";

const DURATION_MS = 100;

/** The style of a check mark, which grows when it is set and shrinks when it is removed. */
export function useCheckboxScale(isChecked = false) {
  const scale = useSharedValue(isChecked ? 1 : 0);
  useEffect(() => {
    scale.set(withTiming(isChecked ? 1 : 0, { duration: DURATION_MS }));
  }, [isChecked, scale]);
  const style = useAnimatedStyle(() => ({ transform: [{ scale: scale.get() }] }));
  return { style };
}
