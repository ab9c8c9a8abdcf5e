import { useEffect } from "react";
import { StyleSheet, View } from "react-native";
import { useSafeAreaInsets } from "react-native-safe-area-context";

import { DSButton } from "@/design-system/buttons/DSButton";
import { FooterFade } from "@/design-system/display/FooterFade";
import { testIds } from "@/design-system/testIds";
import { colors } from "@/design-system/theme/tokens";
import { useIntl } from "@/i18n/intl";

import { setPriceRange, useDraft, useDraftStore } from "./draft";
import { toPriceRange } from "./priceRules";
import { useHotelCount } from "./useHotelCount";

/** Tells how many hotels the filters leave. It can be pressed whatever the number, and without one. */
export function ApplyButton({ onPress }: { onPress: () => void }) {
  const { formatMessage } = useIntl();
  const { bottom } = useSafeAreaInsets();
  const draft = useDraftStore();
  const { data, isFetching, isError } = useHotelCount();

  // What the hotels cost comes with their number. While a price is typed, the range of those found by it would undo it.
  const counted = data?.filtersData?.priceRange;
  const isTyping = useDraft(({ typedPrices }) => Object.keys(typedPrices).length > 0);
  useEffect(() => {
    const priceRange = toPriceRange(counted);
    if (priceRange && !isTyping) setPriceRange(draft, priceRange);
  }, [counted, isTyping, draft]);

  const apply = formatMessage({ id: "search.filters.cta.apply" });
  const count = data?.count ?? formatMessage({ id: "common.loading" });
  return (
    <View style={[styles.footer, { paddingBottom: bottom + 12 }]}>
      <FooterFade color="shadowBlack5" />
      <DSButton
        testID={testIds.searchMap.filter.applyButton}
        label={isError ? apply : `${apply} (${count})`}
        isLoading={isFetching}
        onPress={onPress}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  footer: { paddingHorizontal: 20, paddingTop: 12, backgroundColor: colors.pureCloud },
});
