import { memo } from "react";
import { StyleSheet, View } from "react-native";

import { createTaggingPlan } from "@/analytics/marketing/useTaggingPlan";
import type { HotelCardDTO } from "@/api/schemas/hotelCard";
import { getCardPhotos } from "@/components/hotel-card/cardPhotos";
import { DSHotelCardTop } from "@/components/hotel-card/DSHotelCardTop";
import { HotelCardPrice } from "@/components/hotel-card/HotelCardPrice";
import { hasEnoughReviews } from "@/components/hotel-card/HotelRateAndReview";
import { HotelReinsurances } from "@/components/hotel-card/HotelReinsurances";
import { Touchable } from "@/design-system/buttons/Touchable";
import { DSIcon } from "@/design-system/icons/DSIcon";
import { HotelPhoto } from "@/design-system/media/HotelPhoto";
import { DSText } from "@/design-system/text/DSText";
import { colors, radius } from "@/design-system/theme/tokens";
import { useIntl } from "@/i18n/intl";
import type { ShownPrice } from "@/services/prices/shownPrice";

import { HotelPlace } from "../HotelPlace";
import { CoverTimeslots } from "./CoverTimeslots";

interface HomeHotelCardProps {
  hotel: HotelCardDTO;
  width: number;
  /** "yyyy-MM-dd" */
  checkinDate: string;
  price?: ShownPrice;
  isFavorite: boolean;
  onOpen: (hotel: { slug: string; checkinDate: string }) => void;
}

/** Subscribes to nothing, as every card of a list. */
export const HomeHotelCard = memo(function HomeHotelCard({
  hotel,
  width,
  checkinDate,
  price,
  isFavorite,
  onOpen,
}: HomeHotelCardProps) {
  return (
    <View style={[styles.card, { width }]}>
      <Touchable
        role="link"
        style={styles.touchable}
        pressedStyle={styles.pressed}
        onPress={() => onOpen({ slug: hotel.slug, checkinDate })}
      >
        <View>
          <View aria-hidden>
            <HotelPhoto
              path={getCardPhotos(hotel, true)[0]}
              width={640}
              alt="home-deal-hotel-picture"
              style={styles.cover}
            />
          </View>
          {hotel.isPoolIncluded && <PoolBadge />}
          <CoverTimeslots timeslots={hotel.offerAvailabilities?.timeslots} />
        </View>
        <View style={styles.content}>
          <View style={styles.titleRow}>
            <DSText typo="title4" numberOfLines={1} style={styles.name}>
              {hotel.name}
            </DSText>
            <Rating review={hotel.review} />
          </View>
          <HotelPlace hotel={hotel} />
          <View style={styles.footer}>
            <View style={styles.reinsurances}>
              <HotelReinsurances hotel={hotel} hideIcons />
            </View>
            <HotelCardPrice shown={price} />
          </View>
        </View>
      </Touchable>
      <DSHotelCardTop
        hotelId={hotel.id}
        hotelName={hotel.name}
        isFavorite={isFavorite}
        onToggleFavorite={() => void createTaggingPlan(hotel).sendAddToWishlistTag()}
      />
    </View>
  );
});

function PoolBadge() {
  return (
    <View style={styles.pool}>
      <DSIcon name="hotel-amenities-outdoor-pool" size={16} color="pureCloud" />
      <DSText typo="captionMedium_focus" color="pureCloud">
        {useIntl().formatMessage({ id: "search-daypaccess.main-title-word-1" })}
      </DSText>
    </View>
  );
}

const GOOD_RATING = 4;

function Rating({ review }: Pick<HotelCardDTO, "review">) {
  const { formatNumber } = useIntl();
  if (!review?.globalAverageRating || !hasEnoughReviews(review.count)) return null;
  const isGood = review.globalAverageRating >= GOOD_RATING;
  return (
    <View style={[styles.rating, isGood && styles.goodRating]}>
      <DSText typo="body3_bold" color="pureCloud">
        {formatNumber(review.globalAverageRating, { maximumFractionDigits: 1 })}
      </DSText>
    </View>
  );
}

const styles = StyleSheet.create({
  card: { borderRadius: 16, overflow: "hidden", backgroundColor: colors.pureCloud },
  touchable: { flex: 1 },
  pressed: { opacity: 0.9 },
  cover: { width: "100%", height: 176 },
  pool: {
    position: "absolute",
    top: 12,
    left: 12,
    flexDirection: "row",
    alignItems: "center",
    gap: 6,
    height: 28,
    paddingHorizontal: 10,
    borderRadius: radius.full,
    // Whatever the photo shows, the white text stands out.
    backgroundColor: "rgba(47, 134, 177, 0.9)",
  },
  content: { flex: 1, padding: 16, paddingTop: 12 },
  titleRow: { flexDirection: "row", alignItems: "center", gap: 8, minHeight: 26 },
  name: { flex: 1 },
  rating: {
    alignItems: "center",
    justifyContent: "center",
    minWidth: 34,
    height: 26,
    paddingHorizontal: 6,
    borderRadius: 8,
    backgroundColor: colors.shadowBlack,
  },
  goodRating: { backgroundColor: colors.smartBlue120 },
  footer: {
    flexGrow: 1,
    flexDirection: "row",
    flexWrap: "wrap",
    alignContent: "flex-end",
    alignItems: "flex-end",
    justifyContent: "flex-end",
    columnGap: 12,
    rowGap: 6,
    marginTop: 10,
  },
  // On small phones a long price goes below the lines that it would squeeze.
  reinsurances: { flex: 1, minWidth: 110 },
});
