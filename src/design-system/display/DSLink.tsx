import { StyleSheet, type PressableProps, type StyleProp, type ViewStyle } from "react-native";

import { Touchable } from "@/design-system/buttons/Touchable";
import { DSIcon } from "@/design-system/icons/DSIcon";
import type { IconName } from "@/design-system/icons/registry";
import { DSText } from "@/design-system/text/DSText";
import type { ColorToken } from "@/design-system/theme/tokens";
import { useIntl } from "@/i18n/intl";

type Direction = "left" | "right" | "top" | "bottom";

export interface DSLinkProps extends Omit<PressableProps, "onPress" | "disabled" | "style" | "children"> {
  /** A message id or a finished text. */
  label: string;
  onPress: () => void;
  size?: "small" | "large";
  icon?: IconName;
  isUnderlined?: boolean;
  /** Whether what the link opens is open; a chevron tells it. */
  isOpen?: boolean;
  hasChevronRight?: boolean;
  color?: ColorToken;
  disabled?: boolean;
  openedDirection?: Direction;
  closedDirection?: Direction;
  style?: StyleProp<ViewStyle>;
}

const CHEVRONS: Record<Direction, IconName> = {
  left: "chevron-left",
  right: "chevron-right",
  top: "chevron-up",
  bottom: "chevron-down",
};

const SIZES = {
  small: { icon: 16, typo: "body4_focus", chevron: 12, gap: 6 },
  large: { icon: 18, typo: "title6", chevron: 16, gap: 8 },
} as const;

export function DSLink({
  label,
  onPress,
  size = "small",
  icon,
  isUnderlined = false,
  isOpen,
  hasChevronRight = false,
  color = "purpleDawn",
  disabled = false,
  openedDirection = "bottom",
  closedDirection = "right",
  style,
  ...touchableProps
}: DSLinkProps) {
  const intl = useIntl();
  const sizes = SIZES[size];
  const isOpener = isOpen !== undefined;
  const chevron = hasChevronRight
    ? "chevron-right"
    : isOpener && CHEVRONS[isOpen ? openedDirection : closedDirection];

  return (
    <Touchable
      role={isOpener ? "button" : "link"}
      aria-expanded={isOpen}
      hitSlop={15}
      {...touchableProps}
      disabled={disabled}
      onPress={onPress}
      style={[styles.row, style]}
    >
      {icon && <DSIcon name={icon} size={sizes.icon} color={color} />}
      <DSText
        typo={sizes.typo}
        color={disabled ? "shadowBlack20" : color}
        style={[styles.label, icon && { marginLeft: sizes.gap }, isUnderlined && styles.underlined]}
      >
        {intl.formatMessage({ id: label })}
      </DSText>
      {chevron && <DSIcon name={chevron} size={sizes.chevron} color={color} />}
    </Touchable>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: "row", alignItems: "center" },
  label: { marginRight: 4 },
  underlined: { textDecorationLine: "underline" },
});
