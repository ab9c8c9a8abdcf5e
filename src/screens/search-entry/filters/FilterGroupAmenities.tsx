import { StyleSheet, View, type LayoutChangeEvent } from "react-native";

import type { AmenitiesAccessIncludedGroup } from "@/api/schemas/offerLists";
import { FailurePage } from "@/components/pages/FailurePage";
import { Touchable } from "@/design-system/buttons/Touchable";
import { testIds } from "@/design-system/testIds";
import { DSText } from "@/design-system/text/DSText";
import { colors, radius, shadows } from "@/design-system/theme/tokens";
import { useAppWindowWidth } from "@/design-system/window/AppWindow";
import { useLastFailure } from "@/hooks";
import { toCapitals } from "@/i18n/capitals";
import { useIntl } from "@/i18n/intl";
import { productAnalytics } from "@/platform/product-analytics";
import { useAmenitiesAccessIncludedGroups } from "@/queries";

import { toggled } from "../toggled";
import { AddonIcon } from "./AddonIcon";
import { useFilterIds } from "./draft";
import { DSCountBadge } from "./DSCountBadge";
import { FilterSection } from "./FilterSection";
import {
  getVisibleAmenitiesAccessIncludedGroups,
  groupAmenitiesAccessIncludedGroupsByCategory,
} from "./includedGroups";

interface FilterGroupAmenitiesProps {
  /** By the results at hand. */
  offeredIds: readonly number[];
  onLayout: (event: LayoutChangeEvent) => void;
}

/** Facilities whose access the price must include, as cards by category. */
export function FilterGroupAmenities({ offeredIds, onLayout }: FilterGroupAmenitiesProps) {
  const { locale } = useIntl();
  const [chosen, setChosen] = useFilterIds("amenitiesAccessIncludedGroupIds");
  const { data: catalogue = [], error, isSuccess, isFetching, refetch } = useAmenitiesAccessIncludedGroups();
  const failure = useLastFailure(error);
  const groups = getVisibleAmenitiesAccessIncludedGroups(catalogue, offeredIds, chosen);
  const isWanted = chosen.length > 0 || offeredIds.length > 0;
  const isFailed = !!failure && !isSuccess && isWanted;
  if (groups.length === 0 && !isFailed) return null;

  function press({ id, slug, isNew }: AmenitiesAccessIncludedGroup) {
    const next = toggled(chosen, id);
    productAnalytics.track("search__amenities_included_filter_click", {
      group_id: id,
      group_slug: slug,
      is_new: isNew,
      selected: next.includes(id),
      selected_group_ids: next,
    });
    setChosen(next);
  }

  return (
    <FilterSection
      titleId="search.filters.hotel.amenities-included-title"
      subtitleId="search.filters.hotel.amenities-included-subtitle"
      badge={<DSCountBadge testID={testIds.searchMap.filter.amenitiesGroups.count} count={chosen.length} />}
      // Its view is told once: not of a section that has nothing to show yet.
      onLayout={isFailed ? undefined : onLayout}
    >
      {isFailed && (
        <FailurePage isPart error={failure} isRetrying={isFetching} onRetry={() => void refetch()} />
      )}
      <View style={styles.categories}>
        {groupAmenitiesAccessIncludedGroupsByCategory(groups).map((category) => (
          <View key={category.name} style={styles.category}>
            <DSText typo="body4_bold" color="shadowBlack80" role="heading" style={styles.name}>
              {toCapitals(category.name, locale)}
            </DSText>
            <View style={styles.cards}>
              {category.groups.map((group) => (
                <AmenityCard
                  key={group.id}
                  group={group}
                  isSelected={chosen.includes(group.id)}
                  onPress={() => press(group)}
                />
              ))}
            </View>
          </View>
        ))}
      </View>
    </FilterSection>
  );
}

/** In a narrower window a long name, such as "Estacionamento", has the row for itself. */
const ROOMY_WIDTH = 360;

interface AmenityCardProps {
  group: AmenitiesAccessIncludedGroup;
  isSelected: boolean;
  onPress: () => void;
}

function AmenityCard({ group: { id, name, icon, isNew }, isSelected, onPress }: AmenityCardProps) {
  const { formatMessage } = useIntl();
  const isRoomy = useAppWindowWidth() >= ROOMY_WIDTH;
  return (
    <Touchable
      testID={`filter-amenities-group-${id}`}
      aria-selected={isSelected}
      onPress={onPress}
      style={[styles.card, isRoomy ? styles.half : styles.asWideAsItsName, isSelected && styles.selectedCard]}
    >
      <View style={[styles.circle, isSelected && styles.selectedCircle]}>
        <AddonIcon name={icon} color="purpleDawn" />
      </View>
      <DSText typo="body3_focus" numberOfLines={2} style={styles.text}>
        {name}
      </DSText>
      {isNew && (
        <View style={styles.badge}>
          <DSText typo="captionSmall_focus">{formatMessage({ id: "common.pin.new" })}</DSText>
        </View>
      )}
    </Touchable>
  );
}

const styles = StyleSheet.create({
  categories: { gap: 18 },
  category: { gap: 10 },
  name: { letterSpacing: 0.5 },
  cards: { flexDirection: "row", flexWrap: "wrap", gap: 10 },
  // Two in a row, and a single one as wide as those above it.
  half: { flexBasis: "45%", maxWidth: "50%" },
  asWideAsItsName: { minWidth: "45%", maxWidth: "100%" },
  text: { flexShrink: 1 },
  card: {
    flexGrow: 1,
    minHeight: 58,
    flexDirection: "row",
    alignItems: "center",
    gap: 8,
    paddingLeft: 10,
    paddingRight: 6,
    paddingVertical: 8,
    borderWidth: 1,
    borderColor: colors.shadowBlack20,
    borderRadius: 14,
    backgroundColor: colors.pureCloud,
    ...shadows[100],
  },
  selectedCard: { borderColor: colors.purpleDawn, backgroundColor: colors.purpleWhite },
  circle: {
    width: 34,
    height: 34,
    flexShrink: 0,
    alignItems: "center",
    justifyContent: "center",
    borderRadius: 17,
    backgroundColor: colors.purpleWhite,
  },
  selectedCircle: { backgroundColor: colors.pureCloud },
  badge: {
    position: "absolute",
    top: -9,
    left: 12,
    height: 18,
    justifyContent: "center",
    paddingHorizontal: 8,
    borderRadius: radius.full,
    backgroundColor: colors.sunshineYellow,
  },
});
