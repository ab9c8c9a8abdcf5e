import { StyleSheet, View, type ViewProps } from "react-native";

import { DSIcon } from "@/design-system/icons/DSIcon";
import { DSText } from "@/design-system/text/DSText";

interface TimeslotProps extends ViewProps {
  /** As the server writes it, "10:00 - 16:00". */
  timeslot: string;
  type?: "default" | "lumivale";
}

/** Heads an offer with its hours. */
export function Timeslot({ timeslot, type = "default", style, ...viewProps }: TimeslotProps) {
  return (
    <View {...viewProps} style={[styles.row, style]}>
      <DSIcon name={type === "default" ? "concept_gradient" : "concept_lumivale"} size={22} />
      <DSText typo="title2" role="heading" style={styles.text}>
        {timeslot}
      </DSText>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: "row", alignItems: "center", gap: 8 },
  text: { fontSize: 20 },
});
