import type { ReactNode } from "react";
import { StyleSheet, View, type LayoutChangeEvent } from "react-native";

import { DSText } from "@/design-system/text/DSText";
import { useIntl } from "@/i18n/intl";
import type { MessageId } from "@/i18n/messages/en";

import { FilterSeparator } from "./FilterSeparator";

interface FilterSectionProps {
  titleId: MessageId;
  subtitleId?: MessageId;
  /** Right after the title. */
  badge?: ReactNode;
  /** At the other end of the title's line. */
  caption?: string;
  /** From the section above: sections that read as one group have only some room between them. */
  separation?: "line" | "room" | "none";
  onLayout?: (event: LayoutChangeEvent) => void;
  children: ReactNode;
}

export function FilterSection({
  titleId,
  subtitleId,
  badge,
  caption,
  separation = "line",
  onLayout,
  children,
}: FilterSectionProps) {
  const { formatMessage } = useIntl();
  return (
    <>
      {separation !== "none" && <FilterSeparator isLine={separation === "line"} />}
      <View onLayout={onLayout} style={styles.section}>
        <View style={styles.heading}>
          <View style={styles.title}>
            <DSText typo="title3" role="heading">
              {formatMessage({ id: titleId })}
            </DSText>
            {badge}
          </View>
          {!!caption && (
            <DSText typo="captionMedium" color="shadowBlack60">
              {caption}
            </DSText>
          )}
        </View>
        {subtitleId && (
          <DSText typo="body4_neutral" color="shadowBlack60" style={styles.subtitle}>
            {formatMessage({ id: subtitleId })}
          </DSText>
        )}
        <View style={styles.control}>{children}</View>
      </View>
    </>
  );
}

const styles = StyleSheet.create({
  section: { paddingHorizontal: 20 },
  heading: { flexDirection: "row", alignItems: "center", justifyContent: "space-between", gap: 12 },
  title: { flex: 1, flexDirection: "row", alignItems: "center", gap: 8, minHeight: 24 },
  subtitle: { marginTop: 4 },
  control: { marginTop: 16 },
});
