import { StyleSheet } from "react-native";

import { FEATURE_KEYS } from "@/analytics/experiments/featureKeys";
import { useKameleoonFeatureFlag } from "@/analytics/experiments/useKameleoonFeatureFlag";
import { DSText } from "@/design-system/text/DSText";

/**
 * How long ago a hotel was last booked; a test. It asks for its flag itself, because only guests who come across such a
 * hotel take part.
 */
export function SimulatedBookingDateLabel({ simulatedBookingDate }: { simulatedBookingDate: string }) {
  const { value } = useKameleoonFeatureFlag(FEATURE_KEYS.STRESS_MARKETING_LOT1);
  if (value !== "on") return null;
  return (
    <DSText typo="body4_bold" color="orangeJuice" numberOfLines={1} style={styles.label}>
      {simulatedBookingDate}
    </DSText>
  );
}

const styles = StyleSheet.create({
  label: { marginTop: 2 },
});
