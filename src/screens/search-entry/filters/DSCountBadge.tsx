import { StyleSheet, View } from "react-native";

import { DSText } from "@/design-system/text/DSText";
import { colors, radius } from "@/design-system/theme/tokens";

interface DSCountBadgeProps {
  /** Nothing shows for 0. */
  count: number;
  testID?: string;
}

export function DSCountBadge({ count, testID }: DSCountBadgeProps) {
  if (count <= 0) return null;
  return (
    <View testID={testID} style={styles.badge}>
      <DSText typo="captionSmall_focus" color="pureCloud">
        {count}
      </DSText>
    </View>
  );
}

const styles = StyleSheet.create({
  badge: {
    minWidth: 20,
    height: 20,
    flexShrink: 0,
    alignItems: "center",
    justifyContent: "center",
    paddingHorizontal: 6,
    borderRadius: radius.full,
    backgroundColor: colors.purpleDawn,
  },
});
