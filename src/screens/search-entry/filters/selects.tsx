import type { SearchParams } from "@/constants/searchParams";
import { testIds } from "@/design-system/testIds";
import { useLanguage } from "@/hooks";
import { useIntl } from "@/i18n/intl";
import type { MessageId } from "@/i18n/messages/en";
import { getDurationEntries, getHourEntries } from "@/services/search/stayChoices";

import { useFilter } from "./draft";
import { FilterSection } from "./FilterSection";
import { FilterSelectBox } from "./FilterSelectBox";

type Sort = NonNullable<SearchParams["sort"]>;

const SORTS: readonly { value?: Sort; label: MessageId }[] = [
  // By popularity, which is the server's own order.
  { label: "search.sort.preferred.label" },
  { value: "distanceAsc", label: "search.sort.distanceAsc.label" },
  { value: "noteDesc", label: "search.sort.noteDesc.label" },
  { value: "priceAsc", label: "search.sort.priceAsc.label" },
];

export function FilterSortSelect() {
  const { formatMessage } = useIntl();
  const [value, setValue] = useFilter("sort");
  return (
    <FilterSection titleId="search.sort.default.label" separation="none">
      <FilterSelectBox
        testID={testIds.searchMap.filter.sort.selectBox.touchable}
        label={formatMessage({ id: "search.sort.default.label" })}
        entries={SORTS.map((sort) => ({ value: sort.value, label: formatMessage({ id: sort.label }) }))}
        value={value ?? undefined}
        onChange={setValue}
      />
    </FilterSection>
  );
}

const HOUR_TITLES = {
  checkinTime: "common.form.label.arrival.time",
  checkoutTime: "common.form.label.departure.time",
} as const;

export function FilterHourSelect({ name }: { name: keyof typeof HOUR_TITLES }) {
  const intl = useIntl();
  const { lang } = useLanguage();
  const [value, setValue] = useFilter(name);
  return (
    <FilterSection titleId={HOUR_TITLES[name]} separation={name === "checkoutTime" ? "room" : "line"}>
      <FilterSelectBox
        label={intl.formatMessage({ id: HOUR_TITLES[name] })}
        entries={[
          { label: intl.formatMessage({ id: "common.duration.indifferent" }) },
          ...getHourEntries(intl, lang),
        ]}
        value={value}
        onChange={setValue}
      />
    </FilterSection>
  );
}

export function FilterDurationSelect() {
  const { formatMessage } = useIntl();
  const [value, setValue] = useFilter("duration");
  return (
    <FilterSection titleId="search.filters.duration.label" separation="room">
      <FilterSelectBox
        label={formatMessage({ id: "search.filters.duration.label" })}
        entries={[{ label: formatMessage({ id: "common.duration.indifferent" }) }, ...getDurationEntries()]}
        value={value}
        onChange={setValue}
      />
    </FilterSection>
  );
}
