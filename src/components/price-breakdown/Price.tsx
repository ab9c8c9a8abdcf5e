import { StyleSheet, View } from "react-native";

import type { BreakdownPriceDTO } from "@/api/schemas/booking";
import { DSText } from "@/design-system/text/DSText";
import type { ColorToken, TypoVariant } from "@/design-system/theme/tokens";
import { getPrice } from "@/i18n/money";

interface PriceProps {
  amount: BreakdownPriceDTO | undefined;
  /** Below it, the amount in the hotel's currency, where that is another. */
  hasHotelCurrency?: boolean;
  typo?: TypoVariant;
  color?: ColorToken;
}

/** The right end of a line of the breakdown. */
export function Price({
  amount,
  hasHotelCurrency = false,
  typo = "body3_neutral",
  color = "shadowBlack",
}: PriceProps) {
  const inHotelCurrency = hasHotelCurrency && getPrice(amount?.hotelPrice);
  return (
    <View style={styles.price}>
      <DSText typo={typo} color={color}>
        {getPrice(amount?.customerPrice)}
      </DSText>
      {!!inHotelCurrency && (
        <DSText typo="body4_neutral" color="shadowBlack80">
          {inHotelCurrency}
        </DSText>
      )}
    </View>
  );
}

const styles = StyleSheet.create({ price: { alignItems: "flex-end" } });
