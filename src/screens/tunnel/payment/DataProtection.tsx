import { StyleSheet, View } from "react-native";

import { FEATURE_KEYS } from "@/analytics/experiments/featureKeys";
import { DSIcon } from "@/design-system/icons/DSIcon";
import type { IconName } from "@/design-system/icons/registry";
import { DSText } from "@/design-system/text/DSText";
import { colors, radius } from "@/design-system/theme/tokens";
import { useKameleoonFeatureFlag } from "@/hooks";
import { useIntl } from "@/i18n/intl";

/** An experiment: half of the guests see it. */
export function DataProtection({ icon }: { icon: IconName }) {
  const { formatMessage } = useIntl();
  const { value } = useKameleoonFeatureFlag(FEATURE_KEYS.TUNNEL_REINSURANCE_PAYMENT_FORM);
  if (value !== "on") return null;
  return (
    <View style={styles.box}>
      <DSIcon name={icon} size={32} color="smartBlue" />
      <DSText typo="body3_neutral" style={styles.text}>
        {formatMessage({ id: "tunnel.payment.new-reinsurance.title" })}
      </DSText>
    </View>
  );
}

const styles = StyleSheet.create({
  box: {
    flexDirection: "row",
    alignItems: "center",
    gap: 12,
    padding: 16,
    borderRadius: radius.sm,
    backgroundColor: colors.aquaFriaLight,
  },
  text: { flex: 1 },
});
