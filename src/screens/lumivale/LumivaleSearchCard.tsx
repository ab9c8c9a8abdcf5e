import { LinearGradient } from "expo-linear-gradient";
import { memo } from "react";
import { StyleSheet, View } from "react-native";

import { logHotelPageAddToFavorites } from "@/analytics/events/catalogue";
import { createTaggingPlan } from "@/analytics/marketing/useTaggingPlan";
import type { LumivaleOfferDTO } from "@/api/schemas/lumivale";
import { FavoriteHeart } from "@/components/hotel-card/FavoriteHeart";
import { HotelCardPrice } from "@/components/hotel-card/HotelCardPrice";
import { Pressable } from "@/design-system/buttons/Pressable";
import { GlowingCard } from "@/design-system/display/GlowingCard";
import { LumivaleGradient } from "@/design-system/display/LumivaleGradient";
import { StarRatingRow } from "@/design-system/display/StarRatingRow";
import { useGuestSettings } from "@/design-system/guestSettings";
import { DSIcon } from "@/design-system/icons/DSIcon";
import { LumivaleCarousel } from "@/design-system/media/LumivaleCarousel";
import { DSText } from "@/design-system/text/DSText";
import { colors, radius } from "@/design-system/theme/tokens";
import { getPriceAsNumber } from "@/i18n/money";
import { formatedTime } from "@/i18n/times";
import { toggleFavorite } from "@/services/favorites/favorites";
import { listPackagedAddons } from "@/services/offers/packagedAddons";
import { getExperiencePrice } from "@/services/prices/shownPrice";
import { useUserStore } from "@/stores/useUserStore";

/** Sets the white stars off from a white wall. */
const SHADE = ["#2929354D", "#29293500"] as const;

type ShownOffer = Pick<
  LumivaleOfferDTO,
  | "name"
  | "assetName"
  | "capacity"
  | "photos"
  | "hotel"
  | "packagedAddons"
  | "pricingInformation"
  | "pricingInformationB"
  | "timeslot"
>;

interface LumivaleSearchCardProps extends ShownOffer {
  /** The guest takes part in the test that shows prices with all taxes. */
  isPricesIncludeAllTaxesUs: boolean;
  isFavorite: boolean;
  /** At either side of the card. */
  horizontalMargin: number;
  /** Of the list, and the height of its photos when it isn't to follow from it. */
  width: number;
  height?: number;
  navigate: (hotelSlug: string, experience: string) => void;
}

/** An experience among others. It subscribes to nothing, and is drawn again only when a property changes. */
export const LumivaleSearchCard = memo(function LumivaleSearchCard({
  horizontalMargin,
  navigate,
  width,
  height,
  isFavorite,
  ...offer
}: LumivaleSearchCardProps) {
  const open = () => navigate(offer.hotel.slug, offer.name);
  return (
    <View style={{ marginHorizontal: horizontalMargin }}>
      <GlowingCard corners="sm" glow={<LumivaleGradient style={styles.glow} />}>
        <View style={styles.photos}>
          <LumivaleCarousel photos={offer.photos ?? []} width={width} height={height} onPress={open} />
        </View>
        <Pressable role="link" onPress={open} style={styles.content}>
          <Facts {...offer} />
        </Pressable>
        <LinearGradient colors={SHADE} style={styles.shade}>
          <DSIcon name="lumivaleStars_fill" size={34} color="pureCloud" />
        </LinearGradient>
        <View style={styles.heart}>
          <FavoriteHeart
            hotelName={offer.hotel.name}
            isFavorite={isFavorite}
            onPress={() => pressHeart(offer)}
          />
        </View>
      </GlowingCard>
    </View>
  );
});

