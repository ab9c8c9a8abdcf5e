import { View } from "react-native";

import { PhotoCarousel } from "./PhotoCarousel";

export interface LumivaleCarouselProps {
  photos: readonly { normal?: string | null }[];
  /** Height by width, when no height is given. */
  ratio?: number;
  onPress?: () => void;
  /** Of the card's place; the photos leave 20 on either side. */
  width: number;
  height?: number;
}

export function LumivaleCarousel({
  photos,
  ratio = 184 / 175,
  onPress,
  width,
  height,
}: LumivaleCarouselProps) {
  const photoWidth = width - 40;
  const size = { width: photoWidth, height: height ?? photoWidth * ratio };
  const paths = photos.flatMap((photo) => photo.normal || []);

  if (paths.length === 0) return <View style={{ width, height: size.height }} />;
  return <PhotoCarousel paths={paths} size={size} pictureWidth={1080} onPress={onPress} />;
}
