import type { Journal } from "./types";

/** A phone sends to the services themselves; nothing is kept about a guest on the device. */
export const journal: Journal = {
  write() {},
  entries: () => [],
  clear() {},
};
