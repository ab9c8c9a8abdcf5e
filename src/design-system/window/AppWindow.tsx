/**
 * The part of the device window that the app lays its screens out in. Today that is the whole window on every device;
 * widths and full-window layers go through here, so that side margins can come without touching a screen.
 */
import { createContext, use, type ReactNode } from "react";
import {
  Dimensions,
  Platform,
  StyleSheet,
  useWindowDimensions,
  View,
  type StyleProp,
  type ViewStyle,
} from "react-native";
import {
  initialWindowMetrics,
  SafeAreaFrameContext,
  useSafeAreaInsets,
  type EdgeInsets,
  type Metrics,
} from "react-native-safe-area-context";

import { shadows } from "@/design-system/theme/tokens";

export interface AppWindowInsets {
  left: number;
  right: number;
}

const NO_INSETS: AppWindowInsets = { left: 0, right: 0 };

const AppWindowContext = createContext<AppWindowInsets | null>(null);

export function getAppWindowInsets(_safeArea: Pick<EdgeInsets, "left" | "right">): AppWindowInsets {
  return NO_INSETS;
}

export function useAppWindowInsets(): AppWindowInsets {
  return use(AppWindowContext) ?? NO_INSETS;
}

/** Follows rotation and resizing. */
export function useAppWindowWidth(): number {
  const insets = useAppWindowInsets();
  return useWindowDimensions().width - insets.left - insets.right;
}

/** Until the app's window is there, Android up to 14 leaves its navigation bar out of the height, though the app is drawn under it. */
export function useAppWindowHeight(): number {
  const frame = use(SafeAreaFrameContext);
  const { height } = useWindowDimensions();
  return Platform.OS === "android" ? Math.max(height, frame?.height ?? 0) : height;
}

/** The width at the moment of the call, for code outside components. It doesn't follow later changes. */
export function getAppWindowWidth(metrics: Metrics | null = initialWindowMetrics): number {
  const { width } = Dimensions.get("window");
  if (!metrics) return width;
  const insets = getAppWindowInsets(metrics.insets);
  return width - insets.left - insets.right;
}

interface AppWindowContainerProps {
  children?: ReactNode;
  transparent?: boolean;
  contentStyle?: StyleProp<ViewStyle>;
}

export function AppWindowContainer({ children, transparent = false, contentStyle }: AppWindowContainerProps) {
  const enclosing = use(AppWindowContext);
  const safeArea = useSafeAreaInsets();
  const insets = enclosing ?? getAppWindowInsets(safeArea);
  const hasMargins = insets.left > 0 || insets.right > 0;

  return (
    <AppWindowContext value={insets}>
      <View
        style={[
          styles.fill,
          !transparent && styles.opaque,
          { paddingLeft: insets.left, paddingRight: insets.right },
        ]}
      >
        {hasMargins && !transparent && (
          <View testID="app-window-sheet" style={[styles.sheet, shadows[200], insets]} />
        )}
        <View style={[styles.fill, contentStyle]}>{children}</View>
      </View>
    </AppWindowContext>
  );
}

const styles = StyleSheet.create({
  fill: { flex: 1, pointerEvents: "box-none" },
  opaque: { backgroundColor: "white" },
  sheet: { position: "absolute", top: 0, bottom: 0, backgroundColor: "white", pointerEvents: "none" },
});
