/**
 * What the browser build would have sent to the outside services, in order. Developers and journeys read it at
 * `window.__journal`.
 */
import type { Journal, JournalEntry } from "./types";

const MOST_ENTRIES = 2000;
const entries: JournalEntry[] = [];

export const journal: Journal = {
  write(entry) {
    entries.push(entry);
    if (entries.length > MOST_ENTRIES) entries.shift();
  },
  entries: () => [...entries],
  clear() {
    entries.length = 0;
  },
};

(globalThis as { __journal?: Journal }).__journal = journal;
