import { addScreenshotListener } from "expo-screen-capture";

import type { Screenshots } from "./types";

/** Android tells of them from version 14 on; before, an app would have to read the guest's pictures. */
export const screenshots: Screenshots = {
  subscribe(listener) {
    const subscription = addScreenshotListener(listener);
    return () => subscription.remove();
  },
};
