export interface NetworkReport {
  /** Null while the device can't tell; that counts as connected. */
  isConnected: boolean | null;
}

export interface NetworkStatus {
  /** Reports the state now and every change, until the returned function is called. */
  subscribe(listener: (report: NetworkReport) => void): () => void;
}
