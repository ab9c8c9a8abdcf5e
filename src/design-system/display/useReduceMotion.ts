import { useEffect, useState } from "react";
import { AccessibilityInfo } from "react-native";
import { useReducedMotion } from "react-native-reanimated";

/** Whether the device asks for less motion; follows the setting while the app runs. */
export function useReduceMotion(): boolean {
  const atStart = useReducedMotion();
  const [isReduced, setIsReduced] = useState(atStart);
  useEffect(() => {
    const subscription = AccessibilityInfo.addEventListener("reduceMotionChanged", setIsReduced);
    return () => subscription?.remove();
  }, []);
  return isReduced;
}
