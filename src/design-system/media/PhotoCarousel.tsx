import { useRef, useState } from "react";
import {
  ScrollView,
  StyleSheet,
  View,
  type NativeScrollEvent,
  type NativeSyntheticEvent,
} from "react-native";

import { Pressable } from "@/design-system/buttons/Pressable";
import { DSMiscPagination } from "@/design-system/display/DSMiscPagination";

import { HotelPhoto } from "./HotelPhoto";
import type { PictureWidth } from "./pictureAddress";

export interface PhotoCarouselProps {
  /** At least one. */
  paths: readonly string[];
  /** Of a photo, which fills the carousel. */
  size: { width: number; height: number };
  pictureWidth: PictureWidth;
  alt?: string;
  onPress?: () => void;
  /** The guest has come to another photo; from 0. */
  onPhotoChange?: (index: number) => void;
}

/** Photos side by side, one at a time, with dots that tell which. It starts at the first: give it a key per subject. */
export function PhotoCarousel({
  paths,
  size,
  pictureWidth,
  alt,
  onPress,
  onPhotoChange,
}: PhotoCarouselProps) {
  const [currentIndex, setCurrentIndex] = useState(0);
  // Scrolling reports faster than the carousel is drawn.
  const reportedIndex = useRef(0);

  function followScroll({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) {
    const offset = Math.round(nativeEvent.contentOffset.x / size.width);
    const index = Math.max(0, Math.min(offset, paths.length - 1));
    if (index === reportedIndex.current) return;
    reportedIndex.current = index;
    setCurrentIndex(index);
    onPhotoChange?.(index);
  }

  const photo = (path: string) => (
    // Pressing a photo does what pressing the card around it does, so screen readers and the keyboard skip it.
    <Pressable accessible={false} aria-hidden tabIndex={-1} disabled={!onPress} onPress={onPress}>
      <HotelPhoto path={path} width={pictureWidth} alt={alt} style={size} />
    </Pressable>
  );

  if (paths.length === 1) return photo(paths[0]!);
  return (
    <View style={size}>
      <ScrollView
        horizontal
        pagingEnabled
        showsHorizontalScrollIndicator={false}
        onScroll={followScroll}
        scrollEventThrottle={16}
      >
        {paths.map((path, index) => (
          <View key={index} style={size}>
            {Math.abs(index - currentIndex) <= 1 && photo(path)}
          </View>
        ))}
      </ScrollView>
      <View style={styles.dots}>
        <DSMiscPagination length={paths.length} currentIndex={currentIndex} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  dots: { position: "absolute", bottom: 20, alignSelf: "center", pointerEvents: "none" },
});
