import { StyleSheet, View, type ViewProps } from "react-native";

import type { TaxesAndFeesInformationDTO } from "@/api/schemas/taxes";
import { DSText } from "@/design-system/text/DSText";
import type { Formatter } from "@/i18n/formatter";
import { useIntl } from "@/i18n/intl";
import { getPrice } from "@/i18n/money";
import { formatServerText } from "@/i18n/serverTexts";

type TaxLine = TaxesAndFeesInformationDTO;

interface TaxesAndFeesProps extends Omit<ViewProps, "children"> {
  exclusiveTaxes: readonly TaxLine[];
  inclusiveTaxes: readonly TaxLine[];
  /** The prices shown hold all taxes, and are said to. */
  isPricesIncludeAllTaxesUs?: boolean;
  /** Leaves out of such prices' taxes what the hotel itself collects, which is told elsewhere. */
  hidesHotelFees?: boolean;
}

/** What comes on top of the prices; where nothing does, what is in them. */
export function TaxesAndFees({
  exclusiveTaxes,
  inclusiveTaxes,
  isPricesIncludeAllTaxesUs = false,
  hidesHotelFees = true,
  style,
  ...viewProps
}: TaxesAndFeesProps) {
  const intl = useIntl();
  const { lines, areIncluded } = getTaxLines({
    exclusiveTaxes,
    inclusiveTaxes,
    isPricesIncludeAllTaxesUs,
    hidesHotelFees,
  });
  const heading = areIncluded ? "common.taxesIncluded" : "hotel.zelmor.taxesAndFees.subtitle";
  return (
    <View {...viewProps} style={[styles.list, style]}>
      <DSText typo="body3_focus">{intl.formatMessage({ id: heading })}</DSText>
      {lines.map((line, index) => (
        <View key={index} style={styles.line}>
          <DSText typo="body3_neutral" color="shadowBlack80" style={styles.name}>
            {formatServerText(
              intl,
              line.name,
              intl.formatMessage({ id: "hotel.taxesAndFees.additional_tax_or_fee" }),
            )}
          </DSText>
          <DSText typo="body3_neutral" color="shadowBlack80" style={styles.amount}>
            {getTaxAmount(line, intl)}
          </DSText>
        </View>
      ))}
    </View>
  );
}

/** Never both lists: guests would add up what is in the price already. */
export function getTaxLines({
  exclusiveTaxes,
  inclusiveTaxes,
  isPricesIncludeAllTaxesUs,
  hidesHotelFees,
}: Pick<
  TaxesAndFeesProps,
  "exclusiveTaxes" | "inclusiveTaxes" | "isPricesIncludeAllTaxesUs" | "hidesHotelFees"
>): {
  lines: readonly TaxLine[];
  areIncluded: boolean;
} {
  const shown = (lines: readonly TaxLine[]) =>
    isPricesIncludeAllTaxesUs && hidesHotelFees ? lines.filter(({ hotelFees }) => !hotelFees) : lines;
  const exclusive = shown(exclusiveTaxes);
  const inclusive = shown(inclusiveTaxes);
  const isNothingOnTop = exclusive.length === 0 && inclusive.length > 0;
  return {
    lines: isNothingOnTop ? inclusive : exclusive,
    areIncluded: isPricesIncludeAllTaxesUs || isNothingOnTop,
  };
}

export function getTaxAmount({ percentage, price, unit }: TaxLine, intl: Formatter): string {
  const share = percentage && `${intl.formatNumber(percentage, { maximumFractionDigits: 2 })}%`;
  const perPerson = unit && intl.formatMessage({ id: "common.per_person" });
  return [share, getPrice(price), perPerson].filter(Boolean).join(" ");
}

const styles = StyleSheet.create({
  list: { gap: 8 },
  line: { flexDirection: "row", justifyContent: "space-between", gap: 16 },
  name: { flex: 1 },
  amount: { maxWidth: "50%", textAlign: "right" },
});
