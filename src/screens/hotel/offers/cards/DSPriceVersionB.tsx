import { StyleSheet, View } from "react-native";

import type { PriceDTO } from "@/api/schemas/values";
import { DSText } from "@/design-system/text/DSText";
import { colors } from "@/design-system/theme/tokens";
import { useIntl } from "@/i18n/intl";
import { getPrice } from "@/i18n/money";

interface DSPriceVersionBProps {
  price: PriceDTO;
  /** The price of a night, struck through. */
  subprice?: PriceDTO;
  /** A number as text, with or without its minus sign. */
  discountPercentage?: string;
  displayAsterisk?: boolean;
}

/** A price on one line, with any discount. */
export function DSPriceVersionB({
  price,
  subprice,
  discountPercentage,
  displayAsterisk = false,
}: DSPriceVersionBProps) {
  const { formatMessage } = useIntl();
  return (
    <View style={styles.row}>
      <View style={styles.before}>
        {subprice && (
          <DSText typo="captionMedium" color="shadowBlack60" style={styles.struck}>
            {`${getPrice(subprice, true)} ${formatMessage({ id: "common.at.night" })}`}
          </DSText>
        )}
        {!!discountPercentage && (
          <View style={styles.badge}>
            <DSText typo="title7" color="pureCloud">
              {`-${discountPercentage.replace(/^-/, "")}%`}
            </DSText>
          </View>
        )}
      </View>
      <View style={styles.price}>
        <DSText style={styles.amount}>{getPrice(price, true)}</DSText>
        {displayAsterisk && <DSText color="shadowBlack40">*</DSText>}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: "row", alignItems: "center", justifyContent: "space-between", gap: 8 },
  before: { flexDirection: "row", alignItems: "center", flexShrink: 1, gap: 8 },
  struck: { textDecorationLine: "line-through" },
  badge: { paddingVertical: 2, paddingHorizontal: 8, borderRadius: 20, backgroundColor: colors.shadowBlack },
  price: { flexDirection: "row", alignItems: "center", justifyContent: "flex-end", gap: 2 },
  amount: { fontSize: 28, lineHeight: 34, fontWeight: "800", textAlign: "right" },
});
