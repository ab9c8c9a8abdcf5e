import { useStorage } from "@/services/storage/useStorage";

import { addToHistory, withoutName, type SearchHistoryEntry } from "./searchHistory";

const NO_ENTRIES: SearchHistoryEntry[] = [];

export function useSearchHistory() {
  const [stored, setStored] = useStorage("search_history", NO_ENTRIES);
  return {
    searchHistory: toList(stored),
    addHistoryItem: (entry: SearchHistoryEntry) =>
      setStored((history) => addToHistory(toList(history), entry)),
    /** Removes every destination of that name. */
    removeFromHistory: (placeName: string) => setStored((history) => withoutName(toList(history), placeName)),
  };
}

/** The device may hold any list under the key. */
const toList = (stored: SearchHistoryEntry[]) =>
  stored.filter((entry) => typeof entry.place_name === "string");
