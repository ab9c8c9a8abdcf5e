import { StyleSheet, View } from "react-native";

import { DSButton } from "@/design-system/buttons/DSButton";
import { Touchable } from "@/design-system/buttons/Touchable";
import { DSIcon } from "@/design-system/icons/DSIcon";
import { DSText } from "@/design-system/text/DSText";
import { colors, radius } from "@/design-system/theme/tokens";
import { useIntl } from "@/i18n/intl";

interface OptionProps {
  /** Chosen, and not yet saved. */
  value: string;
  /** Opens the picker. */
  onPress: () => void;
  onValidate: () => void;
}

export function Option({ value, onPress, onValidate }: OptionProps) {
  const { formatMessage } = useIntl();
  return (
    <View style={styles.form}>
      <Touchable onPress={onPress} style={styles.choice}>
        <DSText typo="body3_focus" style={styles.value}>
          {value}
        </DSText>
        <DSIcon name="chevron-down" size={18} />
      </Touchable>
      <DSButton label={formatMessage({ id: "common.save" })} onPress={onValidate} />
    </View>
  );
}

const styles = StyleSheet.create({
  form: { gap: 16 },
  choice: {
    flexDirection: "row",
    alignItems: "center",
    gap: 8,
    minHeight: 48,
    paddingVertical: 8,
    paddingHorizontal: 20,
    borderWidth: 1,
    borderColor: colors.shadowBlack40,
    borderRadius: radius.full,
  },
  value: { flex: 1 },
});
