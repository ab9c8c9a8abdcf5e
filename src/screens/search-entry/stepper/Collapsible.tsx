import type { ReactNode } from "react";
import { StyleSheet } from "react-native";
import Animated, { useAnimatedStyle, withTiming } from "react-native-reanimated";

interface CollapsibleProps {
  isCollapsed: boolean;
  /** Its full height. */
  height: number;
  children: ReactNode;
}

const RESIZE = { duration: 150 };
const FADE = { duration: 100 };

/** Gives its room away while something else needs it. */
export function Collapsible({ isCollapsed, height, children }: CollapsibleProps) {
  const style = useAnimatedStyle(() => ({
    height: withTiming(isCollapsed ? 0 : height, RESIZE),
    opacity: withTiming(isCollapsed ? 0 : 1, FADE),
  }));
  return (
    <Animated.View aria-hidden={isCollapsed} style={[styles.box, style]}>
      {children}
    </Animated.View>
  );
}

const styles = StyleSheet.create({ box: { justifyContent: "center", overflow: "hidden" } });
