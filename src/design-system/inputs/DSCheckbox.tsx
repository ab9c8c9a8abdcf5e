import { memo } from "react";
import { StyleSheet, View, type StyleProp, type ViewStyle } from "react-native";
import Animated from "react-native-reanimated";

import { Touchable } from "@/design-system/buttons/Touchable";
import { DSIcon } from "@/design-system/icons/DSIcon";
import { DSText } from "@/design-system/text/DSText";
import { colors } from "@/design-system/theme/tokens";

import { usePressFeedback } from "./usePressFeedback";

interface DSCheckboxProps {
  value: boolean;
  /** Receives the value that the press asks for. */
  onClick: (value: boolean) => void;
  size?: "large" | "small";
  /** A finished text. */
  label?: string;
  /** For screen readers, where the text stands beside the checkbox. */
  "aria-label"?: string;
  style?: StyleProp<ViewStyle>;
  testID?: string;
}

const SIZES = {
  large: { box: 20, border: 2, check: 16, typo: "formLarge" },
  small: { box: 16, border: 1, check: 12, typo: "formSmall" },
} as const;

export const DSCheckbox = memo(function DSCheckbox({
  value,
  onClick,
  size = "large",
  label,
  "aria-label": name,
  style,
  testID,
}: DSCheckboxProps) {
  const { halo, pressHandlers } = usePressFeedback(0.1);
  const { box, border, check, typo } = SIZES[size];

  return (
    <Touchable
      role="checkbox"
      aria-checked={value}
      aria-label={name}
      testID={testID}
      hitSlop={{ left: 12, right: 12 }}
      onPress={() => onClick(!value)}
      {...pressHandlers}
      style={[styles.row, style]}
      pressedStyle={styles.pressed}
    >
      <View style={{ width: box, height: box }}>
        <Animated.View style={[styles.halo, halo]} />
        <View style={[styles.box, { borderWidth: border }, value && styles.checked]}>
          {value && <DSIcon name="check" size={check} color="pureCloud" />}
        </View>
      </View>
      {!!label && (
        <DSText typo={typo} color="shadowBlack">
          {label}
        </DSText>
      )}
    </Touchable>
  );
});

const styles = StyleSheet.create({
  row: { flexDirection: "row", alignItems: "center", gap: 12, minHeight: 44 },
  pressed: { opacity: 0.9 },
  halo: { ...StyleSheet.absoluteFill, borderRadius: 4, backgroundColor: colors.purpleDawn },
  box: {
    flex: 1,
    alignItems: "center",
    justifyContent: "center",
    borderRadius: 4,
    borderColor: colors.shadowBlack20,
  },
  checked: { backgroundColor: colors.purpleDawn, borderColor: colors.purpleDawn },
});
