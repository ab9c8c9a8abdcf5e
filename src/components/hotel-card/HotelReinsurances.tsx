import { StyleSheet, View } from "react-native";

import { DSIcon } from "@/design-system/icons/DSIcon";
import { DSText } from "@/design-system/text/DSText";
import { useIntl } from "@/i18n/intl";
import { getPrice } from "@/i18n/money";

import { getReinsurances, type ReassuringHotel } from "./reinsurances";

interface HotelReinsurancesProps {
  hotel: ReassuringHotel;
  hideIcons?: boolean;
}

export function HotelReinsurances({ hotel, hideIcons = false }: HotelReinsurancesProps) {
  const intl = useIntl();
  const price = getPrice(hotel.pricingInformation?.maximumBookingFees, true);
  return (
    <View style={styles.lines}>
      {getReinsurances(hotel).map(({ icon, color, id, hasPrice }) => (
        <View key={id} style={styles.line}>
          {!hideIcons && <DSIcon name={icon} size={16} color={color} />}
          <DSText typo="captionSmall" color={color} numberOfLines={3} style={styles.text}>
            {intl.formatMessage({ id }, hasPrice ? { price, formattedPrice: price } : undefined)}
          </DSText>
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  lines: { gap: 6 },
  line: { flexDirection: "row", gap: 6 },
  text: { flex: 1 },
});
