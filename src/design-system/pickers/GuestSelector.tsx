import { StyleSheet, View } from "react-native";

import { DSText } from "@/design-system/text/DSText";

import { BottomSliderDropdown } from "./BottomSliderDropdown";

const COUNTS = [0, 1, 2, 3, 4, 5].map((count) => ({ label: String(count), value: count }));

interface GuestSelectorProps {
  label: string;
  selectedValue: number;
  onSelect: (count: number) => void;
}

export function GuestSelector({ label, selectedValue, onSelect }: GuestSelectorProps) {
  return (
    <View style={styles.field}>
      <DSText typo="captionLarge">{label}</DSText>
      <BottomSliderDropdown caption={label} selected={selectedValue} choices={COUNTS} onSelect={onSelect} />
    </View>
  );
}

const styles = StyleSheet.create({ field: { gap: 8 } });
