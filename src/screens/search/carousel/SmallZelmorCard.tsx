import { StyleSheet, View } from "react-native";

import type { HotelCardDTO } from "@/api/schemas/hotelCard";
import type { OnCardPress } from "@/components/hotel-card/clickedElement";
import { DSHotelCardContent } from "@/components/hotel-card/DSHotelCardContent";
import { UnavailablePhoto } from "@/components/hotel-card/UnavailablePhoto";
import type { HotelCardValues } from "@/components/hotel-card/useHotelCardValues";
import { ZelmorCardTop } from "@/components/hotel-card/ZelmorCardTop";
import { Pressable } from "@/design-system/buttons/Pressable";
import { HotelPhoto } from "@/design-system/media/HotelPhoto";
import { colors, radius, shadows } from "@/design-system/theme/tokens";
import { getSlots } from "@/services/search/stayDurations";

import { CARD_HEIGHT } from "../map/viewMotion";
import { SmallCardTimeslots } from "./SmallCardTimeslots";

const PHOTO_HEIGHT = 147;

export type SmallCardValues = Pick<HotelCardValues, "isFavorite" | "price" | "distance" | "lastBooking">;

interface SmallZelmorCardProps extends SmallCardValues {
  hotel: HotelCardDTO;
  navigateToHotel: OnCardPress;
  isHighlighted: boolean;
  isUnavailable: boolean;
  /** Of the name. */
  hotelTestId?: string;
  favoriteTestId?: string;
}

/** The card of the map's carousel. */
export function SmallZelmorCard({
  hotel,
  navigateToHotel,
  isFavorite,
  distance,
  lastBooking,
  price,
  isHighlighted,
  isUnavailable,
  hotelTestId,
  favoriteTestId,
}: SmallZelmorCardProps) {
  const slots = getSlots(hotel.offerAvailabilities?.timeslots);
  return (
    <View style={styles.card}>
      <View style={styles.photo}>
        <UnavailablePhoto isUnavailable={isUnavailable}>
          <Pressable accessible={false} tabIndex={-1} onPress={() => navigateToHotel("photo")}>
            <HotelPhoto path={hotel.photos?.[0]?.normal} width={828} style={styles.picture} />
          </Pressable>
        </UnavailablePhoto>
        {!isUnavailable && slots.length > 0 && (
          <View style={styles.timeslots}>
            <SmallCardTimeslots
              timeslots={slots}
              onPress={(slot) => navigateToHotel("timeslots", slot)}
              onGroundPress={() => navigateToHotel("photo")}
            />
          </View>
        )}
      </View>
      <DSHotelCardContent
        hotel={hotel}
        distance={distance}
        lastBooking={lastBooking}
        price={price}
        isBodyPressable
        canGrow
        onTracking={navigateToHotel}
        testId={hotelTestId}
      />
      <ZelmorCardTop
        hotel={hotel}
        isFavorite={isFavorite}
        isHighlighted={isHighlighted}
        isUnavailable={isUnavailable}
        favoriteTestId={favoriteTestId}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  card: { height: CARD_HEIGHT, borderRadius: radius.sm, backgroundColor: colors.pureCloud, ...shadows[100] },
  photo: {
    height: PHOTO_HEIGHT,
    // All cards are equally high: on small phones what is said below needs some of the photo's room.
    flexShrink: 1,
    borderTopLeftRadius: radius.sm,
    borderTopRightRadius: radius.sm,
    overflow: "hidden",
  },
  picture: { width: "100%", height: PHOTO_HEIGHT },
  timeslots: { position: "absolute", left: 0, right: 0, bottom: 4 },
});
