import { useEffect, useLayoutEffect, useRef } from "react";
import { StyleSheet, View, type ViewProps } from "react-native";

import type { ReachableViewProps } from "./ReachableView.types";

/** Clicks bubble up the components that own the dialog: one on its plain ground would press a card below it. */
const KEEP_CLICKS = {
  onClick: (event: { stopPropagation: () => void }) => event.stopPropagation(),
} as ViewProps;

export function ReachableView({
  isReachable,
  isDialog = false,
  takesTouches = true,
  label,
  style = styles.screens,
  children,
}: ReachableViewProps) {
  const ref = useRef<View>(null);

  useLayoutEffect(() => {
    const element = ref.current as unknown as HTMLElement | null;
    if (element) element.inert = !isReachable;
  }, [isReachable]);

  // Later than the above: only now is a new dialog in the page.
  useEffect(() => {
    const element = ref.current as unknown as HTMLElement | null;
    if (!isDialog || !isReachable || !element || element.contains(document.activeElement)) return;
    element.focus({ preventScroll: true });
  }, [isDialog, isReachable]);

  if (!isDialog) {
    return (
      <View ref={ref} style={style}>
        {children}
      </View>
    );
  }
  // The browser lets clicks through what is inert. While a dialog fades away, its ground still takes them: the second of
  // two quick ones would press what lies below.
  return (
    <View style={styles.dialog} {...KEEP_CLICKS}>
      <View ref={ref} role="dialog" aria-modal aria-label={label} tabIndex={-1} style={styles.dialog}>
        {children}
      </View>
      {/* A cover, since in a browser parts of a dialog take clicks again that the views around them refuse. */}
      {!takesTouches && <View style={styles.dialog} />}
    </View>
  );
}

const styles = StyleSheet.create({
  screens: { flex: 1 },
  dialog: { ...StyleSheet.absoluteFill, pointerEvents: "auto", outlineStyle: "solid", outlineWidth: 0 },
});
