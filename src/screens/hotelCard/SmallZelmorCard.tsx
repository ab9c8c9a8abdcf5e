import { memo } from "react";
import { Pressable, StyleSheet, View } from "react-native";

import { createTaggingPlan } from "@/analytics/marketing/useTaggingPlan";
import type { HotelCardDTO } from "@/api/schemas/hotelCard";
import { Picture } from "@/design-system/media/Picture";
import { colors, radius, shadows } from "@/design-system/theme/tokens";

import { getCardPhotos } from "./cardPhotos";
import type { OnCardPress } from "./clickedElement";
import { DSHotelCardContent } from "./DSHotelCardContent";
import { DSHotelCardTop } from "./DSHotelCardTop";
import { NoPhoto } from "./HotelCardPhotoCarousel";
import { SmallCardTimeslots } from "./SmallCardTimeslots";
import { UnavailablePhoto } from "./UnavailablePhoto";
import type { HotelCardValues } from "./useHotelCardValues";

export const SMALL_CARD_HEIGHT = 334;
const PHOTO_HEIGHT = 147;

export interface SmallZelmorCardProps extends HotelCardValues {
  hotel: HotelCardDTO;
  isPricesIncludeAllTaxesUs: boolean;
  /** The hotel that an incoming link put first. */
  isHighlighted?: boolean;
  /** That hotel has no room for this search. */
  isUnavailable?: boolean;
  onCardPress: OnCardPress;
  /** Of the name. */
  hotelTestId?: string;
  favoriteTestId?: string;
}

/** The card of a hotel chosen on the map. As wide as its place, and like `ZelmorCard` drawn from properties alone. */
export const SmallZelmorCard = memo(function SmallZelmorCard({
  hotel,
  isPricesIncludeAllTaxesUs,
  isHighlighted = false,
  isUnavailable = false,
  onCardPress,
  hotelTestId,
  favoriteTestId,
  isFavorite,
  distance,
  arePhotosSorted,
  lastBooking,
}: SmallZelmorCardProps) {
  const [photo] = getCardPhotos(hotel, arePhotosSorted);
  const pressPhoto = () => onCardPress("photo");
  return (
    <View style={[styles.card, isHighlighted && styles.highlighted]}>
      <View style={styles.photo}>
        <UnavailablePhoto isUnavailable={isUnavailable}>
          {photo ? (
            <Pressable accessible={false} tabIndex={-1} onPress={pressPhoto}>
              <Picture path={photo} width={828} style={{ height: PHOTO_HEIGHT }} />
            </Pressable>
          ) : (
            <NoPhoto height={PHOTO_HEIGHT} onPress={pressPhoto} />
          )}
        </UnavailablePhoto>
        {!isUnavailable && (
          <SmallCardTimeslots
            timeslots={hotel.offerAvailabilities?.timeslots}
            onPress={(index) => onCardPress("timeslots", index)}
          />
        )}
      </View>
      <DSHotelCardContent
        hotel={hotel}
        distance={distance}
        lastBooking={lastBooking}
        isPricesIncludeAllTaxesUs={isPricesIncludeAllTaxesUs}
        isBodyPressable
        isHeightFixed
        onTracking={onCardPress}
        testId={hotelTestId}
      />
      <DSHotelCardTop
        hotelId={hotel.id}
        isFavorite={isFavorite}
        isPoolIncluded={hotel.isPoolIncluded}
        isSelection={isHighlighted}
        isUnavailable={isUnavailable}
        onToggleFavorite={() => void createTaggingPlan(hotel).sendAddToWishlistTag()}
        favoriteTestId={favoriteTestId}
      />
    </View>
  );
});

const styles = StyleSheet.create({
  card: {
    height: SMALL_CARD_HEIGHT,
    // Always there, so that a highlight moves nothing.
    borderWidth: 2,
    borderColor: colors.pureCloud,
    borderRadius: radius.sm,
    backgroundColor: colors.pureCloud,
    ...shadows[100],
  },
  highlighted: { borderColor: colors.sunshineYellow },
  photo: { borderTopLeftRadius: 8, borderTopRightRadius: 8, overflow: "hidden" },
});
