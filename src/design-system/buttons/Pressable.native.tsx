import { useImperativeHandle, useRef, type ComponentProps } from "react";
// eslint-disable-next-line no-restricted-imports -- this is what everybody else uses
import { Pressable as SystemPressable, type GestureResponderEvent, type View } from "react-native";

import { notePress } from "@/design-system/modals/keyboardFocus";
import { useLatestSight } from "@/design-system/speech/Sight";

/**
 * React Native's, for those who can't see as well: an iPhone's screen reader else touches the middle of the element, and
 * presses whatever lies over it; and what a press opened leads back here.
 */
export function Pressable({ ref, onPress, ...press }: ComponentProps<typeof SystemPressable>) {
  const element = useRef<View>(null);
  useImperativeHandle(ref, () => element.current!, []);
  const sight = useLatestSight();
  const act = (event: GestureResponderEvent) => {
    notePress(element, sight);
    onPress?.(event);
  };
  /** No cover takes this event, as it does touches. It comes like any other, whatever its type says. */
  const actIfSeen = (event: GestureResponderEvent) => {
    if (sight.current) act(event);
  };
  return (
    <SystemPressable
      {...press}
      ref={element}
      onPress={onPress && act}
      onAccessibilityTap={onPress && !press.disabled ? (actIfSeen as () => void) : undefined}
    />
  );
}
