import { StyleSheet } from "react-native";

import { Touchable } from "@/design-system/buttons/Touchable";
import { DSText } from "@/design-system/text/DSText";
import { colors } from "@/design-system/theme/tokens";

import { formatSlot } from "./slotTimes";

interface DSTimeslotProps {
  /** "HH:mm" */
  start: string;
  end: string;
  /** The room is free right now. */
  hasInstantCheckin: boolean;
  onPress: () => void;
}

export function DSTimeslot({ start, end, hasInstantCheckin, onPress }: DSTimeslotProps) {
  return (
    <Touchable
      role="link"
      hitSlop={{ top: 6, bottom: 6 }}
      onPress={onPress}
      style={[styles.chip, hasInstantCheckin && { borderColor: colors.orangeJuice }]}
    >
      <DSText typo="title7" numberOfLines={1}>
        {formatSlot({ startHour: start, endHour: end })}
      </DSText>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  chip: {
    paddingVertical: 6,
    paddingHorizontal: 12,
    borderWidth: 1,
    borderRadius: 100,
    borderColor: colors.shadowBlack20,
    backgroundColor: colors.pureCloud,
  },
});
