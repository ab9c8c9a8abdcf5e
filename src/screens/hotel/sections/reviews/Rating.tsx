import { StyleSheet, View } from "react-native";

import { DSText } from "@/design-system/text/DSText";
import { colors, radius } from "@/design-system/theme/tokens";
import { useIntl } from "@/i18n/intl";

interface RatingProps {
  rate: number;
  size?: "large" | "small";
}

/** "4.5/5" */
export function Rating({ rate, size = "small" }: RatingProps) {
  const isLarge = size === "large";
  return (
    <DSText typo={isLarge ? "title3" : "title7"} style={[styles.rating, isLarge && styles.large]}>
      {String(rate)}
      <DSText typo={isLarge ? "captionLarge" : "body4_neutral"} style={styles.outOf}>
        /5
      </DSText>
    </DSText>
  );
}

export interface RatingRangeItem {
  /** Ends the message id "hotel.reviews.…". */
  label: "checkin" | "roomCleanliness" | "staff" | "hotelFacilities";
  value: number;
}

/** The guests' answer to one question, as a bar. */
export function RatingRange({ item, isLast = false }: { item: RatingRangeItem; isLast?: boolean }) {
  const { formatMessage } = useIntl();
  return (
    <View style={[styles.range, isLast && styles.lastRange]}>
      <View style={styles.line}>
        <DSText typo="body3_neutral">{formatMessage({ id: `hotel.reviews.${item.label}` })}</DSText>
        <Rating rate={item.value} />
      </View>
      <View style={styles.track}>
        <View style={[styles.fill, { width: `${Math.min(item.value / 5, 1) * 100}%` }]} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  rating: { marginLeft: 8, flexShrink: 0 },
  large: { fontWeight: "500" },
  outOf: { fontWeight: "400" },
  range: { marginBottom: 14 },
  lastRange: { marginBottom: 32 },
  line: { flexDirection: "row", justifyContent: "space-between", alignItems: "center", marginBottom: 6 },
  track: { height: 10, borderRadius: radius.full, overflow: "hidden", backgroundColor: colors.shadowBlack10 },
  fill: { height: "100%", borderRadius: radius.full, backgroundColor: colors.blueSky },
});
