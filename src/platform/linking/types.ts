export interface Linking {
  /** Opens an address outside the app: a page, an app store, a phone number, an e-mail. Rejects when nothing can. */
  open(address: string): Promise<void>;
  /** On phones only for the kinds of links that `app.config.ts` declares; of others it says no, or rejects. */
  canOpen(address: string): Promise<boolean>;
  /** Opens the app's page in the system's settings. */
  openSettings(): Promise<void>;
}
