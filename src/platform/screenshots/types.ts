export interface Screenshots {
  /** `listener` runs for each screenshot that the guest takes of the app. Returns the end of it. */
  subscribe(listener: () => void): () => void;
}
