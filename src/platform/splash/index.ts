import type { Splash } from "./types";

/** The page shows the app's first drawing at once. */
export const splash: Splash = {
  hold() {},
  hide() {},
};
