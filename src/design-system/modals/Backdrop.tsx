import { StyleSheet } from "react-native";
import Animated, { useAnimatedStyle, type SharedValue } from "react-native-reanimated";

import { Pressable } from "@/design-system/buttons/Pressable";

interface BackdropProps {
  /** Without it, it fades with what it stands in. */
  progress?: SharedValue<number>;
  /** Without it a press does nothing, and doesn't reach what lies below either. */
  onPress?: () => void;
  /** How dark it is when fully shown. */
  opacity?: number;
}

/** Screen readers and the keyboard pass over it: every layer has a close control or a back gesture for them. */
export function Backdrop({ progress, onPress, opacity = 0.6 }: BackdropProps) {
  const fade = useAnimatedStyle(() => ({ opacity: (progress?.get() ?? 1) * opacity }));
  return (
    <Animated.View style={[styles.dim, fade]}>
      <Pressable
        testID="modal-backdrop"
        accessible={false}
        aria-hidden
        tabIndex={-1}
        onPress={onPress}
        style={styles.area}
      />
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  dim: { ...StyleSheet.absoluteFill, backgroundColor: "black" },
  area: { flex: 1, cursor: "auto" },
});
