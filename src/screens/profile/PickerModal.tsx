import type { ReactNode } from "react";
import { FlatList, StyleSheet } from "react-native";

import { Touchable } from "@/design-system/buttons/Touchable";
import { DSIcon } from "@/design-system/icons/DSIcon";
import { DSModalCustom } from "@/design-system/modals/DSModalCustom";
import { DSText } from "@/design-system/text/DSText";
import { colors } from "@/design-system/theme/tokens";

export interface PickerOption<Value extends string> {
  value: Value;
  label: string;
  picture?: ReactNode;
}

interface PickerModalProps<Value extends string> {
  isVisible: boolean;
  /** What is picked. */
  label: string;
  options: readonly PickerOption<Value>[];
  /** The value in use, which is ticked. */
  current: Value;
  onSelect: (value: Value) => void;
  onClose: () => void;
}

/** A list over the whole window, of which a tap takes one and closes it. */
export function PickerModal<Value extends string>({
  isVisible,
  label,
  options,
  current,
  onSelect,
  onClose,
}: PickerModalProps<Value>) {
  return (
    <DSModalCustom label={label} mode="full" isVisible={isVisible} onClose={onClose}>
      <FlatList
        data={options}
        keyExtractor={({ value }) => value}
        initialNumToRender={25}
        renderItem={({ item: { value, label: text, picture } }) => {
          const isCurrent = value === current;
          return (
            <Touchable
              aria-selected={isCurrent}
              onPress={() => {
                onSelect(value);
                onClose();
              }}
              style={styles.row}
            >
              {picture}
              <DSText typo={isCurrent ? "body2_bold" : "body3_neutral"} style={styles.label}>
                {text}
              </DSText>
              {isCurrent && <DSIcon name="check" size={20} color="purpleDawn" />}
            </Touchable>
          );
        }}
      />
    </DSModalCustom>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: "row",
    alignItems: "center",
    gap: 12,
    minHeight: 52,
    paddingVertical: 8,
    marginHorizontal: 20,
    borderBottomWidth: 1,
    borderBottomColor: colors.shadowBlack10,
  },
  label: { flex: 1 },
});
