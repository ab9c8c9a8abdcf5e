import type { ReactNode } from "react";
import { StyleSheet, View } from "react-native";
import Animated, { useAnimatedStyle } from "react-native-reanimated";
import { useSafeAreaInsets } from "react-native-safe-area-context";

import { Touchable } from "@/design-system/buttons/Touchable";
import { DSIcon } from "@/design-system/icons/DSIcon";
import { DSText } from "@/design-system/text/DSText";
import { AppWindowContainer, useAppWindowHeight } from "@/design-system/window/AppWindow";
import { useIntl } from "@/i18n/intl";
import { KeyboardAvoidingView } from "@/platform/keyboard";

import { Backdrop } from "./Backdrop";
import { ModalLayer } from "./ModalLayer";
import { usePresence } from "./usePresence";

/** How long a sheet takes to come, and to go. */
export const SLIDE_MS = 300;

export interface DSModalCustomProps {
  isVisible: boolean;
  /** What the sheet is for: its name for screen readers. */
  label: string;
  /** A sheet as high as its content, up to 85 % of the window, or the whole window. */
  mode?: "adaptive" | "full";
  /** Asks the owner to hide the sheet, which never hides itself. */
  onClose: () => void;
  /** Runs once the sheet is gone and the app is idle again. */
  onEventClose?: () => void;
  backBtnTestID?: string;
  /** Off where a `FormPage` inside keeps its fields above the keyboard by itself. */
  avoidsKeyboard?: boolean;
  children?: ReactNode;
}

export function DSModalCustom({
  isVisible,
  label,
  mode = "adaptive",
  onClose,
  onEventClose,
  backBtnTestID,
  avoidsKeyboard = true,
  children,
}: DSModalCustomProps) {
  const { isMounted, progress } = usePresence(isVisible, SLIDE_MS, () => {
    if (onEventClose) whenIdle(onEventClose);
  });
  const height = useAppWindowHeight();
  const safeArea = useSafeAreaInsets();
  const { formatMessage } = useIntl();
  const slide = useAnimatedStyle(() => ({
    transform: [{ translateY: (1 - progress.get()) * height }],
  }));

  if (!isMounted) return null;

  const isFull = mode === "full";
  const Column = avoidsKeyboard ? KeyboardAvoidingView : View;
  const closeLabel = formatMessage({ id: "common.close" });
  return (
    <ModalLayer isActive={isVisible} label={label} onRequestClose={onClose}>
      <Backdrop progress={progress} onPress={isVisible ? onClose : undefined} />
      <AppWindowContainer transparent>
        <Column style={styles.column}>
          <Animated.View
            style={[
              styles.sheet,
              isFull ? styles.full : styles.adaptive,
              {
                paddingTop: isFull ? Math.max(safeArea.top, LEAST_TOP_SPACE) : 0,
                paddingBottom: safeArea.bottom,
              },
              slide,
            ]}
          >
            <View style={[styles.header, !isFull && styles.adaptiveHeader]}>
              <Touchable
                aria-label={closeLabel}
                hitSlop={CLOSE_HIT_SLOP}
                onPress={onClose}
                testID={backBtnTestID}
                style={styles.close}
              >
                <DSIcon name="close" size={16} color="shadowBlack" />
                <DSText typo="title6">{closeLabel}</DSText>
              </Touchable>
            </View>
            <View style={isFull ? styles.fullContent : styles.adaptiveContent}>{children}</View>
          </Animated.View>
        </Column>
      </AppWindowContainer>
    </ModalLayer>
  );
}

/** After the work that the closing itself set off, so that a screen opened from here slides in smoothly. */
function whenIdle(action: () => void): void {
  if (typeof requestIdleCallback === "function") requestIdleCallback(() => action(), { timeout: 500 });
  else setTimeout(action, 0);
}

const CLOSE_HIT_SLOP = 12;

/** Where no status bar keeps the close control off the window's edge. */
const LEAST_TOP_SPACE = 16;

const styles = StyleSheet.create({
  column: { flex: 1, justifyContent: "flex-end", pointerEvents: "box-none" },
  sheet: { width: "100%", backgroundColor: "white" },
  adaptive: { maxHeight: "85%", borderTopLeftRadius: 20, borderTopRightRadius: 20 },
  full: { height: "100%" },
  header: { flexDirection: "row", paddingLeft: 20, paddingBottom: 12 },
  adaptiveHeader: { paddingTop: 20 },
  close: { flexDirection: "row", alignItems: "center", gap: 6 },
  adaptiveContent: { flexShrink: 1 },
  fullContent: { flex: 1 },
});
