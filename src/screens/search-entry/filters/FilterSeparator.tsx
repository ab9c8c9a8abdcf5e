import { StyleSheet, View } from "react-native";

import { colors } from "@/design-system/theme/tokens";

/** Between two sections: a line or, where they read as one group, some room. */
export function FilterSeparator({ isLine }: { isLine: boolean }) {
  return <View style={[styles.room, isLine && styles.line]} />;
}

const styles = StyleSheet.create({
  room: { height: 1, marginHorizontal: 20, marginVertical: 16 },
  line: { marginVertical: 25, backgroundColor: colors.shadowBlack10 },
});
