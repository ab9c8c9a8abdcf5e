import { useEffect, useEffectEvent, useState } from "react";
import { useSharedValue, withTiming, type SharedValue } from "react-native-reanimated";
import { scheduleOnRN } from "react-native-worklets";

import { useIsLayerHostReady } from "./ModalLayer";

interface Presence {
  /** True from the start of the entrance to the end of the exit. */
  isMounted: boolean;
  /** 0 hidden, 1 shown. */
  progress: SharedValue<number>;
}

/**
 * Keeps something on screen while it goes away. `onHidden` runs at the end of every exit that isn't interrupted, and
 * also when the component is first placed hidden.
 */
export function usePresence(isVisible: boolean, duration: number, onHidden?: () => void): Presence {
  const progress = useSharedValue(0);
  const [wasVisible, setWasVisible] = useState(isVisible);
  const [isLeaving, setLeaving] = useState(false);
  if (isVisible !== wasVisible) {
    setWasVisible(isVisible);
    setLeaving(!isVisible);
  }

  const handleHidden = useEffectEvent(() => {
    // Shown again while the message from the UI thread was on its way.
    if (isVisible) return;
    setLeaving(false);
    onHidden?.();
  });

  const isHostReady = useIsLayerHostReady();
  const target = isVisible ? (isHostReady ? 1 : null) : 0;
  useEffect(() => {
    if (target === null) return;
    const reportHidden = () => handleHidden();
    const start = () =>
      progress.set(
        withTiming(target, { duration }, (isFinished) => {
          "worklet";
          if (isFinished && target === 0) scheduleOnRN(reportHidden);
        }),
      );
    if (target === 0) return start();
    // The content gets one frame to be laid out before it moves.
    const frame = requestAnimationFrame(start);
    return () => cancelAnimationFrame(frame);
  }, [target, duration, progress]);

  return { isMounted: isVisible || isLeaving, progress };
}
