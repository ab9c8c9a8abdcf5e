import type { ReactNode } from "react";
import { StyleSheet, View, type StyleProp, type ViewStyle } from "react-native";

import { DSText } from "@/design-system/text/DSText";
import { colors } from "@/design-system/theme/tokens";

interface OffersSectionHeaderProps {
  icon: ReactNode;
  title: string;
  caption: string;
  /** A line above it. */
  showSeparator?: boolean;
  testID?: string;
  style?: StyleProp<ViewStyle>;
}

/** Heads the offers of one kind where a hotel has two. */
export function OffersSectionHeader({
  icon,
  title,
  caption,
  showSeparator = false,
  testID,
  style,
}: OffersSectionHeaderProps) {
  return (
    <View testID={testID} style={[styles.header, style]}>
      {showSeparator && <View style={styles.separator} />}
      <View style={styles.row}>
        {icon}
        <DSText typo="title3" role="heading" style={styles.title}>
          {title}
        </DSText>
        <DSText typo="body4_neutral" color="shadowBlack60" style={styles.caption}>
          {caption}
        </DSText>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  header: { paddingHorizontal: 20 },
  separator: { height: 1, marginBottom: 24, backgroundColor: colors.shadowBlack10 },
  row: { flexDirection: "row", alignItems: "center", gap: 8 },
  title: { flexShrink: 0 },
  caption: { flex: 1 },
});
