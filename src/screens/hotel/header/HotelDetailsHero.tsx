import { StyleSheet, View } from "react-native";
import Animated, { useAnimatedStyle, type SharedValue } from "react-native-reanimated";

import type { HotelDTO } from "@/api/schemas/hotel";
import { HotelRateAndReview } from "@/components/hotel-card/HotelRateAndReview";
import { DSLink } from "@/design-system/display/DSLink";
import { DSIcon } from "@/design-system/icons/DSIcon";
import { testIds } from "@/design-system/testIds";
import { DSText } from "@/design-system/text/DSText";
import { colors } from "@/design-system/theme/tokens";

import { PhotosCarousel } from "../gallery/PhotosCarousel";
import { HotelTopReviews } from "../sections/reviews/HotelTopReviews";
import type { UserReview } from "../sections/reviews/useReviews";
import { getHeroImageMotion, HERO_CARD_OVERLAP } from "./heroLayout";
import { isNewHotel } from "./isNewHotel";
import { StarsAndTag } from "./StarsAndTag";

interface HotelDetailsHeroProps {
  hotel: HotelDTO;
  photos: readonly string[];
  imageHeight: number;
  /** The page's scroll offset. */
  scrollY: SharedValue<number>;
  stickyHeaderVisibleFrom: number;
  /** Absent while they are awaited. */
  reviews?: readonly UserReview[];
  onPressPhoto: () => void;
  onLoadFirstImage: () => void;
  onPressReviews: () => void;
  onOpenMap: () => void;
}

/** The redesigned header: large photos that stay behind, and a card over their lower edge. */
export function HotelDetailsHero({
  hotel,
  photos,
  imageHeight,
  scrollY,
  stickyHeaderVisibleFrom,
  reviews,
  onPressPhoto,
  onLoadFirstImage,
  onPressReviews,
  onOpenMap,
}: HotelDetailsHeroProps) {
  const motion = useAnimatedStyle(() => {
    const { opacity, shift } = getHeroImageMotion(scrollY.get(), imageHeight, stickyHeaderVisibleFrom);
    return { opacity, transform: [{ translateY: shift }] };
  });
  const { name, address, review, starRating } = hotel;
  return (
    <View>
      <Animated.View testID={testIds.hotelView.heroImage} style={motion}>
        <PhotosCarousel
          hotelName={name}
          photos={photos}
          height={imageHeight}
          paginationBottomOffset={HERO_CARD_OVERLAP}
          onPressPhoto={onPressPhoto}
          onLoadFirstImage={onLoadFirstImage}
        />
      </Animated.View>
      <View style={styles.card}>
        <View style={styles.lines}>
          <DSText typo="titleLarge" role="heading" aria-level={1} numberOfLines={2} style={styles.name}>
            {name}
          </DSText>
          <StarsAndTag stars={starRating} starSize={18} isNewHotel={isNewHotel(hotel)} />
          {!!review?.globalAverageRating && (
            <HotelRateAndReview
              isFromHotelScreen
              reviewCount={review.count}
              reviewRating={review.globalAverageRating}
              onPressReviews={onPressReviews}
            />
          )}
        </View>
        <View style={styles.separator} />
        <View style={styles.address}>
          <DSIcon name="place" size={24} />
          <DSText typo="body3_bold" color="shadowBlack" numberOfLines={2} style={styles.addressText}>
            {address}
          </DSText>
          <DSLink label="hotel.cta.view_map" isUnderlined color="shadowBlack" onPress={onOpenMap} />
        </View>
        <View style={styles.separator} />
      </View>
      <HotelTopReviews reviews={reviews} titleTypo="title3" titleStyle={styles.reviewsTitle} />
    </View>
  );
}

const styles = StyleSheet.create({
  card: {
    marginTop: -HERO_CARD_OVERLAP,
    paddingTop: 24,
    paddingHorizontal: 20,
    borderTopLeftRadius: HERO_CARD_OVERLAP,
    borderTopRightRadius: HERO_CARD_OVERLAP,
    backgroundColor: colors.pureCloud,
  },
  lines: { alignItems: "center", gap: 12 },
  name: { textAlign: "center" },
  separator: { height: 1, marginVertical: 20, backgroundColor: colors.shadowBlack10 },
  address: { flexDirection: "row", alignItems: "center", gap: 12 },
  addressText: { flex: 1 },
  reviewsTitle: { marginLeft: 20, marginBottom: 8 },
});
