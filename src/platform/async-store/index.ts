import { browserStorage, FAST_PREFIX, SECURE_PREFIX } from "../browserStorage";
import type { AsyncStore } from "./types";

export const asyncStore: AsyncStore = {
  getItem: async (key) => browserStorage.getItem(key),
  setItem: async (key, value) => browserStorage.setItem(key, value),
  removeItem: async (key) => browserStorage.removeItem(key),
  getAllKeys: async () =>
    browserStorage
      .getAllKeys()
      .filter((key) => !key.startsWith(FAST_PREFIX) && !key.startsWith(SECURE_PREFIX)),
};
