import { StyleSheet, View } from "react-native";
import Animated, {
  Extrapolation,
  interpolate,
  useAnimatedStyle,
  useDerivedValue,
} from "react-native-reanimated";

import { DSButton } from "@/design-system/buttons/DSButton";
import { DSText } from "@/design-system/text/DSText";
import { useAppWindowHeight } from "@/design-system/window/AppWindow";
import { useIntl } from "@/i18n/intl";
import { changeSearch, moveSearch } from "@/services/search/changeSearch";
import { switchFlagsOff } from "@/services/search/filterFlags";
import { useFilterCount } from "@/services/search/useFilterCount";

import { NoResultIllustration } from "./NoResultIllustration";
import {
  bottomSheetPosition,
  SHEET_HALF_SNAP,
  SHEET_HANDLE_HEIGHT,
  SHEET_LIST_HEADER_HEIGHT,
} from "./sheetPlace";
import { getSheetStops, useTitlePadding } from "./titlePadding";

interface SearchListNoResultProps {
  /** Near the place searched, with hotels. */
  nearestSearchPage?: { slug: string; name: string } | null;
  /** Of the sheet at its full height. */
  topInset: number;
  onResetBottomSheet: () => void;
}

const ILLUSTRATION_HEIGHT = 148;
/** The sheet goes down first, so that the guest sees the map move. */
const SHEET_MS = 300;

/** Nothing was found: what the guest can do about it. */
export function SearchListNoResult({
  nearestSearchPage,
  topInset,
  onResetBottomSheet,
}: SearchListNoResultProps) {
  const { formatMessage } = useIntl();
  const hasFilters = useFilterCount() > 0;
  const titlePadding = useTitlePadding();
  const { illustrationStyle, groupStyle } = useOpeningMotion(topInset);

  function searchNearestPage({ slug, name }: { slug: string; name: string }) {
    onResetBottomSheet();
    setTimeout(() => {
      const extra = { placeName: name };
      moveSearch("destination_change", { type: "updateParams", name: "placeSlug", value: slug, extra });
    }, SHEET_MS);
  }

  return (
    <View>
      <Animated.View style={titlePadding}>
        <View style={styles.title}>
          <DSText typo="title6" role="heading" style={styles.centred}>
            {formatMessage({ id: "search.noResult.title2" })}
          </DSText>
        </View>
      </Animated.View>
      <Animated.View style={[styles.group, groupStyle]}>
        <Animated.View style={[styles.illustration, illustrationStyle]}>
          <NoResultIllustration />
        </Animated.View>
        <DSText typo="body3_neutral" style={styles.centred}>
          {formatMessage({ id: "search.noResult.subtitle" })}
        </DSText>
        {hasFilters && (
          <DSButton
            variant="outlined"
            size="small"
            label={formatMessage({ id: "search.noResult.suggestion.deleteFilter.cta" })}
            onPress={deleteFilters}
            style={styles.button}
          />
        )}
        {!!nearestSearchPage?.name && !!nearestSearchPage.slug && (
          <DSButton
            variant="outlined"
            size="small"
            label={formatMessage(
              { id: "search.noResult.suggestion.searchPage.cta" },
              { name: nearestSearchPage.name },
            )}
            onPress={() => searchNearestPage(nearestSearchPage)}
            style={styles.button}
          />
        )}
        <DSText typo="body4_neutral" style={styles.centred}>
          {formatMessage({ id: "search.noResult.suggestion.searchPage.label" })}
        </DSText>
      </Animated.View>
    </View>
  );
}

function deleteFilters(): void {
  switchFlagsOff();
  changeSearch("unknown", { type: "clearFilters" });
}

/** As the sheet opens beyond its half, the picture grows in and everything moves to the middle of the room gained. */
function useOpeningMotion(topInset: number) {
  const height = useAppWindowHeight();
  const { half } = getSheetStops(height);
  const extraSpace = height - topInset - SHEET_HALF_SNAP - SHEET_HANDLE_HEIGHT;
  const opening = useDerivedValue(() =>
    // 0 is no place yet.
    bottomSheetPosition.get() === 0
      ? 0
      : interpolate(bottomSheetPosition.get(), [topInset, half], [1, 0], Extrapolation.CLAMP),
  );
  const illustrationStyle = useAnimatedStyle(() => {
    const shown = opening.get() ** 2;
    return {
      height: ILLUSTRATION_HEIGHT * shown,
      opacity: shown,
      transform: [{ translateY: 20 * (1 - shown) }, { scale: 0.92 + 0.08 * shown }],
    };
  });
  const groupStyle = useAnimatedStyle(() => {
    const open = opening.get();
    return {
      transform: [{ translateY: (open * extraSpace) / 2 - open ** 2 * (ILLUSTRATION_HEIGHT / 2) }],
    };
  });
  return { illustrationStyle, groupStyle };
}

const styles = StyleSheet.create({
  title: { minHeight: SHEET_LIST_HEADER_HEIGHT, justifyContent: "center", paddingHorizontal: 20 },
  group: { alignItems: "center", gap: 12, paddingHorizontal: 20, paddingBottom: 20 },
  illustration: { overflow: "hidden" },
  centred: { textAlign: "center" },
  button: { width: "auto" },
});
