import type { ReactNode } from "react";
import { StyleSheet, View } from "react-native";

import { DSText } from "@/design-system/text/DSText";

import { useTabHeading } from "../tabs/SectionHeadings";
import type { Section as Tab } from "../tabs/sections";

/** Room at both sides of the page. */
export const SIDE_SPACE = 20;
/** Between a section and the next. */
export const SECTION_SPACING = 40;

interface SectionProps {
  /** That leads here. */
  tab?: Tab;
  title?: string;
  /** A line under the title. */
  subtitle?: string;
  children?: ReactNode;
}

/** One section of the hotel page, under its title. */
export function Section({ tab, title, subtitle, children }: SectionProps) {
  const heading = useTabHeading(tab);
  return (
    <View style={styles.section}>
      {!!title && (
        <DSText {...heading} typo="title3" role="heading">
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
