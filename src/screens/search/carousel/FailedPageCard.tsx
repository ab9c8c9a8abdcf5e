import { StyleSheet, View } from "react-native";

import { FailurePage } from "@/components/pages/FailurePage";
import { colors, radius, shadows } from "@/design-system/theme/tokens";

import { CARD_HEIGHT } from "../map/viewMotion";

interface FailedPageCardProps {
  testID: string;
  error: unknown;
  isRetrying: boolean;
  onRetry: () => void;
}

/** In place of the next page's first card, when that page couldn't be loaded. */
export function FailedPageCard(failure: FailedPageCardProps) {
  return (
    <View style={styles.card}>
      <FailurePage isPart {...failure} style={styles.message} />
    </View>
  );
}

const styles = StyleSheet.create({
  card: {
    height: CARD_HEIGHT,
    borderRadius: radius.sm,
    backgroundColor: colors.pureCloud,
    ...shadows[100],
  },
  message: { borderRadius: radius.sm },
});
