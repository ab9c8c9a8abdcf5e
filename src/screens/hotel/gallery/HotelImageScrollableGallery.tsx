import { useEffect, useState } from "react";
import { StyleSheet, View } from "react-native";
import { useSafeAreaInsets } from "react-native-safe-area-context";

import type { PhotoDTO } from "@/api/schemas/values";
import { Touchable } from "@/design-system/buttons/Touchable";
import { DotLoader } from "@/design-system/display/DotLoader";
import { DSIcon } from "@/design-system/icons/DSIcon";
import { HotelPhoto } from "@/design-system/media/HotelPhoto";
import { LoopingPages } from "@/design-system/media/LoopingPages";
import { testIds } from "@/design-system/testIds";
import { DSText } from "@/design-system/text/DSText";
import { colors } from "@/design-system/theme/tokens";
import { useAppWindowHeight, useAppWindowWidth } from "@/design-system/window/AppWindow";
import { useScoring } from "@/hooks";
import { useIntl } from "@/i18n/intl";

import { getScoringActions } from "./photoScoring";

interface HotelImageScrollableGalleryProps {
  /** At least one. */
  images: readonly PhotoDTO[];
  initialIndex: number;
  onClose: () => void;
}

const LOOKED_AT_MS = 2000;

/** All photos, one to a screen. */
export function HotelImageScrollableGallery({
  images,
  initialIndex,
  onClose,
}: HotelImageScrollableGalleryProps) {
  const width = useAppWindowWidth();
  const height = useAppWindowHeight();
  const { top } = useSafeAreaInsets();
  const { formatMessage } = useIntl();
  const [index, setIndex] = useState(initialIndex);
  const photo = images[index];

  useEffect(() => {
    const timer = setTimeout(() => {
      if (photo) getScoringActions(photo).forEach(useScoring.getState().markScoringActionAsDone);
    }, LOOKED_AT_MS);
    return () => clearTimeout(timer);
  }, [photo]);

  return (
    <View style={styles.viewer}>
      <LoopingPages
        count={images.length}
        width={width}
        height={height}
        initialIndex={initialIndex}
        onIndexChange={setIndex}
        renderPage={(page) => (
          <HotelGalleryImage
            image={images[page]!.normal}
            label={images[page]!.assets?.[0]?.name}
            width={width}
            height={height}
          />
        )}
      />
      <View style={[styles.bar, { top: top + 16 }]}>
        <Touchable
          testID={testIds.hotelView.hotelImageGallery.hotelImageScrollableGallery.backButton}
          hitSlop={12}
          onPress={onClose}
          style={styles.back}
        >
          <DSIcon name="chevron-left" size={16} />
          <DSText typo="button">{formatMessage({ id: "common.back" })}</DSText>
        </Touchable>
        <DSText typo="button">
          <DSText typo="button" color="purpleDawn">
            {String(index + 1)}
          </DSText>
          {`/${images.length}`}
        </DSText>
      </View>
    </View>
  );
}

interface HotelGalleryImageProps {
  image: string;
  label?: string;
  width: number;
  height: number;
}

/** What the bar at the top and a caption of two lines take. */
const ROOM_AROUND = 260;

/** An upright photo takes all the room that there is. */
function HotelGalleryImage({ image, label, width, height }: HotelGalleryImageProps) {
  /** Height by width. */
  const [shape, setShape] = useState(0);
  const [isAwaited, setAwaited] = useState(true);
  const highest = Math.max(0.8, shape > 1 ? shape : 0) * width;
  return (
    <View style={[styles.page, { height }]}>
      <View>
        {isAwaited && (
          <View style={styles.loader}>
            <DotLoader />
          </View>
        )}
        <HotelPhoto
          path={image}
          width={width >= 768 ? 1920 : 828}
          alt={label}
          contentFit="contain"
          onLoad={({ source }) => {
            setShape(source.height / source.width);
            setAwaited(false);
          }}
          onError={() => setAwaited(false)}
          style={[styles.picture, { height: Math.min(highest, height - ROOM_AROUND) }]}
        />
      </View>
      {!!label && (
        <DSText typo="title3" style={styles.caption}>
          {label}
        </DSText>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  viewer: { flex: 1, backgroundColor: colors.pureCloud },
  bar: {
    position: "absolute",
    left: 20,
    right: 20,
    flexDirection: "row",
    alignItems: "center",
    justifyContent: "space-between",
    pointerEvents: "box-none",
  },
  back: { flexDirection: "row", alignItems: "center", gap: 12 },
  page: { justifyContent: "center", paddingHorizontal: 8 },
  loader: { ...StyleSheet.absoluteFill, alignItems: "center", justifyContent: "center" },
  picture: { width: "100%", backgroundColor: "transparent" },
  caption: { marginTop: 26, textAlign: "center" },
});
