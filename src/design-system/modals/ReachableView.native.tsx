import { StyleSheet, View } from "react-native";

import type { ReachableViewProps } from "./ReachableView.types";

export function ReachableView({ isReachable, isDialog = false, onEscape, children }: ReachableViewProps) {
  return (
    <View
      // Hidden views are always views of their own. One that became so with the first alert would move all screens over.
      collapsable={false}
      style={isDialog ? StyleSheet.absoluteFill : styles.screens}
      importantForAccessibility={isReachable ? "auto" : "no-hide-descendants"}
      accessibilityElementsHidden={!isReachable}
      accessibilityViewIsModal={isDialog && isReachable}
      onAccessibilityEscape={onEscape}
      // Touches travel up the components that own the dialog: one on its plain ground would press a card below it.
      onStartShouldSetResponder={isDialog ? () => true : undefined}
    >
      {children}
    </View>
  );
}

const styles = StyleSheet.create({ screens: { flex: 1 } });
