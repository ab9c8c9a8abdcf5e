import { StyleSheet, View } from "react-native";
import Animated, { interpolateColor, useAnimatedStyle } from "react-native-reanimated";
import { useSafeAreaInsets } from "react-native-safe-area-context";

import { colors, shadows } from "@/design-system/theme/tokens";
import { useFilterCount } from "@/services/search/useFilterCount";

import { bottomSheetPosition } from "../list/sheetPlace";
import { SearchTopFilters } from "../top-filters/SearchTopFilters";
import { FilterButton } from "./FilterButton";
import {
  SEARCH_HEADER_CONTENT_HEIGHT,
  SEARCH_HEADER_TOTAL_HEIGHT,
  SEARCH_TOP_FILTERS_HEIGHT,
} from "./headerHeight";
import { SearchBar } from "./SearchBar";

/** Over map and list: where, when, and the ways to narrow it down. */
export function SearchHeader({ hasTopFilters }: { hasTopFilters: boolean }) {
  const { top } = useSafeAreaInsets();
  const filterCount = useFilterCount();
  const backgroundStyle = useHeaderBackground(top);
  return (
    <View style={styles.header}>
      <Animated.View style={[styles.background, hasTopFilters ? backgroundStyle : styles.opaque]} />
      <View style={[styles.bar, { marginTop: top }]}>
        <SearchBar style={shadows[100]} />
        <FilterButton count={filterCount} hitSlop={hasTopFilters ? 8 : undefined} />
      </View>
      {hasTopFilters && (
        <View style={styles.topFilters}>
          <SearchTopFilters />
        </View>
      )}
    </View>
  );
}

/** The header stands free over the map and becomes a plain band as the sheet slides under it. */
function useHeaderBackground(top: number) {
  const bandTop = top + SEARCH_HEADER_CONTENT_HEIGHT;
  const bandBottom = top + SEARCH_HEADER_TOTAL_HEIGHT;
  return useAnimatedStyle(() => {
    const position = bottomSheetPosition.get();
    const covered = position === 0 ? 0 : (bandBottom - position) / (bandBottom - bandTop);
    const progress = Math.min(1, Math.max(0, covered));
    return {
      backgroundColor: interpolateColor(progress, [0, 1], ["rgba(255, 255, 255, 0)", colors.pureCloud]),
      // Phones can't read an exponent, as in 3e-7.
      boxShadow: `0px 2px 8px rgba(0, 0, 0, ${(0.3 * progress).toFixed(3)})`,
    };
  });
}

const styles = StyleSheet.create({
  header: { position: "absolute", top: 0, left: 0, right: 0, zIndex: 30, pointerEvents: "box-none" },
  background: { ...StyleSheet.absoluteFill, pointerEvents: "none" },
  // No elevation: Android would lift it over the bar.
  opaque: { backgroundColor: colors.pureCloud, boxShadow: "0px 2px 8px rgba(0, 0, 0, 0.14)" },
  bar: {
    height: SEARCH_HEADER_CONTENT_HEIGHT,
    flexDirection: "row",
    alignItems: "center",
    gap: 8,
    paddingHorizontal: 16,
    pointerEvents: "box-none",
  },
  topFilters: { height: SEARCH_TOP_FILTERS_HEIGHT },
});
