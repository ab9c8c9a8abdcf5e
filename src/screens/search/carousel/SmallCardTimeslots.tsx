import { ScrollView, StyleSheet } from "react-native";

import type { SlotDTO } from "@/api/schemas/hotelCard";
import { SlotGround } from "@/components/hotel-card/SlotGround";
import { formatSlot } from "@/components/hotel-card/slotTimes";
import { Touchable } from "@/design-system/buttons/Touchable";
import { DSText } from "@/design-system/text/DSText";
import { useScrollableContent } from "@/hooks";

interface SmallCardTimeslotsProps {
  timeslots: readonly SlotDTO[];
  onPress: (slot: SlotDTO) => void;
  /** Beside the hours, on the photo. */
  onGroundPress: () => void;
}

/** As many of a hotel's hours as fit on its photo: "10:00 am - 4:00 pm" takes more room than "10:00 - 16:00". */
export function SmallCardTimeslots({ timeslots, onPress, onGroundPress }: SmallCardTimeslotsProps) {
  const shownCount = timeslots[0] && /am|pm/i.test(formatSlot(timeslots[0])) ? 2 : 3;
  const othersCount = timeslots.length - shownCount;
  const { isScrollable, ...sizes } = useScrollableContent({ isHorizontal: true });
  return (
    <ScrollView
      // Other hours begin with the first one.
      key={timeslots.map(formatSlot).join()}
      horizontal
      // Or Android's carousel takes every swipe. Where nothing is left to scroll, the swipe turns the cards.
      nestedScrollEnabled={isScrollable}
      alwaysBounceHorizontal={false}
      onLayout={sizes.onScrollViewLayout}
      onContentSizeChange={sizes.onScrollViewContentSizeChange}
      showsHorizontalScrollIndicator={false}
      contentContainerStyle={styles.content}
    >
      <SlotGround onPress={onGroundPress} style={styles.row}>
        {timeslots.slice(0, shownCount).map((slot, index) => (
          <Chip key={index} label={formatSlot(slot)} onPress={() => onPress(slot)} />
        ))}
        {othersCount > 0 && <Chip label={`+${othersCount}`} onPress={() => onPress(timeslots[0]!)} />}
      </SlotGround>
    </ScrollView>
  );
}

function Chip({ label, onPress }: { label: string; onPress: () => void }) {
  return (
    <Touchable role="link" hitSlop={{ top: 8, bottom: 8 }} onPress={onPress} style={styles.chip}>
      <DSText typo="body4_neutral" color="pureCloud" numberOfLines={1}>
        {label}
      </DSText>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  content: { flexGrow: 1 },
  row: { gap: 8, paddingVertical: 4, paddingHorizontal: 12 },
  chip: {
    paddingVertical: 4,
    paddingHorizontal: 10,
    borderRadius: 20,
    // shadowBlack, through which the photo shows.
    backgroundColor: "rgba(41, 41, 53, 0.7)",
  },
});
