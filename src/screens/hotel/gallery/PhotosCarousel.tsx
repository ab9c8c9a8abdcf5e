import { useState } from "react";
import { StyleSheet, View } from "react-native";

import { logHotelPageChangeImage } from "@/analytics/events/catalogue";
import { Pressable } from "@/design-system/buttons/Pressable";
import { HotelPhoto } from "@/design-system/media/HotelPhoto";
import { LoopingPages } from "@/design-system/media/LoopingPages";
import { testIds } from "@/design-system/testIds";
import { useAppWindowWidth } from "@/design-system/window/AppWindow";

import { HotelPictureCount } from "./HotelPictureCount";

interface PhotosCarouselProps {
  hotelName: string;
  /** Paths of the static host. */
  photos: readonly string[];
  onPressPhoto: () => void;
  /** The first photo is there, or can't be loaded. */
  onLoadFirstImage: () => void;
  height?: number;
  /** Lifts the counter over what covers the photos' lower edge. */
  paginationBottomOffset?: number;
}

export const PHOTOS_HEIGHT = 250;

/** A hotel's photos over the whole width, with a counter. */
export function PhotosCarousel({
  hotelName,
  photos,
  onPressPhoto,
  onLoadFirstImage,
  height = PHOTOS_HEIGHT,
  paginationBottomOffset = 0,
}: PhotosCarouselProps) {
  const width = useAppWindowWidth();
  const [index, setIndex] = useState(0);
  if (photos.length === 0) return <HotelPhoto width={1080} style={{ height }} />;
  return (
    <View style={{ width, height }}>
      <LoopingPages
        testID={testIds.hotelView.carousel}
        count={photos.length}
        width={width}
        height={height}
        onIndexChange={setIndex}
        onArrive={() => logHotelPageChangeImage()}
        renderPage={(page) => (
          <PhotoCarouselItem
            photoUrl={photos[page]!}
            label={`${hotelName}, ${page + 1} / ${photos.length}`}
            size={{ width, height }}
            onPress={onPressPhoto}
            onLoadFirstImage={page === 0 ? onLoadFirstImage : undefined}
          />
        )}
      />
      <HotelPictureCount
        index={index}
        numberOfPicture={photos.length}
        style={[styles.counter, { bottom: 12 + paginationBottomOffset }]}
      />
    </View>
  );
}

interface PhotoCarouselItemProps {
  photoUrl: string;
  /** Whose photo it is, and which. */
  label: string;
  size: { width: number; height: number };
  onPress: () => void;
  onLoadFirstImage?: () => void;
}

function PhotoCarouselItem({ photoUrl, label, size, onPress, onLoadFirstImage }: PhotoCarouselItemProps) {
  return (
    <Pressable role="button" aria-label={label} onPress={onPress}>
      <HotelPhoto
        path={photoUrl}
        width={size.width >= 768 ? 1920 : 1080}
        alt="carousel-picture"
        onLoad={onLoadFirstImage}
        onError={onLoadFirstImage}
        style={size}
      />
    </Pressable>
  );
}

const styles = StyleSheet.create({ counter: { position: "absolute", right: 20 } });
