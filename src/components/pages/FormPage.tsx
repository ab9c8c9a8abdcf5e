import { useHeaderHeight } from "expo-router/react-navigation";
import type { ReactNode } from "react";
import { KeyboardAvoidingView, ScrollView, StyleSheet } from "react-native";
import { useSafeAreaInsets } from "react-native-safe-area-context";

import { colors } from "@/design-system/theme/tokens";

/** A scrolling page with fields under the stack's header. The keyboard makes it shorter instead of covering it. */
export function FormPage({ children }: { children: ReactNode }) {
  const headerHeight = useHeaderHeight();
  const { bottom } = useSafeAreaInsets();

  return (
    <KeyboardAvoidingView behavior="height" keyboardVerticalOffset={headerHeight} style={styles.page}>
      <ScrollView
        // A tap on the button counts while the keyboard is open.
        keyboardShouldPersistTaps="handled"
        contentContainerStyle={[styles.content, { paddingBottom: bottom + 24 }]}
      >
        {children}
      </ScrollView>
    </KeyboardAvoidingView>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.pureCloud },
  content: { paddingHorizontal: 20, paddingTop: 8 },
});
