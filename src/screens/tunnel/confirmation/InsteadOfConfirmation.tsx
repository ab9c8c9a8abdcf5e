import type { ReactNode } from "react";
import { StyleSheet, View } from "react-native";

import { colors } from "@/design-system/theme/tokens";
import { StatusBarGround } from "@/design-system/window/StatusBarGround";
import { KeyboardScrollView } from "@/platform/keyboard";

import { TunnelHeader } from "../TunnelHeader";

/** The page while there is no confirmation to see, or none any more; with the way out that every confirmation has. */
export const InsteadOfConfirmation = ({ children }: { children: ReactNode }) => (
  <View style={styles.page}>
    <KeyboardScrollView contentContainerStyle={styles.content}>
      <TunnelHeader isInConfirmation />
      {children}
    </KeyboardScrollView>
    <StatusBarGround />
  </View>
);

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.pureCloud },
  content: { flexGrow: 1 },
});
