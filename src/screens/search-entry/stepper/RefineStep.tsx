import { ScrollView, StyleSheet, View } from "react-native";

import { Touchable } from "@/design-system/buttons/Touchable";
import { DSIcon } from "@/design-system/icons/DSIcon";
import { DSText } from "@/design-system/text/DSText";
import { colors, radius } from "@/design-system/theme/tokens";
import { useIntl } from "@/i18n/intl";
import { haptics } from "@/platform/haptics";

import { HOTEL_GROUP_AMENITIES } from "./amenityGroups";

const COLUMNS = 3;
const ROWS = Array.from({ length: Math.ceil(HOTEL_GROUP_AMENITIES.length / COLUMNS) }, (_, row) =>
  Array.from({ length: COLUMNS }, (_cell, column) => HOTEL_GROUP_AMENITIES[row * COLUMNS + column]),
);

interface RefineStepProps {
  groupIds: readonly number[];
  onToggle: (groupId: number) => void;
}

/** What the stay must include. */
export function RefineStep({ groupIds, onToggle }: RefineStepProps) {
  const { formatMessage } = useIntl();
  return (
    <ScrollView nestedScrollEnabled contentContainerStyle={styles.grid}>
      {ROWS.map((row, index) => (
        <View key={index} style={styles.row}>
          {row.map((group, column) => {
            if (!group) return <View key={column} style={styles.cell} />;
            const isSelected = groupIds.includes(group.id);
            return (
              <Touchable
                key={group.id}
                role="checkbox"
                aria-checked={isSelected}
                onPress={() => {
                  void haptics.lightImpact();
                  onToggle(group.id);
                }}
                style={[styles.cell, styles.tile, isSelected && styles.selected]}
              >
                <DSIcon name={group.icon} size={24} />
                <DSText typo="body4_focus" numberOfLines={2} style={styles.label}>
                  {formatMessage({ id: group.label })}
                </DSText>
              </Touchable>
            );
          })}
        </View>
      ))}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  grid: { gap: 12, paddingHorizontal: 20, paddingBottom: 16 },
  row: { flexDirection: "row", gap: 12 },
  // Its edges too, so that the empty one is as wide as the others.
  cell: { flex: 1, height: 100, paddingHorizontal: 4, borderWidth: 1, borderColor: "transparent" },
  tile: {
    alignItems: "center",
    justifyContent: "center",
    gap: 8,
    borderColor: colors.shadowBlack20,
    borderRadius: radius.sm,
    backgroundColor: colors.pureCloud,
  },
  selected: { borderColor: colors.purpleDawn, backgroundColor: colors.purpleWhite },
  label: { textAlign: "center" },
});
