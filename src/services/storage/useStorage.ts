import { useSyncExternalStore } from "react";

import { storedValueOf, type StoredValue } from "./storedValue";

/**
 * A state that survives a restart: its value, `initial` until something is stored, and its setter. With a text as
 * initial value the stored content is taken as it is, else as JSON.
 */
export function useStorage<Value>(key: string, initial: Value): [Value, StoredValue<Value>["set"]] {
  const stored = storedValueOf(key, initial);
  return [useSyncExternalStore(stored.subscribe, stored.get, stored.get), stored.set];
}
