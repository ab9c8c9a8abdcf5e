import { useEffect } from "react";
import { AccessibilityInfo } from "react-native";
import { useReducedMotion } from "react-native-reanimated";
import { create } from "zustand";

/** What the device said last. The animations' kit only knows what it said when the app started. */
const useLatest = create<{ isReduced?: boolean }>(() => ({}));
let isFollowed = false;

/** From the first animation on, and for good: what is drawn later must know of changes in between. */
function follow(): void {
  if (isFollowed) return;
  isFollowed = true;
  const remember = (isReduced: boolean) => useLatest.setState({ isReduced });
  AccessibilityInfo.addEventListener("reduceMotionChanged", remember);
  void AccessibilityInfo.isReduceMotionEnabled().then(remember);
}

/**
 * Whether the device asks for less motion; follows the setting while the app runs. What moves by this answer does so
 * with `ReduceMotion.Never`: else the kit decides anew, by what the device said at the start.
 */
export function useReduceMotion(): boolean {
  const atStart = useReducedMotion();
  useEffect(follow, []);
  return useLatest(({ isReduced }) => isReduced) ?? atStart;
}
