import { browserStorage, FAST_PREFIX } from "../browserStorage";
import type { FastStore } from "./types";

export const fastStore: FastStore = {
  getItem: (key) => browserStorage.getItem(FAST_PREFIX + key),
  setItem: (key, value) => browserStorage.setItem(FAST_PREFIX + key, value),
  removeItem: (key) => browserStorage.removeItem(FAST_PREFIX + key),
};
