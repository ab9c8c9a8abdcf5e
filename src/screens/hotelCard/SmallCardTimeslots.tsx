import { Pressable, ScrollView, StyleSheet } from "react-native";

import type { Timeslots } from "@/api/schemas/hotelCard";
import { DSText } from "@/design-system/text/DSText";
import { colors } from "@/design-system/theme/tokens";
import { getSlots } from "@/services/search/stayDurations";

import { formatSlot, isTwelveHourClock } from "./slotTimes";

interface SmallCardTimeslotsProps {
  timeslots?: Timeslots;
  onPress: (timeslotIndex: number) => void;
}

/** A hotel's first time slots over its photo, and how many more there are. */
export function SmallCardTimeslots({ timeslots, onPress }: SmallCardTimeslotsProps) {
  const slots = getSlots(timeslots);
  if (slots.length === 0) return null;
  const shown = slots.slice(0, isTwelveHourClock(slots[0]!.startHour) ? 2 : 3);
  const others = slots.length - shown.length;
  return (
    <ScrollView
      horizontal
      showsHorizontalScrollIndicator={false}
      style={styles.place}
      contentContainerStyle={styles.row}
    >
      {shown.map((slot, index) => (
        <Chip key={index} label={formatSlot(slot)} onPress={() => onPress(index)} />
      ))}
      {others > 0 && <Chip label={`+${others}`} onPress={() => onPress(0)} />}
    </ScrollView>
  );
}

function Chip({ label, onPress }: { label: string; onPress: () => void }) {
  return (
    <Pressable role="link" hitSlop={{ top: 8, bottom: 8 }} onPress={onPress} style={styles.chip}>
      <DSText typo="body4_neutral" color="pureCloud">
        {label}
      </DSText>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  place: { position: "absolute", left: 0, right: 0, bottom: 0 },
  row: { gap: 8, paddingVertical: 4, paddingHorizontal: 12 },
  chip: {
    paddingVertical: 4,
    paddingHorizontal: 10,
    borderRadius: 20,
    // The theme's black at 70 %; the text stays opaque.
    backgroundColor: `${colors.shadowBlack}B3`,
  },
});
