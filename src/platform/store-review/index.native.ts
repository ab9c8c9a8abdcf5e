import { isAvailableAsync, requestReview } from "expo-store-review";

import { safely } from "../safely";
import type { StoreReview } from "./types";

export const storeReview: StoreReview = {
  request: () =>
    safely("store review", async () => {
      if (await isAvailableAsync()) await requestReview();
    }),
};
