import { Pressable, StyleSheet, View } from "react-native";

import type { HotelCardDTO } from "@/api/schemas/hotelCard";
import { DSIcon } from "@/design-system/icons/DSIcon";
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
        <NoPhoto height={size.height} onPress={onPress} />
      )}
      <View style={styles.logo}>
        <HotelChainGroupLogo chain={hotel.chain} group={hotel.group} />
      </View>
    </View>
  );
}

/** Where a hotel without photos would show them. */
export function NoPhoto({ height, onPress }: { height: number; onPress?: () => void }) {
  return (
    <Pressable
      accessible={false}
      tabIndex={-1}
      disabled={!onPress}
      onPress={onPress}
      style={[styles.noPhoto, { height }]}
    >
      <DSIcon name="hotel" size={40} color="pureCloud" />
    </Pressable>
  );
}

const styles = StyleSheet.create({
  carousel: { borderTopLeftRadius: 10, borderTopRightRadius: 10, overflow: "hidden" },
  logo: { position: "absolute", left: 12, bottom: 12, pointerEvents: "none" },
  noPhoto: { backgroundColor: "#CCCCCC", alignItems: "center", justifyContent: "center" },
});
