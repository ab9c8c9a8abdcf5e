import { useState, type ComponentType } from "react";
import { StyleSheet } from "react-native";

import { Touchable } from "@/design-system/buttons/Touchable";

import { getChoiceLabel, labelOfSelected, type PickerProps } from "./choices";
import { ChoiceSheet } from "./ChoiceSheet";
import { DropdownDefaultTrigger, type TriggerProps } from "./triggers";

interface BottomSliderDropdownProps<Value> extends PickerProps<Value> {
  trigger?: ComponentType<TriggerProps>;
  /** What is picked, for screen readers: the trigger itself doesn't say so. */
  caption: string;
}

/** A picker whose list slides up from the bottom. */
export function BottomSliderDropdown<Value>({
  trigger: Trigger = DropdownDefaultTrigger,
  getTriggerLabel = getChoiceLabel,
  caption,
  ...picker
}: BottomSliderDropdownProps<Value>) {
  const [isSheetOpen, setSheetOpen] = useState(false);
  const label = labelOfSelected(picker.choices, picker.selected, getTriggerLabel);

  return (
    <>
      <Touchable
        aria-expanded={isSheetOpen}
        aria-label={`${caption}, ${label}`}
        onPress={() => setSheetOpen(true)}
        pressedStyle={styles.pressed}
      >
        <Trigger label={label} />
      </Touchable>
      <ChoiceSheet {...picker} label={caption} isVisible={isSheetOpen} onClose={() => setSheetOpen(false)} />
    </>
  );
}

const styles = StyleSheet.create({ pressed: { opacity: 0.9 } });
