import type { ComponentProps } from "react";
import { StyleSheet, type StyleProp, type ViewStyle } from "react-native";

import { Pressable } from "./Pressable";

interface TouchableProps extends Omit<ComponentProps<typeof Pressable>, "style"> {
  style?: StyleProp<ViewStyle>;
  /** What a finger on it changes; without it, the element fades. */
  pressedStyle?: StyleProp<ViewStyle>;
}

/** Whatever a guest can press, and that shows it. A button, unless `role` says otherwise. */
export function Touchable({ style, pressedStyle = styles.pressed, ...press }: TouchableProps) {
  return (
    <Pressable
      role="button"
      {...press}
      // Also when it is disabled under the finger: the system asks only as a touch begins.
      onPress={press.disabled ? undefined : press.onPress}
      style={({ pressed }) => [style, pressed ? pressedStyle : undefined]}
    />
  );
}

const styles = StyleSheet.create({
  pressed: { opacity: 0.6 },
});
