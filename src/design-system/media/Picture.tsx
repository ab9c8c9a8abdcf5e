import { Image, type ImageProps } from "expo-image";

import { colors } from "@/design-system/theme/tokens";

import { pictureAddress, type PictureWidth } from "./pictureAddress";

export interface PictureProps extends Omit<ImageProps, "source"> {
  /** As the server's records give it. */
  path: string;
  /** The width to ask for, in pixels, by the size drawn. */
  width: PictureWidth;
}

/** A picture of the static host: kept in memory and on disk, faded in, on light grey until it is there. */
export function Picture({ path, width, style, ...imageProps }: PictureProps) {
  return (
    <Image
      source={pictureAddress(path, width)}
      cachePolicy="memory-disk"
      transition={200}
      recyclingKey={path}
      {...imageProps}
      style={[{ backgroundColor: colors.shadowBlack10 }, style]}
    />
  );
}
