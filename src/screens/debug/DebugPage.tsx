import type { ReactNode } from "react";
import { ScrollView, StyleSheet } from "react-native";
import { useSafeAreaInsets } from "react-native-safe-area-context";

import { DSText } from "@/design-system/text/DSText";
import { colors } from "@/design-system/theme/tokens";

export function DebugPage({ title, children }: { title: string; children: ReactNode }) {
  const { bottom } = useSafeAreaInsets();
  return (
    <ScrollView style={styles.page} contentContainerStyle={[styles.content, { paddingBottom: bottom + 24 }]}>
      <DSText typo="title1" role="heading">
        {title}
      </DSText>
      {children}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  page: { backgroundColor: colors.pureCloud },
  content: { padding: 20, gap: 16 },
});
