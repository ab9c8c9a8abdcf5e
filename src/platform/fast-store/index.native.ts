import { createMMKV } from "react-native-mmkv";

import type { FastStore } from "./types";

const storage = createMMKV();

export const fastStore: FastStore = {
  getItem: (key) => storage.getString(key) ?? null,
  setItem: (key, value) => storage.set(key, value),
  removeItem: (key) => void storage.remove(key),
};
