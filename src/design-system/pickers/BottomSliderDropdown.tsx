import { useState, type ComponentType } from "react";
import { ScrollView, StyleSheet } from "react-native";

import { Touchable } from "@/design-system/buttons/Touchable";
import { DSModalCustom } from "@/design-system/modals/DSModalCustom";
import { DSText } from "@/design-system/text/DSText";

import { getChoiceKey, getChoiceLabel, labelOfSelected, type PickerProps } from "./choices";
import { DropdownDefaultTrigger, type TriggerProps } from "./triggers";

interface BottomSliderDropdownProps<Value> extends PickerProps<Value> {
  trigger?: ComponentType<TriggerProps>;
  /** What is picked, for screen readers, where the trigger itself doesn't say so. */
  caption?: string;
}

/** A picker whose list slides up from the bottom. */
export function BottomSliderDropdown<Value>({
  selected,
  choices,
  onSelect,
  trigger: Trigger = DropdownDefaultTrigger,
  getLabel = getChoiceLabel,
  getTriggerLabel = getChoiceLabel,
  caption,
}: BottomSliderDropdownProps<Value>) {
  const [isSheetOpen, setSheetOpen] = useState(false);
  const openSheet = () => setSheetOpen(true);
  const closeSheet = () => setSheetOpen(false);
  const label = labelOfSelected(choices, selected, getTriggerLabel);

  return (
    <>
      <Touchable
        aria-expanded={isSheetOpen}
        aria-label={caption && `${caption}, ${label}`}
        onPress={openSheet}
        pressedStyle={styles.pressed}
      >
        <Trigger label={label} />
      </Touchable>
      <DSModalCustom isVisible={isSheetOpen} onClose={closeSheet}>
        <ScrollView contentContainerStyle={styles.column}>
          {choices.map((choice) => (
            <Touchable
              key={getChoiceKey(choice)}
              aria-selected={choice.value === selected}
              onPress={() => {
                onSelect(choice.value);
                closeSheet();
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
    </>
  );
}

const styles = StyleSheet.create({
  pressed: { opacity: 0.9 },
  column: { alignItems: "center", paddingHorizontal: 20, paddingBottom: 12 },
  row: { alignSelf: "stretch", minHeight: 35, alignItems: "center", justifyContent: "center" },
  pressedRow: { opacity: 0.2 },
  text: { textAlign: "center" },
});
