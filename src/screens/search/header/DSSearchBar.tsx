import { StyleSheet, View, type StyleProp, type ViewStyle } from "react-native";

import { Touchable } from "@/design-system/buttons/Touchable";
import { DSIcon } from "@/design-system/icons/DSIcon";
import { testIds } from "@/design-system/testIds";
import { DSText } from "@/design-system/text/DSText";
import { colors, radius, spacing } from "@/design-system/theme/tokens";
import { useAppWindowWidth } from "@/design-system/window/AppWindow";
import { removeBoldTags } from "@/i18n/html";
import { useIntl } from "@/i18n/intl";
import { useMapPOI } from "@/stores/useMapPOI";

interface DSSearchBarProps {
  /** The place searched; without one, the point of interest is named. */
  leftValue?: string;
  /** The day, as text. */
  rightValue?: string;
  leftOnPress?: () => void;
  rightOnPress?: () => void;
  /** Of the pill. */
  style?: StyleProp<ViewStyle>;
}

/** From here on, names and days have room beside each other. */
const ROOMY_WINDOW = 390;
const { link, value } = testIds.searchMap.searchBar;

export function DSSearchBar({ leftValue, rightValue, leftOnPress, rightOnPress, style }: DSSearchBarProps) {
  const { formatMessage } = useIntl();
  const { currentPOI, setPoi } = useMapPOI();
  const isTight = useAppWindowWidth() < ROOMY_WINDOW;
  const place = leftValue || removeBoldTags(currentPOI?.name);
  return (
    <View style={styles.row}>
      {currentPOI && (
        <Touchable
          aria-label={formatMessage({ id: "common.back" })}
          hitSlop={8}
          onPress={() => setPoi()}
          style={styles.back}
        >
          <DSIcon name="chevron-left" size={16} color="shadowBlack" />
        </Touchable>
      )}
      <View style={[styles.pill, style]}>
        <Touchable testID={link.place} onPress={leftOnPress} style={[styles.place, isTight && styles.tight]}>
          {/* Beside the way back there is more need of room for the name. */}
          {!currentPOI && <DSIcon name="search" size={18} color="shadowBlack" />}
          <DSText
            testID={value.place}
            typo="buttonLarge"
            color={place ? "shadowBlack" : "shadowBlack40"}
            numberOfLines={1}
          >
            {place || formatMessage({ id: "landingPages.searchbar.placeholder" })}
          </DSText>
        </Touchable>
        {!!rightValue && (
          <>
            <View style={styles.divider} />
            <Touchable
              testID={link.date}
              onPress={rightOnPress}
              style={[styles.date, isTight && styles.tight]}
            >
              <DSText testID={value.date} typo="buttonLarge" numberOfLines={1}>
                {rightValue}
              </DSText>
            </Touchable>
          </>
        )}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flex: 1, flexDirection: "row", alignItems: "center", gap: spacing.s8 },
  back: {
    width: 36,
    height: 36,
    borderRadius: 18,
    alignItems: "center",
    justifyContent: "center",
    backgroundColor: colors.pureCloud,
  },
  pill: {
    flex: 1,
    height: 46,
    flexDirection: "row",
    alignItems: "center",
    borderRadius: radius.full,
    backgroundColor: colors.pureCloud,
  },
  place: {
    flex: 1,
    height: "100%",
    flexDirection: "row",
    alignItems: "center",
    gap: spacing.s8,
    paddingLeft: spacing.s16,
    paddingRight: spacing.s12,
  },
  divider: { width: 1, height: 20, backgroundColor: colors.shadowBlack20 },
  date: { height: "100%", justifyContent: "center", paddingLeft: spacing.s12, paddingRight: spacing.s16 },
  // Over the paddings above.
  tight: { paddingLeft: 10, paddingRight: 10 },
});
