import { useRouter } from "expo-router";
import { StyleSheet, View } from "react-native";

import { Touchable } from "@/design-system/buttons/Touchable";
import { DSIcon } from "@/design-system/icons/DSIcon";
import { testIds } from "@/design-system/testIds";
import { DSText } from "@/design-system/text/DSText";
import { colors, shadows } from "@/design-system/theme/tokens";
import { useIntl } from "@/i18n/intl";

interface FilterButtonProps {
  /** How many filters are active. */
  count: number;
  /** Extends the touch area, where there is room around the button. */
  hitSlop?: number;
}

export function FilterButton({ count, hitSlop }: FilterButtonProps) {
  const router = useRouter();
  const { formatMessage } = useIntl();
  return (
    <Touchable
      testID={testIds.searchMap.modeFilterButtons.filters.button}
      aria-label={`${formatMessage({ id: "search.filters.more.button" })}${count > 0 ? ` (${count})` : ""}`}
      hitSlop={hitSlop}
      onPress={() => router.navigate("/search/searchFilter")}
      style={[styles.button, count > 0 && styles.active]}
    >
      <DSIcon name="filter" size={20} color="shadowBlack" />
      {count > 0 && (
        <View style={styles.badge}>
          <DSText typo="captionSmall_focus" color="purpleWhite">
            {count}
          </DSText>
        </View>
      )}
    </Touchable>
  );
}

const BADGE_SIZE = 18;

const styles = StyleSheet.create({
  button: {
    width: 46,
    height: 46,
    borderRadius: 23,
    borderWidth: 1,
    borderColor: "transparent",
    alignItems: "center",
    justifyContent: "center",
    backgroundColor: colors.pureCloud,
    ...shadows[100],
  },
  active: { borderColor: colors.purpleDawn },
  badge: {
    position: "absolute",
    top: -4,
    right: -4,
    minWidth: BADGE_SIZE,
    height: BADGE_SIZE,
    borderRadius: BADGE_SIZE / 2,
    alignItems: "center",
    justifyContent: "center",
    paddingHorizontal: 4,
    backgroundColor: colors.purpleDawn,
  },
});
