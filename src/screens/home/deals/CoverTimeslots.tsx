import { StyleSheet, View } from "react-native";

import type { Timeslots } from "@/api/schemas/hotelCard";
import { formatSlot } from "@/components/hotel-card/slotTimes";
import { DSText } from "@/design-system/text/DSText";
import { radius } from "@/design-system/theme/tokens";
import { getSlots } from "@/services/search/stayDurations";

const SHOWN = 2;

/** The first hours at which a hotel can be booked, over its photo. */
export function CoverTimeslots({ timeslots }: { timeslots: Timeslots | undefined }) {
  const labels = (Array.isArray(timeslots) ? timeslots : []).flatMap((slot) =>
    typeof slot === "string" ? slot : getSlots([slot]).map(formatSlot),
  );
  const othersCount = labels.length - SHOWN;
  const shown = othersCount > 0 ? [...labels.slice(0, SHOWN), `+${othersCount}`] : labels;
  if (shown.length === 0) return null;
  return (
    <View style={styles.row}>
      {shown.map((label, index) => (
        <View key={index} style={styles.pill}>
          <DSText typo="body4_neutral" color="pureCloud" numberOfLines={1}>
            {label}
          </DSText>
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  // On small phones the last pills stand below the first.
  row: {
    position: "absolute",
    left: 12,
    right: 12,
    bottom: 12,
    flexDirection: "row",
    flexWrap: "wrap",
    gap: 6,
    pointerEvents: "none",
  },
  pill: {
    paddingVertical: 4,
    paddingHorizontal: 10,
    borderRadius: radius.full,
    // shadowBlack, through which the photo shows.
    backgroundColor: "rgba(41, 41, 53, 0.6)",
  },
});
