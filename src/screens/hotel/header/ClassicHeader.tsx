import { StyleSheet, View } from "react-native";
import { useSafeAreaInsets } from "react-native-safe-area-context";

import type { HotelDTO } from "@/api/schemas/hotel";

import { PhotosCarousel } from "../gallery/PhotosCarousel";
import type { UserReview } from "../sections/reviews/useReviews";
import { HotelDetailsInformations } from "./HotelDetailsInformations";
import { isNewHotel } from "./isNewHotel";
import { PageActions, type PageActionsProps } from "./PageActions";

interface ClassicHeaderProps {
  hotel: HotelDTO;
  photos: readonly string[];
  actions: PageActionsProps;
  /** Absent while they are awaited. */
  reviews?: readonly UserReview[];
  onPressPhoto: () => void;
  onLoadFirstImage: () => void;
  onPressReviews: () => void;
  onOpenMap: () => void;
}

/** Photos with the page's buttons on them, and the hotel in a few lines. */
export function ClassicHeader({ hotel, photos, actions, reviews, ...handlers }: ClassicHeaderProps) {
  const { top } = useSafeAreaInsets();
  return (
    <>
      <View>
        <PhotosCarousel
          hotelName={hotel.name}
          photos={photos}
          onPressPhoto={handlers.onPressPhoto}
          onLoadFirstImage={handlers.onLoadFirstImage}
        />
        <PageActions {...actions} style={[styles.actions, { top: top + 15 }]} />
      </View>
      <HotelDetailsInformations
        name={hotel.name}
        address={hotel.address}
        stars={hotel.starRating}
        isNewHotel={isNewHotel(hotel)}
        reviewCount={hotel.review?.count}
        reviewRating={hotel.review?.globalAverageRating}
        reviews={reviews}
        onPressReviews={handlers.onPressReviews}
        onOpenMap={handlers.onOpenMap}
      />
    </>
  );
}

const styles = StyleSheet.create({ actions: { position: "absolute", left: 20, right: 20 } });
