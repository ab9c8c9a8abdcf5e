import type { ReactNode } from "react";
import { StyleSheet } from "react-native";

import { Touchable } from "@/design-system/buttons/Touchable";
import { DSText } from "@/design-system/text/DSText";
import { colors, radius } from "@/design-system/theme/tokens";

interface SearchTopFilterPillProps {
  label: string;
  onPress: () => void;
  /** The filter is set. */
  isActive?: boolean;
  trailingIcon?: ReactNode;
  testID?: string;
}

export function SearchTopFilterPill({
  label,
  onPress,
  isActive = false,
  trailingIcon,
  testID,
}: SearchTopFilterPillProps) {
  return (
    <Touchable
      testID={testID}
      hitSlop={{ top: 6, bottom: 6 }}
      onPress={onPress}
      style={[styles.pill, isActive && styles.active]}
    >
      <DSText typo="button" color={isActive ? "purpleDawn" : "shadowBlack"} numberOfLines={1}>
        {label}
      </DSText>
      {trailingIcon}
    </Touchable>
  );
}

const styles = StyleSheet.create({
  pill: {
    flexDirection: "row",
    alignItems: "center",
    gap: 6,
    height: 34,
    paddingHorizontal: 14,
    borderWidth: 1,
    borderRadius: radius.full,
    borderColor: colors.shadowBlack20,
    backgroundColor: colors.pureCloud,
  },
  active: { borderColor: colors.purpleDawn, backgroundColor: colors.purpleWhite },
});
