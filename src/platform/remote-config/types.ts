/**
 * The service's active values: the last activated fetched value of a key, else its default.
 * `setMinimumFetchInterval`, `setDefaults` and `fetchAndActivate` reject when the service fails; reads never do.
 */
export interface RemoteConfigService {
  setMinimumFetchInterval(milliseconds: number): Promise<void>;
  setDefaults(defaults: Record<string, string>): Promise<void>;
  /** True when the fetch brought new values into use. */
  fetchAndActivate(): Promise<boolean>;
  /** "" for a key without a value. */
  getString(key: string): string;
  /** True for "1", "true", "t", "yes", "y" and "on", in any letter case. */
  getBoolean(key: string): boolean;
  getKeys(): string[];
}
