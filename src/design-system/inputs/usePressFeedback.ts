import { useEffect, useState } from "react";
import { Easing, useAnimatedStyle, useSharedValue, withTiming } from "react-native-reanimated";

/** What swells behind a radio's or a checkbox's marker while a finger is on it. */
export function usePressFeedback(strength: number) {
  const [isPressed, setPressed] = useState(false);
  const progress = useSharedValue(0);

  useEffect(() => {
    progress.set(withTiming(isPressed ? 1 : 0, { duration: 100, easing: Easing.linear }));
  }, [isPressed, progress]);

  return {
    halo: useAnimatedStyle(() => ({
      opacity: strength * progress.get(),
      transform: [{ scale: 1 + 0.6 * progress.get() }],
    })),
    pressHandlers: { onPressIn: () => setPressed(true), onPressOut: () => setPressed(false) },
  };
}
