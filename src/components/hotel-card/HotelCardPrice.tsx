import { StyleSheet, View } from "react-native";

import { DSPrice } from "@/design-system/display/DSPrice";
import { DSIcon } from "@/design-system/icons/DSIcon";
import { DSText } from "@/design-system/text/DSText";
import { useIntl } from "@/i18n/intl";
import { getShownPrice } from "@/services/search/shownPrice";

interface HotelCardPriceProps {
  /** A hotel's card or its record among the favourites. */
  hotel: Parameters<typeof getShownPrice>[0];
  isPricesIncludeAllTaxesUs: boolean;
}

/** A hotel's lowest price, and what a night costs where the difference is worth telling. */
export function HotelCardPrice({ hotel, isPricesIncludeAllTaxesUs }: HotelCardPriceProps) {
  const intl = useIntl();
  const shown = getShownPrice(hotel, isPricesIncludeAllTaxesUs);
  if (!shown) return null;
  return (
    <View>
      <DSPrice
        price={shown.price}
        subprice={shown.comparativePrice}
        discountPercentage={shown.discountPercentage?.toString()}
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
