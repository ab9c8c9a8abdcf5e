import { journal } from "../journal";
import type { StoreReview } from "./types";

export const storeReview: StoreReview = {
  async request() {
    journal.write({ service: "store-review", name: "request" });
  },
};
