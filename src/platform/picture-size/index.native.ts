import { Image } from "expo-image";

import type { GetImageSizeAsync } from "./types";

/** Asks the kit that draws the pictures, which keeps what it has loaded. */
export const getImageSizeAsync: GetImageSizeAsync = async (address) => {
  const picture = await Image.loadAsync(address);
  const { width, height } = picture;
  picture.release();
  return { width, height };
};
