import { Image, type ImageProps } from "expo-image";

import { colors } from "@/design-system/theme/tokens";

import { pictureAddress, type PictureWidth } from "./pictureAddress";
import { useTries } from "./useTries";

export interface PictureProps extends Omit<ImageProps, "source"> {
  /** As the server's records give it. */
  path: string;
  /** The width to ask for, in pixels, by the size drawn. */
  width: PictureWidth;
}

/** A picture of the static host: kept in memory and on disk, faded in, on light grey until it is there. */
export function Picture({ path, width, style, onError, ...imageProps }: PictureProps) {
  const { tries, reportFailure } = useTries(path);
  return (
    <Image
      key={tries}
      source={pictureAddress(path, width)}
      cachePolicy="memory-disk"
      transition={200}
      recyclingKey={path}
      {...imageProps}
      onError={(event) => {
        reportFailure();
        onError?.(event);
      }}
      style={[{ backgroundColor: colors.shadowBlack10 }, style]}
    />
  );
}
