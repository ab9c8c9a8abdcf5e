import { StyleSheet, View } from "react-native";

import { Touchable } from "@/design-system/buttons/Touchable";
import { DSIcon } from "@/design-system/icons/DSIcon";
import { useSpokenChange } from "@/design-system/speech/useSpokenChange";
import { DSText } from "@/design-system/text/DSText";
import { colors } from "@/design-system/theme/tokens";

interface QuantityStepperProps {
  value: number;
  min: number;
  max: number;
  onChange: (value: number) => void;
  isDisabled?: boolean;
  /** What is counted, for screen readers. */
  label?: string;
  testID?: string;
}

/** A number between two buttons that lower and raise it by one. It keeps nothing itself. */
export function QuantityStepper({
  value,
  min,
  max,
  onChange,
  isDisabled = false,
  label = "",
  testID,
}: QuantityStepperProps) {
  const spoken = useSpokenChange(`${label} ${value}`.trim());

  const step = (change: 1 | -1, isPossible: boolean) => {
    const isBlocked = isDisabled || !isPossible;
    const next = isPossible ? value + change : value;
    return (
      <Touchable
        testID={testID && `${testID}_${change > 0 ? "INCREMENT" : "DECREMENT"}`}
        // Says what the press leads to, in every language.
        aria-label={`${label} ${next}`.trim()}
        disabled={isBlocked}
        hitSlop={8}
        onPress={() => onChange(next)}
        style={[styles.button, isBlocked && styles.blocked]}
      >
        <DSIcon
          name={change > 0 ? "more" : "less"}
          size={18}
          color={isBlocked ? "shadowBlack20" : "shadowBlack"}
        />
      </Touchable>
    );
  };

  return (
    <View testID={testID} style={styles.row}>
      {step(-1, value > min)}
      <DSText testID={testID && `${testID}_VALUE`} typo="title6" {...spoken} style={styles.value}>
        {value}
      </DSText>
      {step(1, value < max)}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: "row", alignItems: "center", gap: 12 },
  button: {
    width: 38,
    height: 38,
    alignItems: "center",
    justifyContent: "center",
    borderWidth: 1,
    borderColor: colors.shadowBlack40,
    borderRadius: 19,
  },
  blocked: { borderColor: colors.shadowBlack10 },
  value: { minWidth: 20, textAlign: "center" },
});
