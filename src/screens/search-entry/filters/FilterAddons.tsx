import { useState } from "react";
import { StyleSheet, View } from "react-native";

import { FailurePage } from "@/components/pages/FailurePage";
import { Touchable } from "@/design-system/buttons/Touchable";
import { testIds } from "@/design-system/testIds";
import { DSText } from "@/design-system/text/DSText";
import { useLastFailure } from "@/hooks";
import { toCapitals } from "@/i18n/capitals";
import { useIntl } from "@/i18n/intl";
import { failsSoon, useAddonList } from "@/queries";

import { toggled } from "../toggled";
import { getAddonGroups, splitAddonGroups, type AddonGroup } from "./addonGroups";
import { AddonIcon } from "./AddonIcon";
import { useFilterIds } from "./draft";
import { DSCountBadge } from "./DSCountBadge";
import { FilterSection } from "./FilterSection";
import { getChoiceColors, pillStyles } from "./pillLook";
import { SeeMoreLink } from "./SeeMoreLink";

interface FilterAddonsProps {
  /** By the results at hand; absent while there are none. */
  offeredIds: readonly number[] | undefined;
}

/** Kinds of extras that the hotel must sell. */
export function FilterAddons({ offeredIds }: FilterAddonsProps) {
  const { data: catalogue = [], error, isSuccess, isFetching, refetch } = useAddonList(failsSoon);
  const failure = useLastFailure(error);
  const [chosen, setChosen] = useFilterIds("addonCategoryIds");
  const [isExpanded, setExpanded] = useState(false);
  // Choosing moves nothing under the guest's finger.
  const [chosenAtOpening, setChosenAtOpening] = useState(chosen);
  const groups = getAddonGroups(catalogue, chosen, offeredIds);
  const { visible, hidden } = splitAddonGroups(groups, chosenAtOpening);
  const section = {
    titleId: "search.filters.extras-title",
    subtitleId: "search.filters.extras-subtitle",
    badge: <DSCountBadge testID={testIds.searchMap.filter.addons.count} count={chosen.length} />,
  } as const;

  function toggle() {
    setExpanded(!isExpanded);
    setChosenAtOpening(chosen);
  }

  const isWanted = chosen.length > 0 || !!offeredIds?.length;
  if (failure && !isSuccess && isWanted) {
    return (
      <FilterSection {...section}>
        <FailurePage isPart error={failure} isRetrying={isFetching} onRetry={() => void refetch()} />
      </FilterSection>
    );
  }
  // All of them are listed only to a guest who has chosen one already.
  const isKnown = offeredIds !== undefined || chosen.length > 0;
  if (!isKnown || groups.length === 0) return null;
  return (
    <FilterSection {...section}>
      <View style={styles.groups}>
        {(isExpanded ? [...visible, ...hidden] : visible).map((group) => (
          <Group
            key={group.heading.id}
            group={group}
            chosen={chosen}
            onPress={(id) => setChosen(toggled(chosen, id))}
          />
        ))}
      </View>
      <SeeMoreLink
        hiddenCount={hidden.reduce((sum, { categories }) => sum + categories.length, 0)}
        isExpanded={isExpanded}
        onToggle={toggle}
      />
    </FilterSection>
  );
}

interface GroupProps {
  group: AddonGroup;
  chosen: readonly number[];
  onPress: (categoryId: number) => void;
}

function Group({ group: { heading, categories }, chosen, onPress }: GroupProps) {
  const { locale } = useIntl();
  return (
    <View style={styles.group}>
      <View style={styles.heading}>
        <DSText typo="captionSmall_focus" color="shadowBlack60" role="heading" style={styles.name}>
          {toCapitals(heading.name ?? "", locale)}
        </DSText>
        <DSCountBadge
          testID={`filter-addon-group-count-${heading.id}`}
          count={categories.filter(({ id }) => chosen.includes(id)).length}
        />
      </View>
      <View style={[pillStyles.wrap, styles.pills]}>
        {categories.map(({ id, name, icon }) => {
          const isSelected = chosen.includes(id);
          return (
            <Touchable
              key={id}
              testID={`filter-addon-${id}`}
              aria-selected={isSelected}
              onPress={() => onPress(id)}
              style={[pillStyles.pill, getChoiceColors(isSelected)]}
            >
              <AddonIcon name={icon} color="shadowBlack" />
              <DSText typo="body4_bold" color={isSelected ? "purpleDawn" : "shadowBlack"} numberOfLines={1}>
                {name}
              </DSText>
            </Touchable>
          );
        })}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  groups: { gap: 24 },
  group: { gap: 12 },
  heading: { minHeight: 20, flexDirection: "row", alignItems: "center", gap: 8 },
  name: { letterSpacing: 1 },
  pills: { gap: 8 },
});
