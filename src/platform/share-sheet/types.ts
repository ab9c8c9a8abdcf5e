export interface ShareContent {
  title?: string;
  message?: string;
  url?: string;
}

export interface ShareSheet {
  /** "shared" when the guest chose a way to share, "dismissed" when not. Rejects when the sheet can't open. */
  share(content: ShareContent): Promise<"shared" | "dismissed">;
}
