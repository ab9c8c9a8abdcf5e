import type { ReactNode } from "react";
import { StyleSheet, View } from "react-native";

import { DSText } from "@/design-system/text/DSText";

/** Room at both sides of the page. */
export const SIDE_SPACE = 20;
/** Between a section and the next. */
export const SECTION_SPACING = 40;

interface SectionProps {
  title?: string;
  /** A line under the title. */
  subtitle?: string;
  children?: ReactNode;
}

/** One section of the hotel page, under its title. */
export function Section({ title, subtitle, children }: SectionProps) {
  return (
    <View style={styles.section}>
      {!!title && (
        <DSText typo="title3" role="heading">
          {title}
        </DSText>
      )}
      {!!subtitle && (
        <DSText typo="body3_neutral" color="shadowBlack80" style={styles.subtitle}>
          {subtitle}
        </DSText>
      )}
      <View style={!!title && styles.content}>{children}</View>
    </View>
  );
}

const styles = StyleSheet.create({
  // Half of the room lies above, so that a title isn't covered when the page jumps to it.
  section: { paddingHorizontal: SIDE_SPACE, paddingVertical: SECTION_SPACING / 2 },
  subtitle: { marginTop: 4 },
  content: { marginTop: 16 },
});
