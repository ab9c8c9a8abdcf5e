import { StyleSheet, View } from "react-native";

import { DSIcon } from "@/design-system/icons/DSIcon";
import type { ColorToken } from "@/design-system/theme/tokens";
import { useIntl } from "@/i18n/intl";

export interface StarRatingRowProps {
  /** None draws nothing. */
  count: number | null | undefined;
  size?: number;
  color?: ColorToken;
}

/** A hotel's stars. */
export function StarRatingRow({ count, size = 11, color }: StarRatingRowProps) {
  const intl = useIntl();
  // An empty row would still take the gap beside it.
  if (!count) return null;
  const label = `${intl.formatMessage({ id: "search.filters.stars.label" })}: ${count}`;
  return (
    <View accessible role="img" aria-label={label} style={styles.row}>
      {Array.from({ length: count }, (_, index) => (
        <DSIcon key={index} name="solid-star" size={size} color={color} />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: "row", alignItems: "center", gap: 3 },
});
