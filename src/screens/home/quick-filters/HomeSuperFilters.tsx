import { StyleSheet, View } from "react-native";

import { Touchable } from "@/design-system/buttons/Touchable";
import { DSIcon } from "@/design-system/icons/DSIcon";
import { DSText } from "@/design-system/text/DSText";
import { colors } from "@/design-system/theme/tokens";
import { useAppWindowWidth } from "@/design-system/window/AppWindow";
import { useIntl } from "@/i18n/intl";

import { HOME_CARDS_HORIZONTAL_PADDING, HOME_ROOMY_WIDTH } from "../homeCards";
import { HOME_PILLS } from "./homePills";
import { openFilteredSearch } from "./openFilteredSearch";

export function HomeSuperFilters() {
  const { formatMessage } = useIntl();
  const isRoomy = useAppWindowWidth() >= HOME_ROOMY_WIDTH;
  return (
    <View style={styles.row}>
      {HOME_PILLS.map((pill) => {
        const label = formatMessage({ id: pill.label });
        return (
          <Touchable key={pill.key} style={styles.pill} onPress={() => openFilteredSearch(pill, "pills")}>
            <View style={styles.tile}>
              <DSIcon name={pill.icon} size={24} />
            </View>
            <DSText
              typo={isRoomy ? "title7" : "body5_bold"}
              numberOfLines={2}
              android_hyphenationFrequency="normal"
              style={[styles.label, label.includes(" ") && styles.severalWords]}
            >
              {label}
            </DSText>
          </Touchable>
        );
      })}
    </View>
  );
}

const HALF_GAP = 6;

const styles = StyleSheet.create({
  row: { flexDirection: "row", paddingHorizontal: HOME_CARDS_HORIZONTAL_PADDING - HALF_GAP },
  // With the gap to the next on both sides, which long words may use.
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
  // Rather on two lines than close to the next.
  severalWords: { paddingHorizontal: HALF_GAP },
});
