import { journal } from "../journal";
import type { AppAnalytics } from "./types";

const SERVICE = "app-analytics";

export const appAnalytics: AppAnalytics = {
  async logEvent(name, parameters) {
    journal.write({ service: SERVICE, name, payload: parameters });
  },
  async logScreenView({ screenName, screenClass }) {
    const payload = { screen_name: screenName, screen_class: screenClass };
    journal.write({ service: SERVICE, name: "screen_view", payload });
  },
  async setUserId(id) {
    journal.write({ service: SERVICE, name: "set-user-id", payload: { id } });
  },
  async setCollectionEnabled(enabled) {
    journal.write({ service: SERVICE, name: "set-collection-enabled", payload: { enabled } });
  },
};
