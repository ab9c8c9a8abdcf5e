import { useState } from "react";
import {
  FlatList,
  Pressable,
  StyleSheet,
  View,
  type NativeScrollEvent,
  type NativeSyntheticEvent,
} from "react-native";

import { DSMiscPagination } from "../display/DSMiscPagination";
import { Picture } from "./Picture";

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
  const [currentIndex, setCurrentIndex] = useState(0);
  const photoWidth = width - 40;
  const size = { width: photoWidth, height: height ?? photoWidth * ratio };
  const paths = photos.flatMap((photo) => photo.normal || []);

  function followScroll({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) {
    setCurrentIndex(Math.round(nativeEvent.contentOffset.x / photoWidth));
  }

  if (paths.length === 0) return <View style={{ width, height: size.height }} />;
  if (paths.length === 1) return <Photo path={paths[0]!} size={size} onPress={onPress} />;
  return (
    <View style={size}>
      <FlatList
        horizontal
        pagingEnabled
        showsHorizontalScrollIndicator={false}
        data={paths}
        keyExtractor={(path) => `search-map-photos-${path}`}
        renderItem={({ item }) => <Photo path={item} size={size} onPress={onPress} />}
        getItemLayout={(_, index) => ({ length: photoWidth, offset: photoWidth * index, index })}
        initialNumToRender={2}
        windowSize={3}
        onScroll={followScroll}
        scrollEventThrottle={16}
      />
      <View style={styles.dots}>
        <DSMiscPagination length={paths.length} currentIndex={Math.min(currentIndex, paths.length - 1)} />
      </View>
    </View>
  );
}

interface PhotoProps {
  path: string;
  size: { width: number; height: number };
  onPress?: () => void;
}

/** Pressing a photo does what pressing the card around it does, so screen readers and the keyboard skip it. */
function Photo({ path, size, onPress }: PhotoProps) {
  return (
    <Pressable accessible={false} tabIndex={-1} disabled={!onPress} onPress={onPress}>
      <Picture path={path} width={1080} style={size} />
    </Pressable>
  );
}

const styles = StyleSheet.create({
  dots: { position: "absolute", bottom: 20, alignSelf: "center", pointerEvents: "none" },
});
