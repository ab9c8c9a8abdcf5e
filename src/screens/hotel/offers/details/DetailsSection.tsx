import type { ReactNode } from "react";
import { StyleSheet, View } from "react-native";

import { DSText } from "@/design-system/text/DSText";
import { colors } from "@/design-system/theme/tokens";

interface DetailsSectionProps {
  title?: string;
  /** Not where the one before ends with a line of its own. */
  hasLine?: boolean;
  children?: ReactNode;
}

/** A part of an offer's details, below a hairline. */
export function DetailsSection({ title, hasLine = true, children }: DetailsSectionProps) {
  return (
    <View style={[styles.section, hasLine && styles.line]}>
      {!!title && (
        <DSText typo="title3" role="heading">
          {title}
        </DSText>
      )}
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  section: { gap: 16, marginHorizontal: 20, paddingVertical: 24 },
  line: { borderTopWidth: 1, borderTopColor: colors.shadowBlack10 },
});
