import { journal } from "../journal";
import type { ShareSheet } from "./types";

export const shareSheet: ShareSheet = {
  async share(content) {
    journal.write({ service: "share-sheet", name: "share", payload: content });
    // Desktop browsers have no sheet: the journal is where the content went.
    if (!navigator.share) return "shared";
    try {
      await navigator.share({ title: content.title, text: content.message, url: content.url });
      return "shared";
    } catch (error) {
      if (error instanceof Error && error.name === "AbortError") return "dismissed";
      throw error;
    }
  },
};
