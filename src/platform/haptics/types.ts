export interface Haptics {
  /** A light tap under the finger; resolves once played. Never fails. */
  lightImpact(): Promise<void>;
}
