import { StyleSheet, View } from "react-native";

import { createTaggingPlan } from "@/analytics/marketing/useTaggingPlan";
import type { HotelCardDTO } from "@/api/schemas/hotelCard";
import { colors, radius } from "@/design-system/theme/tokens";

import { DSHotelCardTop } from "./DSHotelCardTop";

interface ZelmorCardTopProps {
  hotel: HotelCardDTO;
  isFavorite: boolean;
  isHighlighted: boolean;
  isUnavailable: boolean;
  favoriteTestId?: string;
}

/** What lies over a result's card, in the list and on the map: the highlighted hotel's frame, the badges and the heart. */
export function ZelmorCardTop({ hotel, isHighlighted, ...top }: ZelmorCardTopProps) {
  return (
    <>
      {isHighlighted && <View style={styles.highlight} />}
      <DSHotelCardTop
        {...top}
        hotelId={hotel.id}
        hotelName={hotel.name}
        isPoolIncluded={hotel.isPoolIncluded}
        isSelection={isHighlighted}
        onToggleFavorite={() => void createTaggingPlan(hotel).sendAddToWishlistTag()}
      />
    </>
  );
}

const styles = StyleSheet.create({
  highlight: {
    ...StyleSheet.absoluteFill,
    borderWidth: 2,
    borderRadius: radius.sm,
    borderColor: colors.sunshineYellow,
    pointerEvents: "none",
  },
});
