import { StyleSheet, View } from "react-native";

import { DSIcon } from "@/design-system/icons/DSIcon";
import { DSText } from "@/design-system/text/DSText";
import { colors } from "@/design-system/theme/tokens";

interface InformationBannerProps {
  /** Both texts arrive translated. */
  title: string;
  description?: string;
  variant?: "warning" | "info";
}

/** Something that a guest has to know about a booking. */
export function InformationBanner({ title, description, variant = "warning" }: InformationBannerProps) {
  const isInfo = variant === "info";
  return (
    <View style={[styles.box, isInfo ? styles.info : styles.warning]}>
      <View style={[styles.title, !!description && styles.spaced]}>
        <DSIcon name="circle-info" size={16} color={isInfo ? "cloudBlue" : "shadowBlack"} />
        <DSText typo="body3_bold" style={styles.titleText}>
          {title}
        </DSText>
      </View>
      {!!description && (
        <DSText typo="body3_neutral" style={isInfo && styles.indented}>
          {description}
        </DSText>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  box: { width: "100%", padding: 16, borderRadius: 12 },
  warning: { backgroundColor: colors.sunshineYellow },
  info: { backgroundColor: colors.cloudBlueLight, borderWidth: 1, borderColor: colors.cloudBlue },
  title: { flexDirection: "row", alignItems: "center", gap: 6 },
  spaced: { marginBottom: 4 },
  titleText: { flex: 1 },
  // Under the title: the icon and its gap.
  indented: { marginLeft: 22 },
});
