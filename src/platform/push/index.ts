import { journal } from "../journal";
import type { Push } from "./types";

export const push: Push = {
  getDeviceToken: async () => "browser",
  async setChannel(channel) {
    journal.write({ service: "push", name: "set-channel", payload: channel });
  },
};
