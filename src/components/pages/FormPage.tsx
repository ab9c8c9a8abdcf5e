import type { ReactNode } from "react";
import { StyleSheet } from "react-native";
import { useSafeAreaInsets } from "react-native-safe-area-context";

import { colors } from "@/design-system/theme/tokens";
import { KeyboardScrollView } from "@/platform/keyboard";

/** A scrolling page with fields, of which the keyboard never covers the one in use. */
export function FormPage({ children }: { children: ReactNode }) {
  const { bottom } = useSafeAreaInsets();
  return (
    <KeyboardScrollView
      style={styles.page}
      contentContainerStyle={[styles.content, { paddingBottom: bottom + 24 }]}
    >
      {children}
    </KeyboardScrollView>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.pureCloud },
  content: { paddingHorizontal: 20, paddingTop: 8 },
});
