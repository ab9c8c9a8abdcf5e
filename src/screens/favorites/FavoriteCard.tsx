import { StyleSheet, View } from "react-native";

import type { FavoriteDTO } from "@/api/schemas/favorites";
import { DSHotelCardTop } from "@/components/hotel-card/DSHotelCardTop";
import { HotelCardPrice } from "@/components/hotel-card/HotelCardPrice";
import { HotelRateAndReview } from "@/components/hotel-card/HotelRateAndReview";
import { LumivaleCard } from "@/components/hotel-card/LumivaleCard";
import { Pressable } from "@/design-system/buttons/Pressable";
import { StarRatingRow } from "@/design-system/display/StarRatingRow";
import { HotelPhoto } from "@/design-system/media/HotelPhoto";
import { DSText } from "@/design-system/text/DSText";
import { colors, radius, shadows } from "@/design-system/theme/tokens";
import { resolveAbTestPricing } from "@/services/prices/allTaxes";
import { getShownPrice } from "@/services/prices/shownPrice";

interface FavoriteCardProps {
  hotel: FavoriteDTO;
  onSelectHotel: (hotel: FavoriteDTO) => void;
  /** The guest takes part in the test that shows prices with all taxes. */
  isPricesIncludeAllTaxesUs: boolean;
}

export function FavoriteCard({ hotel, onSelectHotel, isPricesIncludeAllTaxesUs }: FavoriteCardProps) {
  const { pricing } = resolveAbTestPricing(
    hotel.pricingInformation,
    hotel.pricingInformationB,
    isPricesIncludeAllTaxesUs,
  );
  const isSoldOut = pricing?.minimumOfferPrice?.amount === 0;
  return (
    <View style={styles.card}>
      <Pressable role="link" onPress={() => onSelectHotel(hotel)}>
        <View aria-hidden>
          <HotelPhoto
            path={hotel.photos?.[0]?.normal}
            width={640}
            alt="small-card-hotel-picture"
            style={styles.cover}
          />
        </View>
        <View style={styles.content}>
          <DSText typo="title4" numberOfLines={1}>
            {hotel.name}
          </DSText>
          <View style={styles.place}>
            {hotel.starRating > 0 && <StarRatingRow count={hotel.starRating} />}
            {!!hotel.city && (
              <DSText typo="captionMedium" color="shadowBlack80" numberOfLines={1} style={styles.city}>
                {hotel.city}
              </DSText>
            )}
          </View>
          <View style={styles.footer}>
            <View style={styles.reviews}>
              <HotelRateAndReview
                size="small"
                reviewCount={hotel.totalReview}
                reviewRating={hotel.globalAverageReviewNote}
              />
            </View>
            {/* Without an offer the price is 0, which reads as free. */}
            {!isSoldOut && <HotelCardPrice shown={getShownPrice(hotel, isPricesIncludeAllTaxesUs)} />}
          </View>
        </View>
      </Pressable>
      {hotel.hasLumivaleAvailable && (
        <View style={styles.lumivale}>
          <LumivaleCard hotelSlug={hotel.hotelSlug} offer={hotel.featuredLumivaleOffer} />
        </View>
      )}
      {isSoldOut && <View style={styles.veil} />}
      <DSHotelCardTop
        hotelId={hotel.id}
        hotelName={hotel.name}
        isFavorite
        isSoldOut={isSoldOut}
        isPoolIncluded={hotel.isPoolIncluded}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  card: { borderRadius: radius.sm, backgroundColor: colors.pureCloud, ...shadows[100] },
  cover: { height: 147, borderTopLeftRadius: radius.sm, borderTopRightRadius: radius.sm },
  content: { gap: 8, padding: 16, paddingTop: 12 },
  place: { flexDirection: "row", alignItems: "center", gap: 8 },
  city: { flexShrink: 1 },
  footer: {
    flexDirection: "row",
    flexWrap: "wrap",
    alignItems: "flex-end",
    justifyContent: "flex-end",
    gap: 12,
  },
  reviews: { flexGrow: 1 },
  lumivale: { marginTop: -8, paddingHorizontal: 16, paddingBottom: 16 },
  veil: {
    ...StyleSheet.absoluteFill,
    borderRadius: radius.sm,
    backgroundColor: "rgba(255, 255, 255, 0.5)",
    pointerEvents: "none",
  },
});
