/** The browser's own storage behind the three stores; kept in memory where the browser refuses it. */
const memory = new Map<string, string>();

function pageStorage(): Storage | undefined {
  try {
    return globalThis.localStorage;
  } catch {
    // A browser that blocks storage throws at the mere mention of it.
    return undefined;
  }
}

export const browserStorage = {
  getItem(key: string): string | null {
    const storage = pageStorage();
    return storage ? storage.getItem(key) : (memory.get(key) ?? null);
  },
  setItem(key: string, value: string) {
    const storage = pageStorage();
    if (storage) storage.setItem(key, value);
    else memory.set(key, value);
  },
  removeItem(key: string) {
    pageStorage()?.removeItem(key);
    memory.delete(key);
  },
  getAllKeys(): string[] {
    const storage = pageStorage();
    return storage ? Object.keys(storage) : [...memory.keys()];
  },
};

/** The other stores' entries carry these; those of the asynchronous store stand under their plain keys. */
export const FAST_PREFIX = "fast/";
export const SECURE_PREFIX = "secure/";
