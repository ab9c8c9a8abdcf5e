/** Small texts that only this app on this device can read. Every call rejects when the store fails. */
export interface SecureStore {
  /** Keys hold letters, digits, ".", "-" and "_" only. */
  getItem(key: string): Promise<string | null>;
  setItem(key: string, value: string): Promise<void>;
  removeItem(key: string): Promise<void>;
}
