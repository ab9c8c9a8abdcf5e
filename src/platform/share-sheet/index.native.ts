import { Platform, Share } from "react-native";

import type { ShareContent, ShareSheet } from "./types";

/** Android's sheet takes one text and knows no address of its own. */
function toAndroidMessage({ message, url }: ShareContent): string {
  if (!message || !url) return message ?? url ?? "";
  return message.includes(url) ? message : `${message} ${url}`;
}

export const shareSheet: ShareSheet = {
  async share(content) {
    const { title, message, url } = content;
    const { action } = await Share.share(
      Platform.OS === "android"
        ? { title, message: toAndroidMessage(content) }
        : url
          ? { title, message, url }
          : { title, message: message ?? "" },
      { dialogTitle: title },
    );
    // Android says "shared" as soon as the sheet is open.
    if (Platform.OS === "android") return "unknown";
    return action === Share.dismissedAction ? "dismissed" : "shared";
  },
};
