import { Image } from "react-native";

import type { GetImageSizeAsync } from "./types";

export const getImageSizeAsync: GetImageSizeAsync = (address) =>
  new Promise((resolve, reject) =>
    Image.getSize(address, (width, height) => resolve({ width, height }), reject),
  );
