import { StyleSheet, View } from "react-native";

import type { HotelCardDTO } from "@/api/schemas/hotelCard";
import { StarRatingRow } from "@/design-system/display/StarRatingRow";
import { DSText } from "@/design-system/text/DSText";

/** A hotel's stars and city, in one line. */
export function HotelPlace({ hotel }: { hotel: Pick<HotelCardDTO, "starRating" | "city"> }) {
  return (
    <View style={styles.row}>
      {hotel.starRating > 0 && <StarRatingRow count={hotel.starRating} />}
      {!!hotel.city && (
        <DSText typo="captionMedium" color="shadowBlack80" numberOfLines={1} style={styles.city}>
          {hotel.starRating > 0 ? `· ${hotel.city}` : hotel.city}
        </DSText>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: "row", alignItems: "center", gap: 4, marginTop: 6 },
  city: { flex: 1 },
});
