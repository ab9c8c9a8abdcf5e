import { StyleSheet, View } from "react-native";

import type { HotelCardDTO } from "@/api/schemas/hotelCard";
import { Pressable } from "@/design-system/buttons/Pressable";
import { HotelPhoto } from "@/design-system/media/HotelPhoto";
import { PhotoCarousel } from "@/design-system/media/PhotoCarousel";
import { useAppWindowWidth } from "@/design-system/window/AppWindow";

import { getCardPhotos } from "./cardPhotos";
import { HotelChainGroupLogo } from "./HotelChainGroupLogo";

/** What a card leaves free on either side of the window. */
export const CARD_MARGIN = 16;

/** Adds to the list's counter of photo swipes. */
export type SetCountImageScroll = (count: (current: number) => number) => void;

interface HotelCardPhotoCarouselProps {
  hotel: HotelCardDTO;
  /** Takes part in the test of photos in the order of their appeal. */
  arePhotosSorted: boolean;
  onPress: () => void;
  setCountImageScroll?: SetCountImageScroll;
}

export function HotelCardPhotoCarousel({
  hotel,
  arePhotosSorted,
  onPress,
  setCountImageScroll,
}: HotelCardPhotoCarouselProps) {
  const size = { width: useAppWindowWidth() - 2 * CARD_MARGIN, height: 200 };
  const paths = getCardPhotos(hotel, arePhotosSorted);
  return (
    <View style={[styles.carousel, size]}>
      {paths.length > 0 ? (
        <PhotoCarousel
          key={hotel.id}
          paths={paths}
          size={size}
          pictureWidth={828}
          alt="carousel-item"
          onPress={onPress}
          onPhotoChange={(index) => {
            if (index > 0) setCountImageScroll?.((count) => count + 1);
          }}
        />
      ) : (
        <Pressable accessible={false} aria-hidden tabIndex={-1} onPress={onPress}>
          <HotelPhoto width={828} style={size} />
        </Pressable>
      )}
      <View style={styles.logo}>
        <HotelChainGroupLogo chain={hotel.chain} group={hotel.group} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  carousel: { borderTopLeftRadius: 10, borderTopRightRadius: 10, overflow: "hidden" },
  logo: { position: "absolute", left: 12, bottom: 12, pointerEvents: "none" },
});
