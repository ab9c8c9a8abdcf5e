import { StyleSheet, View } from "react-native";

import { DSIcon } from "@/design-system/icons/DSIcon";
import { DSText } from "@/design-system/text/DSText";
import { colors, radius } from "@/design-system/theme/tokens";
import { useIntl } from "@/i18n/intl";

/** What a picker gives to the component that it draws as its trigger. */
export interface TriggerProps {
  label: string;
}

export function DropdownDefaultTrigger({ label }: TriggerProps) {
  return (
    <View style={[styles.pill, styles.small]}>
      <DSText typo="button">{label}</DSText>
      <DSIcon name="chevron-down" size={16} />
    </View>
  );
}

interface FormTriggerProps extends TriggerProps {
  isMandatory?: boolean;
  hasError?: boolean;
}

interface LargeTriggerProps extends FormTriggerProps {
  /** Caption above the pill. */
  triggerLabel?: string;
}

export function LargeDropdownTrigger({
  label,
  triggerLabel,
  isMandatory = false,
  hasError = false,
}: LargeTriggerProps) {
  return (
    <View style={styles.captioned}>
      {!!triggerLabel && (
        <DSText typo="captionLarge" color="shadowBlack80">
          {triggerLabel}
          {isMandatory && "*"}
        </DSText>
      )}
      <View style={[styles.pill, styles.large, hasError && styles.error]}>
        <DSText typo="buttonLarge">{label}</DSText>
        <DSIcon name="chevron-down" size={20} />
      </View>
    </View>
  );
}

export function ArrivalTimeTrigger({ label, ...formProps }: FormTriggerProps) {
  const { formatMessage } = useIntl();
  return (
    <LargeDropdownTrigger
      {...formProps}
      label={label || formatMessage({ id: "common.form.option.arrival.time.unknown" })}
      triggerLabel={formatMessage({ id: "account.booking.details.arrival.time" })}
    />
  );
}

const styles = StyleSheet.create({
  pill: {
    flexDirection: "row",
    alignItems: "center",
    justifyContent: "space-between",
    gap: 8,
    borderWidth: 1,
    borderColor: colors.shadowBlack20,
    borderRadius: radius.full,
    backgroundColor: colors.pureCloud,
  },
  small: { minHeight: 38, paddingHorizontal: 16, paddingVertical: 8 },
  large: { minHeight: 52, paddingHorizontal: 20, paddingVertical: 12 },
  error: { borderColor: colors.hotTangerine },
  captioned: { gap: 8 },
});
