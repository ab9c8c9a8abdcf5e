import { ScrollView, StyleSheet } from "react-native";

import { Touchable } from "@/design-system/buttons/Touchable";
import { DSModalCustom } from "@/design-system/modals/DSModalCustom";
import { DSText } from "@/design-system/text/DSText";

import { getChoiceKey, getChoiceLabel, type PickerProps } from "./choices";

interface ChoiceSheetProps<Value> extends Omit<PickerProps<Value>, "getTriggerLabel"> {
  isVisible: boolean;
  /** What is picked. */
  label: string;
  /** Where the screen beneath doesn't say it. */
  isLabelShown?: boolean;
  onClose: () => void;
  /** Runs once the sheet is gone. */
  onEventClose?: () => void;
}

/** A list that slides up from the bottom and goes with the choice. */
export function ChoiceSheet<Value>({
  isVisible,
  label,
  isLabelShown = false,
  selected,
  choices,
  onSelect,
  getLabel = getChoiceLabel,
  onClose,
  onEventClose,
}: ChoiceSheetProps<Value>) {
  return (
    <DSModalCustom label={label} isVisible={isVisible} onClose={onClose} onEventClose={onEventClose}>
      <ScrollView contentContainerStyle={styles.column}>
        {isLabelShown && (
          <DSText typo="title4" role="heading" style={styles.title}>
            {label}
          </DSText>
        )}
        {choices.map((choice) => (
          <Touchable
            key={getChoiceKey(choice)}
            aria-selected={choice.value === selected}
            onPress={() => {
              onSelect(choice.value);
              onClose();
            }}
            style={styles.row}
            pressedStyle={styles.pressedRow}
          >
            <DSText typo={choice.value === selected ? "body1_bold" : "body3_neutral"} style={styles.text}>
              {getLabel(choice)}
            </DSText>
          </Touchable>
        ))}
      </ScrollView>
    </DSModalCustom>
  );
}

const styles = StyleSheet.create({
  column: { alignItems: "center", paddingHorizontal: 20, paddingBottom: 12 },
  title: { textAlign: "center", paddingBottom: 12 },
  row: { alignSelf: "stretch", minHeight: 35, alignItems: "center", justifyContent: "center" },
  pressedRow: { opacity: 0.2 },
  text: { textAlign: "center" },
});
