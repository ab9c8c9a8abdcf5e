import { StyleSheet } from "react-native";

import { DSButton } from "@/design-system/buttons/DSButton";
import { useIntl } from "@/i18n/intl";

interface AddButtonProps {
  /** The name of the extra, for screen readers. */
  addon: string;
  isLocked: boolean;
  onPress: () => void;
}

/** For an extra that isn't on the booking yet. */
export function AddButton({ addon, isLocked, onPress }: AddButtonProps) {
  const { formatMessage } = useIntl();
  const label = formatMessage({ id: "tunnel.addon.button.add.label" });
  return (
    <DSButton
      size="small"
      label={label}
      aria-label={`${label} ${addon}`}
      isDisabled={isLocked}
      horizontalPadding={14}
      onPress={onPress}
      style={styles.button}
    />
  );
}

const styles = StyleSheet.create({ button: { width: "auto", minHeight: 28 } });
