import type { ReactNode } from "react";
import { StyleSheet, View } from "react-native";
import { useSafeAreaInsets } from "react-native-safe-area-context";

import { FadingScrollView } from "@/components/FadingScrollView";
import { colors } from "@/design-system/theme/tokens";

interface StepSafeAreaContainerProps {
  children: ReactNode;
  /** Stays in sight however small the phone and large the text. */
  footer: ReactNode;
  /** The step begins at the very top, with a picture. */
  isBehindStatusBar?: boolean;
}

/** A step below the status bar: its parts spread from top to bottom, or scroll where there is no room for them. */
export function StepSafeAreaContainer({
  children,
  footer,
  isBehindStatusBar = false,
}: StepSafeAreaContainerProps) {
  const { top } = useSafeAreaInsets();
  return (
    <View style={[styles.page, { paddingTop: isBehindStatusBar ? 0 : top }]}>
      <FadingScrollView contentContainerStyle={styles.content} alwaysBounceVertical={false}>
        {children}
      </FadingScrollView>
      {footer}
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.pureCloud },
  content: { flexGrow: 1, justifyContent: "space-between" },
});
