import { memo } from "react";
import { StyleSheet, View } from "react-native";
import Animated from "react-native-reanimated";

import { Touchable } from "@/design-system/buttons/Touchable";
import { DSText } from "@/design-system/text/DSText";
import { colors } from "@/design-system/theme/tokens";

import { usePressFeedback } from "./usePressFeedback";

interface DSRadioProps {
  value?: boolean;
  onClick: () => void;
  size?: "large" | "small";
  /** All texts are finished ones. */
  label?: string;
  numberOfLines?: number;
  /** The label keeps its own width instead of taking the row's. */
  isStick?: boolean;
  labelCaptionLarge?: boolean;
  price?: string;
  /** A higher price, struck through before `price`. */
  basePrice?: string;
}

const SIZES = {
  large: { marker: 20, border: 2, dot: 13, font: 16 },
  small: { marker: 16, border: 1, dot: 11, font: 12 },
};

export const DSRadio = memo(function DSRadio({
  value = false,
  onClick,
  size = "large",
  label,
  numberOfLines = 1,
  isStick = false,
  labelCaptionLarge = false,
  price,
  basePrice,
}: DSRadioProps) {
  const { halo, pressHandlers } = usePressFeedback(0.4);
  const { marker, border, dot, font } = SIZES[size];
  const isReduced = !!basePrice && basePrice !== "0" && basePrice !== price;

  return (
    <Touchable
      role="radio"
      aria-checked={value}
      onPress={onClick}
      {...pressHandlers}
      style={styles.row}
      pressedStyle={styles.pressed}
    >
      <View style={[styles.choice, !isStick && styles.fill]}>
        <View style={{ width: marker, height: marker }}>
          <Animated.View style={[styles.halo, halo]} />
          <View
            style={[
              styles.marker,
              { borderWidth: border, borderColor: value ? colors.purpleDawn : colors.shadowBlack20 },
            ]}
          >
            {value && <View style={[styles.dot, { width: dot, height: dot }]} />}
          </View>
        </View>
        {!!label && (
          <DSText
            typo={labelCaptionLarge ? "captionLarge" : "formLarge"}
            color="shadowBlack"
            numberOfLines={numberOfLines}
            style={[!isStick && styles.fill, !labelCaptionLarge && { fontSize: font }]}
          >
            {label}
          </DSText>
        )}
      </View>
      {isReduced && (
        <View style={styles.basePrice}>
          <DSText typo="captionMedium" color="shadowBlack60">
            {basePrice}
          </DSText>
          <View style={styles.strike} />
        </View>
      )}
      {!!price && <DSText typo="captionLarge_focus">{price}</DSText>}
    </Touchable>
  );
});

const styles = StyleSheet.create({
  // High enough for a finger, with no gap to the next.
  row: { flexDirection: "row", alignItems: "center", justifyContent: "space-between", minHeight: 44 },
  pressed: { opacity: 0.9 },
  choice: { flexDirection: "row", alignItems: "center", gap: 12, flexShrink: 1 },
  fill: { flex: 1 },
  halo: { ...StyleSheet.absoluteFill, borderRadius: 10, backgroundColor: colors.purpleDawn },
  marker: { flex: 1, alignItems: "center", justifyContent: "center", borderRadius: 10 },
  dot: { borderRadius: 7, backgroundColor: colors.purpleDawn },
  basePrice: { marginLeft: 8, marginRight: 8, top: -2, justifyContent: "center" },
  strike: { position: "absolute", left: 0, right: 0, height: 1, backgroundColor: colors.shadowBlack60 },
});
