import { useState } from "react";
import { ScrollView, StyleSheet } from "react-native";

import { SUPER_FILTERS } from "@/constants/superFilters";
import { useIntl } from "@/i18n/intl";

import { toggled } from "../toggled";
import { useFilterIds } from "./draft";
import { FilterPill } from "./FilterPill";
import { FilterSection } from "./FilterSection";
import { getShownRows } from "./offeredIds";

/** Curated selections of hotels. Those that the app has no name for stay in the search and are not shown. */
export function FilterSuperFilters({ offeredIds }: { offeredIds: readonly number[] }) {
  const { formatMessage } = useIntl();
  const [chosen, setChosen] = useFilterIds("superFilterIds");
  const [chosenAtOpening] = useState(chosen);
  const rows = getShownRows(SUPER_FILTERS, { offered: offeredIds, chosen, chosenAtOpening });
  if (rows.length === 0) return null;
  return (
    <FilterSection
      titleId="search.filters.superfilters.title"
      caption={`${rows.length} ${formatMessage({ id: "tunnel.addons.options" }, { count: rows.length })}`}
    >
      <ScrollView
        horizontal
        showsHorizontalScrollIndicator={false}
        keyboardShouldPersistTaps="handled"
        style={styles.scroller}
        contentContainerStyle={styles.row}
      >
        {rows.map(({ id, label, icon }) => (
          <FilterPill
            key={id}
            label={formatMessage({ id: label })}
            icon={icon}
            isSelected={chosen.includes(id)}
            onPress={() => setChosen(toggled(chosen, id))}
          />
        ))}
      </ScrollView>
    </FilterSection>
  );
}

const styles = StyleSheet.create({
  // To the edges of the screen.
  scroller: { marginHorizontal: -20 },
  row: { gap: 12, paddingHorizontal: 20, paddingVertical: 4 },
});
