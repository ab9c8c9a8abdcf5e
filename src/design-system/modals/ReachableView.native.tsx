import { StyleSheet, View, type GestureResponderEvent } from "react-native";

import { Sight, useIsInSight } from "@/design-system/speech/Sight";
import { useSpeech } from "@/design-system/speech/useSpeech";

import type { ReachableViewProps } from "./ReachableView.types";
import { UNSEEN_GROUND } from "./unseenGround";

export function ReachableView({
  isReachable,
  isDialog = false,
  takesTouches = true,
  label,
  description,
  style = styles.screens,
  onEscape,
  children,
}: ReachableViewProps) {
  // A dialog lies over the screen that owns it.
  const isInSight = useIsInSight() || isDialog;
  // The name of a view that isn't read as one element is never read.
  useSpeech([label, description], isDialog && isReachable);
  return (
    <Sight value={isInSight && isReachable}>
      <View
        // Hidden views are always views of their own. One that became so with the first alert would move all screens over.
        collapsable={false}
        style={isDialog ? [styles.dialog, !takesTouches && styles.closed] : style}
        importantForAccessibility={isReachable ? "auto" : "no-hide-descendants"}
        accessibilityElementsHidden={!isReachable}
        accessibilityViewIsModal={isDialog && isReachable}
        onAccessibilityEscape={onEscape}
        onStartShouldSetResponder={isDialog ? keepFromOwner : undefined}
      >
        {children}
      </View>
    </Sight>
  );
}

/**
 * Touches travel up the components that own the dialog: one on its plain ground would press a card below it. The dialog
 * doesn't take it either: nothing scrolls inside a view that has the touch.
 */
function keepFromOwner(event?: GestureResponderEvent): boolean {
  event?.stopPropagation();
  return false;
}

const styles = StyleSheet.create({
  screens: { flex: 1 },
  dialog: { ...StyleSheet.absoluteFill, backgroundColor: UNSEEN_GROUND },
  closed: { pointerEvents: "box-only" },
});
