import { Image } from "expo-image";

import type { GetImageSizeAsync } from "./types";

/**
 * iPhones never again load an address that failed once for other reasons than the line's absence, be it for a moment's
 * broken encryption. With a fragment, which no server sees, it is another address.
 */
const attempts = new Map<string, number>();

/** Asks the kit that draws the pictures, which keeps what it has loaded. */
export const getImageSizeAsync: GetImageSizeAsync = async (address) => {
  const attempt = attempts.get(address) ?? 1;
  const picture = await Image.loadAsync(attempt > 1 ? `${address}#${attempt}` : address).catch((error) => {
    attempts.set(address, attempt + 1);
    throw error;
  });
  const { width, height } = picture;
  picture.release();
  return { width, height };
};
