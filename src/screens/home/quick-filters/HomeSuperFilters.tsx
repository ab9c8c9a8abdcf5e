import { StyleSheet, View } from "react-native";

import { Touchable } from "@/design-system/buttons/Touchable";
import { DSIcon } from "@/design-system/icons/DSIcon";
import { DSText } from "@/design-system/text/DSText";
import { colors } from "@/design-system/theme/tokens";
import { useIntl } from "@/i18n/intl";

import { HOME_CARDS_HORIZONTAL_PADDING } from "../homeCards";
import { HOME_PILLS } from "./homePills";
import { openFilteredSearch } from "./openFilteredSearch";

export function HomeSuperFilters() {
  const { formatMessage } = useIntl();
  return (
    <View style={styles.row}>
      {HOME_PILLS.map((pill) => (
        <Touchable key={pill.key} style={styles.pill} onPress={() => openFilteredSearch(pill, "pills")}>
          <View style={styles.tile}>
            <DSIcon name={pill.icon} size={24} />
          </View>
          <DSText typo="title7" numberOfLines={2} style={styles.label}>
            {formatMessage({ id: pill.label })}
          </DSText>
        </Touchable>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: "row", gap: 12, paddingHorizontal: HOME_CARDS_HORIZONTAL_PADDING },
  pill: { flex: 1, alignItems: "center", gap: 8 },
  tile: {
    alignItems: "center",
    justifyContent: "center",
    width: 56,
    height: 56,
    borderRadius: 16,
    backgroundColor: colors.pureCloud,
  },
  label: { textAlign: "center" },
});
