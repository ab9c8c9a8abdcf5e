import { StyleSheet, View, type StyleProp, type ViewStyle } from "react-native";

import { DSIcon } from "@/design-system/icons/DSIcon";
import { DSText } from "@/design-system/text/DSText";
import { useIntl } from "@/i18n/intl";

import { getTermLines } from "./termLines";
import type { Offer } from "./useOffer";

interface PaymentTermsProps {
  offer: Pick<Offer, "reassurances" | "feeLines">;
  isLumivale?: boolean;
  style?: StyleProp<ViewStyle>;
}

/** How the chosen policy is paid and cancelled, line by line. */
export function PaymentTerms({ offer, isLumivale = false, style }: PaymentTermsProps) {
  const { formatMessage } = useIntl();
  const lines = getTermLines(offer, isLumivale, formatMessage);
  return (
    <View style={[styles.lines, style]}>
      {lines.map(({ icon, color, text }) => (
        <View key={text} style={styles.line}>
          <DSIcon name={icon} size={16} color={color} />
          <DSText typo="captionMedium" color={color} style={styles.text}>
            {text}
          </DSText>
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  lines: { gap: 8 },
  line: { flexDirection: "row", gap: 8 },
  text: { flex: 1 },
});