function Facts({
  name,
  assetName,
  capacity,
  hotel,
  packagedAddons,
  timeslot,
  isPricesIncludeAllTaxesUs,
  ...prices
}: ShownOffer & Pick<LumivaleSearchCardProps, "isPricesIncludeAllTaxesUs">) {
  const { language } = useGuestSettings();
  const times = [timeslot?.checkinTime, timeslot?.checkoutTime].filter((time) => !!time);
  const areWholeHours = times.every(({ minute }) => !minute);
  const hours = times.map(({ hour, minute }) =>
    formatedTime(new Date(2000, 0, 1, hour, minute), language, areWholeHours),
  );
  return (
    <>
      <View style={styles.line}>
        <DSText typo="body3_focus" color="shadowBlack80" style={styles.grows}>
          {hours.join("-")}
        </DSText>
        <Rating rating={hotel.globalAverageRating} />
      </View>
      <DSText typo="title3" role="heading">
        {name}
      </DSText>
      <View style={styles.line}>
        {hotel.starRating > 0 && <StarRatingRow count={hotel.starRating} />}
        <DSText typo="body4_focus" numberOfLines={1} style={styles.hotelName}>
          {hotel.name}
        </DSText>
        {!!hotel.shortAddress && (
          <>
            <View style={styles.separator} />
            <DSText typo="body4_neutral" color="shadowBlack80" numberOfLines={1} style={styles.shrinks}>
              {hotel.shortAddress}
            </DSText>
          </>
        )}
      </View>
      <DSText typo="body3_neutral" color="shadowBlack80" numberOfLines={2}>
        {listPackagedAddons(packagedAddons, assetName)}
      </DSText>
      <View style={styles.price}>
        <HotelCardPrice
          shown={getExperiencePrice({ ...prices, hotel }, isPricesIncludeAllTaxesUs)}
          capacity={capacity}
        />
      </View>
    </>
  );
}

/** A low one says more about a hotel than it deserves. */
const LOWEST_RATING = 3;

function Rating({ rating }: { rating: number }) {
  if (!(rating >= LOWEST_RATING)) return null;
  return (
    <View style={styles.rating}>
      <DSIcon name="review" size={16} />
      <DSText typo="body3_bold">
        {rating.toFixed(1)}
        <DSText typo="body3_neutral" color="shadowBlack80">
          /5
        </DSText>
      </DSText>
    </View>
  );
}

function pressHeart({ hotel, pricingInformation }: ShownOffer): void {
  logHotelPageAddToFavorites();
  toggleFavorite(hotel.hotelId, () => {
    void createTaggingPlan().sendAddToWishlistTag({
      af_content_id: hotel.hotelId,
      af_content: hotel.name,
      af_hotel_score: hotel.globalAverageRating,
      af_currency: useUserStore.getState().currency,
      af_city: hotel.city,
      af_country: hotel.countryCode,
      af_price: getPriceAsNumber(pricingInformation?.offerPrice),
      hotel_slug: hotel.slug,
      hotel_stars: hotel.starRating,
      is_lumivale: true,
    });
  });
}

const styles = StyleSheet.create({
  glow: { flex: 1 },
  photos: { borderTopLeftRadius: radius.sm, borderTopRightRadius: radius.sm, overflow: "hidden" },
  // A tap on it opens the hotel, as everywhere on the photo.
  shade: {
    position: "absolute",
    top: 0,
    left: 0,
    right: 0,
    padding: 20,
    borderTopLeftRadius: radius.sm,
    borderTopRightRadius: radius.sm,
    pointerEvents: "none",
  },
  heart: { position: "absolute", top: 20, right: 20 },
  content: { padding: 20, gap: 8 },
  line: { flexDirection: "row", alignItems: "center", gap: 8 },
  grows: { flex: 1 },
  // Where both are long, the district gives way first.
  hotelName: { flexShrink: 0, maxWidth: "60%" },
  shrinks: { flexShrink: 1 },
  rating: { flexDirection: "row", alignItems: "center", gap: 4 },
  separator: { width: 1, height: 12, backgroundColor: colors.shadowBlack20 },
  price: { alignItems: "flex-end", marginTop: 4 },
});
