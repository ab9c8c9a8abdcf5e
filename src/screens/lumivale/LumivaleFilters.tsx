import { memo } from "react";
import { StyleSheet, View } from "react-native";

import type { SearchRequestDTO } from "@/api/schemas/search";
import { Touchable } from "@/design-system/buttons/Touchable";
import { DSText } from "@/design-system/text/DSText";
import { colors, radius } from "@/design-system/theme/tokens";
import { useIntl } from "@/i18n/intl";
import { useLumivaleThematics, useSearchLumivaleFilters } from "@/queries";

interface LumivaleFiltersProps {
  /** What the list asks for. */
  params: SearchRequestDTO;
  /** The guest looks at the tab; nothing loads before. */
  isShown: boolean;
  /** Ids of themes; absent: all offers. */
  activeFilter?: number[];
  setActiveFilter: (filter?: number[]) => void;
}

const REPORTED = { errorMessage: "Error while fetching lumivale filters" };

/** The themes that the day has to offer. Without an answer all offers remain. */
export const LumivaleFilters = memo(function LumivaleFilters({
  params,
  isShown,
  activeFilter,
  setActiveFilter,
}: LumivaleFiltersProps) {
  const { formatMessage } = useIntl();
  const all = useLumivaleThematics(undefined, { enabled: isShown, staleTime: Infinity });
  const ofTheDay = useSearchLumivaleFilters(params, { enabled: isShown, meta: REPORTED });
  const { data: thematics = [] } = all;
  const { data: buckets = [] } = ofTheDay;
  // Later answers find the pills of the last one in their place.
  const isFirstAnswerDue = all.isPending || ofTheDay.isPending;
  const isActive = (id: number) => activeFilter?.includes(id) ?? false;
  // The chosen theme stays in sight on a day that has nothing of it, or nothing would tell why the list is empty.
  const shown = thematics.filter(({ id }) => isActive(id) || buckets.some(({ key }) => key === id));
  return (
    <View style={[styles.pills, isFirstAnswerDue && styles.pending]}>
      <Pill
        label={formatMessage({ id: "common.allOffers" })}
        isActive={!activeFilter}
        onPress={() => setActiveFilter(undefined)}
      />
      {shown.map(({ id, name }) => (
        <Pill key={id} label={name} isActive={isActive(id)} onPress={() => setActiveFilter([id])} />
      ))}
    </View>
  );
});

function Pill({ label, isActive, onPress }: { label: string; isActive: boolean; onPress: () => void }) {
  return (
    <Touchable
      role="radio"
      aria-checked={isActive}
      hitSlop={4}
      onPress={onPress}
      style={[styles.pill, isActive && styles.active]}
    >
      <DSText typo="body3_focus" color={isActive ? "pureCloud" : "shadowBlack"}>
        {label}
      </DSText>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  pills: { flexDirection: "row", flexWrap: "wrap", justifyContent: "center", gap: 8 },
  // Two rows, so that the offers below stay where they are when the themes come.
  pending: { minHeight: 84 },
  pill: {
    paddingVertical: 8,
    paddingHorizontal: 16,
    borderRadius: radius.full,
    backgroundColor: colors.shadowBlack5,
  },
  active: { backgroundColor: colors.purpleDawn },
});
