import { StyleSheet, View, type StyleProp, type ViewStyle } from "react-native";

import { DSText } from "@/design-system/text/DSText";
import { useTheme } from "@/design-system/theme/DSThemeProvider";

export interface DSTagProps {
  /** A finished text. */
  label: string;
  styleContainer?: StyleProp<ViewStyle>;
}

export function DSTag({ label, styleContainer }: DSTagProps) {
  const theme = useTheme();
  return (
    <View style={styles.row}>
      <View style={[styles.pill, { backgroundColor: theme.colors.orangeJuice }, styleContainer]}>
        <DSText typo="captionSmall_focus" color="pureCloud" numberOfLines={1}>
          {label}
        </DSText>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: "row" },
  pill: { borderRadius: 100, paddingTop: 3, paddingBottom: 5, paddingHorizontal: 10 },
});
