import { StyleSheet, View, type ViewStyle } from "react-native";

import { DSText } from "@/design-system/text/DSText";
import { useTheme } from "@/design-system/theme/DSThemeProvider";
import { useIntl } from "@/i18n/intl";
import { getPrice } from "@/i18n/money";

import { readDiscount } from "./discount";

type Price = NonNullable<Parameters<typeof getPrice>[0]>;

export interface DSPriceProps {
  price: Price;
  /** The price before the discount. */
  subprice?: Price | null;
  /** A number as text, with or without its minus sign. */
  discountPercentage?: string;
  displayAsterisk?: boolean;
  /** How many persons the price is for. */
  capacity?: number;
  mainPriceAlign?: ViewStyle["justifyContent"];
}

export function DSPrice({
  price,
  subprice,
  discountPercentage,
  displayAsterisk = false,
  capacity,
  mainPriceAlign = "flex-end",
}: DSPriceProps) {
  const intl = useIntl();
  const theme = useTheme();
  const discount = readDiscount(discountPercentage);
  return (
    <View>
      <View style={[styles.row, styles.topRow, { justifyContent: mainPriceAlign }]}>
        <DSText style={styles.price}>{getPrice(price, true)}</DSText>
        {displayAsterisk && <DSText color="shadowBlack40">*</DSText>}
        {capacity ? (
          <DSText typo="body4_neutral">
            {intl.formatMessage({ id: "common.personPerOffer.count" }, { number: capacity })}
          </DSText>
        ) : null}
      </View>
      {discount && (
        <View style={[styles.row, styles.bottomRow]}>
          <View style={[styles.badge, { backgroundColor: theme.colors.shadowBlack }]}>
            <DSText color="pureCloud" style={styles.badgeText}>
              {`-${discount}%`}
            </DSText>
          </View>
          {subprice && (
            <DSText color="shadowBlack60" style={styles.struckPrice}>
              {`${getPrice(subprice, true)} ${intl.formatMessage({ id: "common.at.night" })}`}
            </DSText>
          )}
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: "row", gap: 8 },
  topRow: { alignItems: "center" },
  bottomRow: { alignItems: "center", justifyContent: "flex-end" },
  price: { fontSize: 30, fontWeight: "800", lineHeight: 35, textAlign: "right" },
  badge: { borderRadius: 20, paddingVertical: 4, paddingHorizontal: 8 },
  badgeText: { fontSize: 12, fontWeight: "700", lineHeight: 14 },
  struckPrice: { fontSize: 12, fontWeight: "400", lineHeight: 14, textDecorationLine: "line-through" },
});
