import type { ReactNode } from "react";
import { StyleSheet, View } from "react-native";

import type { HotelCardDTO } from "@/api/schemas/hotelCard";
import { NEW_HOTEL_SUPER_FILTER_ID } from "@/constants/superFilters";
import { Pressable } from "@/design-system/buttons/Pressable";
import { DSTag } from "@/design-system/display/DSTag";
import { StarRatingRow } from "@/design-system/display/StarRatingRow";
import { DSIcon } from "@/design-system/icons/DSIcon";
import { DSText } from "@/design-system/text/DSText";
import { colors } from "@/design-system/theme/tokens";
import { useIntl } from "@/i18n/intl";
import type { ShownPrice } from "@/services/prices/shownPrice";

import type { OnCardPress } from "./clickedElement";
import { HotelCardPrice } from "./HotelCardPrice";
import { hasEnoughReviews, HotelRateAndReview } from "./HotelRateAndReview";
import { HotelReinsurances } from "./HotelReinsurances";
import { SimulatedBookingDateLabel } from "./SimulatedBookingDateLabel";

interface DSHotelCardContentProps {
  hotel: HotelCardDTO;
  /** How far the hotel is, in words. */
  distance?: string;
  /** How long ago the hotel was last booked, in words. */
  lastBooking?: string;
  price?: ShownPrice;
  /** The space around the rating opens the hotel too. */
  isBodyPressable?: boolean;
  /** On small phones a long price goes below the lines beside it, which it would cut off. */
  canGrow?: boolean;
  onTracking?: OnCardPress;
  /** Of the name. */
  testId?: string;
  bodyAdditionalContent?: ReactNode;
  /** Under the price. */
  additionalContent?: ReactNode;
}

/** What a hotel card says under its photos. */
export function DSHotelCardContent({
  hotel,
  distance,
  lastBooking,
  price,
  isBodyPressable = false,
  canGrow = false,
  onTracking,
  testId,
  bodyAdditionalContent,
  additionalContent,
}: DSHotelCardContentProps) {
  const pressOther = () => onTracking?.("other");
  return (
    <View style={styles.content}>
      <Pressable testID={testId} role="link" onPress={() => onTracking?.("hotel_name")}>
        <DSText typo="title4" numberOfLines={1}>
          {hotel.name}
        </DSText>
      </Pressable>
      <Details hotel={hotel} distance={distance} onPress={pressOther} />
      <Rating
        hotel={hotel}
        lastBooking={lastBooking}
        onPress={isBodyPressable ? pressOther : undefined}
        onPressReviews={() => onTracking?.("reviews")}
      />
      {bodyAdditionalContent}
      <Area onPress={pressOther}>
        <View style={[styles.footer, canGrow && styles.wrappingFooter]}>
          <View style={[styles.reinsurances, canGrow && styles.readable]}>
            <HotelReinsurances hotel={hotel} />
          </View>
          <HotelCardPrice shown={price} />
        </View>
      </Area>
      {additionalContent}
    </View>
  );
}

/** A place of the card that opens the hotel like its name does, so screen readers and the keyboard skip it. */
function Area({ onPress, children }: { onPress?: () => void; children: ReactNode }) {
  return (
    <Pressable accessible={false} tabIndex={-1} disabled={!onPress} onPress={onPress}>
      {children}
    </Pressable>
  );
}

interface DetailsProps {
  hotel: HotelCardDTO;
  distance?: string;
  onPress: () => void;
}

function Details({ hotel, distance, onPress }: DetailsProps) {
  if (!hotel.starRating && !hotel.city && !distance) return null;
  return (
    <Area onPress={onPress}>
      <View style={styles.details}>
        {hotel.starRating > 0 && <StarRatingRow count={hotel.starRating} />}
        {!!hotel.city && (
          <DSText
            typo="captionMedium"
            color="shadowBlack80"
            numberOfLines={1}
            style={distance ? styles.cityBesideDistance : undefined}
          >
            {hotel.city}
          </DSText>
        )}
        {!!distance && (
          <View style={styles.distance}>
            <View style={styles.separator} />
            <DSIcon name="solid-place" size={10} />
            <DSText typo="captionMedium" color="shadowBlack80" numberOfLines={1}>
              {distance}
            </DSText>
          </View>
        )}
      </View>
    </Area>
  );
}

interface RatingProps {
  hotel: HotelCardDTO;
  lastBooking?: string;
  onPress?: () => void;
  onPressReviews: () => void;
}

/** A new hotel shows no reviews, and the news of a booking rather than that it is new. */
function Rating({ hotel, lastBooking, onPress, onPressReviews }: RatingProps) {
  const intl = useIntl();
  const isNew = hotel.superfilters?.includes(NEW_HOTEL_SUPER_FILTER_ID);
  if (!isNew && !lastBooking && !hasEnoughReviews(hotel.review?.count)) return null;
  return (
    <Area onPress={onPress}>
      {!isNew && (
        <HotelRateAndReview
          reviewCount={hotel.review?.count}
          reviewRating={hotel.review?.globalAverageRating}
          onPressReviews={onPressReviews}
        />
      )}
      {isNew && !lastBooking && <DSTag label={intl.formatMessage({ id: "hotel-new.hotel.badge" })} />}
      {lastBooking && <SimulatedBookingDateLabel simulatedBookingDate={lastBooking} />}
    </Area>
  );
}

const styles = StyleSheet.create({
  content: { gap: 8, padding: 16, paddingTop: 12 },
  details: { flexDirection: "row", alignItems: "center", gap: 8 },
  cityBesideDistance: { maxWidth: "40%" },
  distance: { flex: 1, flexDirection: "row", alignItems: "center", gap: 4 },
  separator: { width: 1, height: 12, marginRight: 4, backgroundColor: colors.shadowBlack20 },
  footer: { flexDirection: "row", alignItems: "flex-end", justifyContent: "flex-end", gap: 12 },
  wrappingFooter: { flexWrap: "wrap" },
  reinsurances: { flex: 1 },
  readable: { minWidth: 130 },
});
