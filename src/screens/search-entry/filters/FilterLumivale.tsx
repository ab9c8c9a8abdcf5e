import { useState } from "react";
import { StyleSheet, View } from "react-native";

import { ToggleSwitch } from "@/components/ToggleSwitch";
import { LumivaleGradient } from "@/design-system/display/LumivaleGradient";
import { DSIcon } from "@/design-system/icons/DSIcon";
import { DSText } from "@/design-system/text/DSText";
import { colors, radius } from "@/design-system/theme/tokens";
import { useLumivale, useLumivaleSuperFilter, useScoring } from "@/hooks";
import { useIntl } from "@/i18n/intl";

import { FilterSection } from "./FilterSection";

/** Only Lumivale hotels, where the results have some, or had some as the guest came. It changes the search at once: it is no part of the draft. */
export function FilterLumivale() {
  const { formatMessage } = useIntl();
  const { hasLumivaleInSearchResults } = useLumivale();
  const { isLumivaleFilterEnabled, toggleLumivaleSuperFilter } = useLumivaleSuperFilter();
  const [wasShown] = useState(hasLumivaleInSearchResults || isLumivaleFilterEnabled);
  if (!hasLumivaleInSearchResults && !wasShown) return null;
  return (
    <FilterSection titleId="search.filters.lumivale-title" subtitleId="search.filters.lumivale-subtitle">
      <View style={styles.box}>
        <LumivaleGradient style={styles.brand}>
          <DSIcon name="lumivaleStars_fill" size={18} color="pureCloud" />
          <DSText typo="title4" color="pureCloud">
            {formatMessage({ id: "bottom-tab.lumivale" })}
          </DSText>
        </LumivaleGradient>
        <ToggleSwitch
          isActive={isLumivaleFilterEnabled}
          label={formatMessage({ id: "search.filters.lumivale-title" })}
          onToggle={() => {
            toggleLumivaleSuperFilter();
            useScoring.getState().markScoringActionAsDone("hasUsedFilteredLumivaleSearch");
          }}
        />
      </View>
    </FilterSection>
  );
}

const styles = StyleSheet.create({
  box: {
    flexDirection: "row",
    alignItems: "center",
    justifyContent: "space-between",
    gap: 12,
    padding: 16,
    borderWidth: 1,
    borderColor: colors.shadowBlack10,
    borderRadius: radius.md,
  },
  brand: {
    flexShrink: 1,
    width: 172,
    height: 46,
    flexDirection: "row",
    alignItems: "center",
    justifyContent: "center",
    gap: 8,
    borderRadius: radius.full,
  },
});
