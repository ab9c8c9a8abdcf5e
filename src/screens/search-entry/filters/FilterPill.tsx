import { Touchable } from "@/design-system/buttons/Touchable";
import { DSIcon } from "@/design-system/icons/DSIcon";
import type { IconName } from "@/design-system/icons/registry";
import { DSText } from "@/design-system/text/DSText";

import { getChoiceColors, pillStyles } from "./pillLook";

interface FilterPillProps {
  /** A finished text. */
  label: string;
  icon: IconName;
  isSelected: boolean;
  onPress: () => void;
}

export function FilterPill({ label, icon, isSelected, onPress }: FilterPillProps) {
  return (
    <Touchable
      aria-selected={isSelected}
      onPress={onPress}
      style={[pillStyles.pill, getChoiceColors(isSelected)]}
    >
      <DSIcon name={icon} size={18} />
      <DSText typo="body4_bold" numberOfLines={1}>
        {label}
      </DSText>
    </Touchable>
  );
}
