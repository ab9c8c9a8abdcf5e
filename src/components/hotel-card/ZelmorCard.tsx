import { memo } from "react";
import { StyleSheet, View } from "react-native";

import type { HotelCardDTO } from "@/api/schemas/hotelCard";
import { colors, radius, shadows } from "@/design-system/theme/tokens";

import type { OnCardPress } from "./clickedElement";
import { DSHotelCardContent } from "./DSHotelCardContent";
import { HotelAvailabilities } from "./HotelAvailabilities";
import { CARD_MARGIN, HotelCardPhotoCarousel, type SetCountImageScroll } from "./HotelCardPhotoCarousel";
import { LumivaleCard } from "./LumivaleCard";
import { StayDurationsTag } from "./StayDurationsTag";
import { UnavailablePhoto } from "./UnavailablePhoto";
import type { HotelCardValues } from "./useHotelCardValues";
import { ZelmorCardTop } from "./ZelmorCardTop";

export interface ZelmorCardProps extends HotelCardValues {
  hotel: HotelCardDTO;
  /** Of the search, "yyyy-MM-dd". */
  checkinDate?: string;
  /** The hotel that an incoming link put first. */
  isHighlighted?: boolean;
  /** That hotel has no room for this search. */
  isUnavailable?: boolean;
  onCardPress: OnCardPress;
  setCountImageScroll?: SetCountImageScroll;
  testID?: string;
  nameTestID?: string;
}

/**
 * The card of the result list. It subscribes to nothing and is drawn again only when a property changes: the list
 * spreads what `useHotelCardValues` gives for the hotel, and passes handlers that stay the same.
 */
export const ZelmorCard = memo(function ZelmorCard({
  hotel,
  checkinDate,
  price,
  isHighlighted = false,
  isUnavailable = false,
  onCardPress,
  setCountImageScroll,
  testID,
  nameTestID,
  isFavorite,
  distance,
  arePhotosSorted,
  slotsFreeNow,
  lastBooking,
}: ZelmorCardProps) {
  return (
    <View testID={testID} style={styles.card}>
      <UnavailablePhoto isUnavailable={isUnavailable}>
        <HotelCardPhotoCarousel
          hotel={hotel}
          arePhotosSorted={arePhotosSorted}
          onPress={() => onCardPress("photo")}
          setCountImageScroll={setCountImageScroll}
        />
      </UnavailablePhoto>
      <DSHotelCardContent
        hotel={hotel}
        distance={distance}
        lastBooking={lastBooking}
        price={price}
        canGrow
        onTracking={onCardPress}
        testId={nameTestID}
        bodyAdditionalContent={
          !isUnavailable && <StayDurationsTag timeslots={hotel.offerAvailabilities?.timeslots} />
        }
        additionalContent={
          <>
            {!isUnavailable && (
              <HotelAvailabilities hotel={hotel} slotsFreeNow={slotsFreeNow} onPress={onCardPress} />
            )}
            <LumivaleCard
              offer={hotel.featuredLumivaleOffer}
              hotelSlug={hotel.slug}
              checkinDate={checkinDate}
            />
          </>
        }
      />
      <ZelmorCardTop
        hotel={hotel}
        isFavorite={isFavorite}
        isHighlighted={isHighlighted}
        isUnavailable={isUnavailable}
      />
    </View>
  );
});

const styles = StyleSheet.create({
  card: {
    marginHorizontal: CARD_MARGIN,
    borderRadius: radius.sm,
    backgroundColor: colors.pureCloud,
    ...shadows[100],
  },
});
