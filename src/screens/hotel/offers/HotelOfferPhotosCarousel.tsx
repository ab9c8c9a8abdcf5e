import { View } from "react-native";

import { PhotoCarousel } from "@/design-system/media/PhotoCarousel";
import { useAppWindowWidth } from "@/design-system/window/AppWindow";

interface HotelOfferPhotosCarouselProps {
  photos: readonly string[] | undefined;
  /** Without one the photos run from edge to edge, over side margins of 20. */
  width?: number;
  height?: number;
}

export function HotelOfferPhotosCarousel({ photos, width, height = 272 }: HotelOfferPhotosCarouselProps) {
  const windowWidth = useAppWindowWidth();
  if (!photos || photos.length === 0) return null;
  return (
    <View style={width === undefined && { marginHorizontal: -20 }}>
      <PhotoCarousel
        // Other photos start at the first again.
        key={photos.join()}
        paths={photos}
        size={{ width: width ?? windowWidth, height }}
        pictureWidth={828}
      />
    </View>
  );
}
