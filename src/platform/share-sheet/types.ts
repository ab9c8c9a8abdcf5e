export interface ShareContent {
  title?: string;
  message?: string;
  url?: string;
}

export interface ShareSheet {
  /**
   * "shared" when the guest chose a way to share, "dismissed" when not, "unknown" where the system doesn't tell.
   * Rejects when the sheet can't open.
   */
  share(content: ShareContent): Promise<"shared" | "dismissed" | "unknown">;
}
