/** "active" while the guest sees the app. */
export type AppStateName = "active" | "background" | "inactive" | "unknown" | "extension";

export interface AppState {
  current(): AppStateName;
  /** Reports every change, until the returned function is called. */
  subscribe(listener: (state: AppStateName) => void): () => void;
  /** Tells when the guest is back in the app, until the returned function is called. */
  onReturn(listener: () => void): () => void;
}
