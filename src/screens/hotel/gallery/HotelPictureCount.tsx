import { StyleSheet, View, type StyleProp, type ViewStyle } from "react-native";

import { DSText } from "@/design-system/text/DSText";
import { colors, radius } from "@/design-system/theme/tokens";

interface HotelPictureCountProps {
  /** From 0. */
  index: number;
  numberOfPicture: number;
  style?: StyleProp<ViewStyle>;
}

export function HotelPictureCount({ index, numberOfPicture, style }: HotelPictureCountProps) {
  return (
    <View style={[styles.pill, style]}>
      <DSText typo="captionSmall_focus" color="pureCloud">
        {`${index + 1} / ${numberOfPicture}`}
      </DSText>
    </View>
  );
}

const styles = StyleSheet.create({
  pill: {
    paddingVertical: 4,
    paddingHorizontal: 10,
    borderRadius: radius.full,
    backgroundColor: colors.shadowBlack,
    pointerEvents: "none",
  },
});
