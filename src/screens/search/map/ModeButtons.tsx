import { StyleSheet } from "react-native";

import { Touchable } from "@/design-system/buttons/Touchable";
import { DSIcon } from "@/design-system/icons/DSIcon";
import { testIds } from "@/design-system/testIds";
import { DSText } from "@/design-system/text/DSText";
import { colors, radius, spacing } from "@/design-system/theme/tokens";
import { useIntl } from "@/i18n/intl";

const ids = testIds.searchMap.modeFilterButtons;

/** Leads from the map to the list. */
export function ModeFilterButtons({ onPressMode }: { onPressMode: () => void }) {
  const { formatMessage } = useIntl();
  return (
    <Touchable testID={ids.displayMode.button} onPress={onPressMode} style={styles.pill}>
      <DSIcon name="list" size={16} color="pureCloud" />
      <DSText typo="button" color="pureCloud" testID={ids.displayMode.text}>
        {formatMessage({ id: "common.list" })}
      </DSText>
    </Touchable>
  );
}

/** Leads from the list to the map. */
export function MapModeButton({ onPress }: { onPress: () => void }) {
  const { formatMessage } = useIntl();
  return (
    <Touchable testID={ids.mapMode.button} onPress={onPress} style={styles.pill}>
      <DSIcon name="map" size={16} color="pureCloud" />
      <DSText typo="button" color="pureCloud">
        {formatMessage({ id: "common.map" })}
      </DSText>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  pill: {
    flexDirection: "row",
    alignItems: "center",
    justifyContent: "center",
    gap: spacing.s8,
    minWidth: 86,
    paddingVertical: spacing.s12,
    paddingHorizontal: spacing.s16,
    borderRadius: radius.full,
    backgroundColor: colors.shadowBlack,
  },
});
