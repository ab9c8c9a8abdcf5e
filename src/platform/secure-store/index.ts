import { browserStorage, SECURE_PREFIX } from "../browserStorage";
import type { SecureStore } from "./types";

/**
 * A browser has no store that page scripts can't read, so this one is NOT secure. It serves developers, who sign in
 * with invented accounts of the local back end; guests use the phone's own secure store.
 */
export const secureStore: SecureStore = {
  getItem: async (key) => browserStorage.getItem(SECURE_PREFIX + key),
  setItem: async (key, value) => browserStorage.setItem(SECURE_PREFIX + key, value),
  removeItem: async (key) => browserStorage.removeItem(SECURE_PREFIX + key),
};
