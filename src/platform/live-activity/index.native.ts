import type { LiveActivity } from "./types";

/** Android has no such thing. */
export const liveActivity: LiveActivity = {
  show: async () => false,
  async end() {},
};
