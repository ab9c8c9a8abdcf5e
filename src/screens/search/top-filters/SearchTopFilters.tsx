import { ScrollView, StyleSheet } from "react-native";

import { FEATURE_KEYS } from "@/analytics/experiments/featureKeys";
import type { SearchParams } from "@/constants/searchParams";
import { DSIcon } from "@/design-system/icons/DSIcon";
import { testIds } from "@/design-system/testIds";
import { useKameleoonFeatureFlag, useLanguage } from "@/hooks";
import { useIntl } from "@/i18n/intl";
import { changeSearch } from "@/services/search/changeSearch";
import type { SearchParamsAction } from "@/services/search/searchParamsReducer";
import { getDurationEntries, getHourEntries } from "@/services/search/stayChoices";
import { useSearchParamStore } from "@/stores/useSearchParamStore";

import { useOpenAssistant } from "../header/AIAssistantButton";
import { SearchTopFilterPill } from "./SearchTopFilterPill";
import { SearchTopFilterSelect } from "./SearchTopFilterSelect";

type TopFilter = "checkinTime" | "checkoutTime" | "duration";

const { arrival, departure, duration } = testIds.searchMap.topFilters;
const DURATIONS = getDurationEntries();

/** Filters that change the search on the spot, without the filter screen. */
export function SearchTopFilters() {
  const intl = useIntl();
  const { lang } = useLanguage();
  const openAssistant = useOpenAssistant("search");
  const hasAssistant = useKameleoonFeatureFlag(FEATURE_KEYS.AGENT_IA).value === "on";
  const params = useSearchParamStore((state) => state.searchParams);
  const hours = getHourEntries(intl, lang);
  return (
    <ScrollView horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={styles.row}>
      <SearchTopFilterSelect
        testID={arrival}
        label={intl.formatMessage({ id: "common.form.label.arrival.time" })}
        entries={hours}
        value={params.checkinTime}
        onChange={(value) => applyFilter("checkinTime", value)}
      />
      <SearchTopFilterSelect
        testID={departure}
        label={intl.formatMessage({ id: "common.form.label.departure.time" })}
        entries={hours}
        value={params.checkoutTime}
        onChange={(value) => applyFilter("checkoutTime", value)}
      />
      <SearchTopFilterSelect
        testID={duration}
        label={intl.formatMessage({ id: "search.filters.duration.label" })}
        entries={DURATIONS}
        value={params.duration}
        onChange={(value) => applyFilter("duration", value)}
      />
      {hasAssistant && (
        <SearchTopFilterPill
          label={intl.formatMessage({ id: "common.ai-agent-banner.title" })}
          onPress={openAssistant}
          trailingIcon={<DSIcon name="lumivaleStars_gradient" size={18} />}
        />
      )}
    </ScrollView>
  );
}

function applyFilter<Name extends TopFilter>(name: Name, value: SearchParams[Name]): void {
  changeSearch("top_filter", { type: "updateParams", name, value } as SearchParamsAction);
}

const styles = StyleSheet.create({
  row: { alignItems: "center", gap: 8, paddingHorizontal: 16, height: "100%" },
});
