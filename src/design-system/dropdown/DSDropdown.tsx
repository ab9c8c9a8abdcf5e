import { useState } from "react";
import { StyleSheet, View } from "react-native";

import { DSButton } from "@/design-system/buttons/DSButton";
import { Touchable } from "@/design-system/buttons/Touchable";
import { DSIcon } from "@/design-system/icons/DSIcon";
import type { IconName } from "@/design-system/icons/registry";
import { DSText } from "@/design-system/text/DSText";
import { colors, radius, shadows, type ColorToken } from "@/design-system/theme/tokens";
import { useIntl } from "@/i18n/intl";

export interface DropdownOption {
  value: string;
  /** A message id. */
  label: string;
  iconName?: IconName;
  isDisabled?: boolean;
}

export interface DSDropdownProps {
  /** Caption above the field, and the field's text while nothing is chosen. */
  label?: string;
  options: DropdownOption[];
  value?: string;
  onChange: (value: string) => void;
  leftIcon?: IconName;
  size?: "default" | "small";
  isInactive?: boolean;
}

/**
 * A select field whose list hangs under it, over the elements beside the field. Where the list reaches further down
 * than the field's parent, the parent needs a `zIndex` as well.
 */
export function DSDropdown({
  label,
  options,
  value,
  onChange,
  leftIcon,
  size = "default",
  isInactive = false,
}: DSDropdownProps) {
  const [isOpen, setOpen] = useState(false);
  const { formatMessage } = useIntl();
  const chosen = value === undefined ? undefined : options.find((option) => option.value === value);
  const text = chosen ? formatMessage({ id: chosen.label }) : label;

  return (
    <View style={isOpen ? styles.open : styles.closed}>
      {!!label && (
        <DSText
          typo="captionLarge"
          color={isInactive ? "shadowBlack40" : "shadowBlack80"}
          style={styles.caption}
        >
          {label}
        </DSText>
      )}
      <DSButton
        variant="dropdown"
        label={text}
        aria-label={label && chosen ? `${label}, ${text}` : undefined}
        size={size}
        leftIcon={leftIcon}
        rightIcon={isOpen ? "chevron-up" : "chevron-down"}
        isActivated={isOpen}
        isInactive={isInactive}
        aria-expanded={isOpen}
        onPress={() => setOpen(!isOpen)}
      />
      {isOpen && (
        <View
          role="radiogroup"
          aria-label={label}
          style={[styles.list, size === "small" ? styles.smallList : styles.defaultList]}
        >
          {options.map((option) => (
            <OptionRow
              key={option.value}
              option={option}
              text={formatMessage({ id: option.label })}
              isChosen={option === chosen}
              isSmall={size === "small"}
              onPress={() => {
                onChange(option.value);
                setOpen(false);
              }}
            />
          ))}
        </View>
      )}
    </View>
  );
}

interface OptionRowProps {
  option: DropdownOption;
  text: string;
  isChosen: boolean;
  isSmall: boolean;
  onPress: () => void;
}

function OptionRow({ option, text, isChosen, isSmall, onPress }: OptionRowProps) {
  const { iconName, isDisabled = false } = option;
  const color: ColorToken = isDisabled ? "shadowBlack40" : isChosen ? "purpleDawn" : "shadowBlack80";
  return (
    <Touchable
      role="radio"
      aria-checked={isChosen}
      disabled={isDisabled}
      onPress={onPress}
      style={[styles.row, isSmall ? styles.smallRow : styles.defaultRow]}
      pressedStyle={styles.pressedRow}
    >
      {iconName && <DSIcon name={iconName} color={color} />}
      <DSText typo={isSmall ? "button" : "buttonLarge"} color={color} style={styles.rowText}>
        {text}
      </DSText>
      {isChosen && <DSIcon name="check" color={isDisabled ? "shadowBlack40" : "purpleDawn"} />}
    </Touchable>
  );
}

const styles = StyleSheet.create({
  closed: { width: "100%" },
  // Above the neighbours that come after it.
  open: { width: "100%", zIndex: 10 },
  caption: { marginBottom: 8 },
  list: {
    position: "absolute",
    left: 0,
    right: 0,
    zIndex: 10,
    padding: 12,
    borderRadius: radius.sm,
    backgroundColor: colors.pureCloud,
    ...shadows[200],
  },
  defaultList: { top: 88 },
  smallList: { top: 74, gap: 8 },
  row: {
    flexDirection: "row",
    alignItems: "center",
    gap: 12,
    borderRadius: radius.sm,
    backgroundColor: colors.pureCloud,
  },
  defaultRow: { padding: 16 },
  smallRow: { paddingVertical: 6, paddingHorizontal: 10 },
  pressedRow: { backgroundColor: "#6E69AC33", opacity: 0.9 },
  rowText: { flex: 1 },
});
