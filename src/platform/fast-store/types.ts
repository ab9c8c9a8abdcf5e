/** Texts that survive a restart and are read and written at once. */
export interface FastStore {
  getItem(key: string): string | null;
  setItem(key: string, value: string): void;
  removeItem(key: string): void;
}
