import { StyleSheet, View } from "react-native";

import { DSPrice } from "@/design-system/display/DSPrice";
import { DSIcon } from "@/design-system/icons/DSIcon";
import { DSText } from "@/design-system/text/DSText";
import { useIntl } from "@/i18n/intl";
import type { ShownPrice } from "@/services/prices/shownPrice";

interface HotelCardPriceProps {
  /** As `getShownPrice` chose it. */
  shown?: ShownPrice;
  /** How many persons it is for. */
  capacity?: number;
}

/** A hotel's lowest price, and what a night costs where the difference is worth telling. */
export function HotelCardPrice({ shown, capacity }: HotelCardPriceProps) {
  const intl = useIntl();
  if (!shown) return null;
  return (
    <View>
      <DSPrice
        price={shown.price}
        subprice={shown.comparativePrice}
        discountPercentage={shown.discountPercentage?.toString()}
        capacity={capacity}
      />
      {shown.includesAllTaxes && (
        <View style={styles.taxes}>
          <DSIcon name="circle-check" size={10} color="shadowBlack40" />
          <DSText typo="includesFees">{intl.formatMessage({ id: "common.taxesIncluded" })}</DSText>
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  taxes: { flexDirection: "row", alignItems: "center", justifyContent: "flex-end", gap: 4 },
});
