import type { ReactNode } from "react";
import { StyleSheet, View, type StyleProp, type TextStyle, type ViewStyle } from "react-native";

import { DSIcon } from "@/design-system/icons/DSIcon";
import type { IconName } from "@/design-system/icons/registry";
import { DSText } from "@/design-system/text/DSText";
import { colors, type TypoVariant } from "@/design-system/theme/tokens";

interface SlidingOfferTagProps {
  icon: IconName;
  typo: TypoVariant;
  children: ReactNode;
  style?: StyleProp<ViewStyle>;
  labelStyle?: StyleProp<TextStyle>;
  testID?: string;
}

/** Marks stays of a fixed length whose arrival the guest chooses. */
export function SlidingOfferTag({ icon, typo, children, style, labelStyle, testID }: SlidingOfferTagProps) {
  return (
    <View testID={testID} style={[styles.pill, style]}>
      <DSIcon name={icon} size={16} color="purpleDawn" />
      <DSText typo={typo} color="purpleDawn" style={labelStyle}>
        {children}
      </DSText>
    </View>
  );
}

const styles = StyleSheet.create({
  pill: {
    flexDirection: "row",
    alignItems: "center",
    alignSelf: "flex-start",
    gap: 6,
    paddingVertical: 6,
    paddingHorizontal: 10,
    borderRadius: 100,
    backgroundColor: colors.purpleWhite,
  },
});
