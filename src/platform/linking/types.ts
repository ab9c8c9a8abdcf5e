export interface Linking {
  /** Opens an address outside the app: a page, an app store, a phone number, an e-mail. Rejects when nothing can. */
  open(address: string): Promise<void>;
  canOpen(address: string): Promise<boolean>;
  /** Opens the app's page in the system's settings. */
  openSettings(): Promise<void>;
}
