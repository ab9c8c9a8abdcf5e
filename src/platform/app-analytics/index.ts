import { browserStorage } from "../browserStorage";
import { journal } from "../journal";
import type { AppAnalytics } from "./types";

const SERVICE = "app-analytics";

const COLLECTS_KEY = "app-analytics/collects";

let userId: string | null = null;

function tell(name: string, payload: unknown) {
  if (browserStorage.getItem(COLLECTS_KEY)) journal.write({ service: SERVICE, name, payload });
}

export const appAnalytics: AppAnalytics = {
  async logEvent(name, parameters) {
    tell(name, parameters);
  },
  async logScreenView({ screenName, screenClass }) {
    tell("screen_view", { screen_name: screenName, screen_class: screenClass });
  },
  async setUserId(id) {
    userId = id;
    tell("set-user-id", { id });
  },
  async setCollectionEnabled(enabled) {
    journal.write({ service: SERVICE, name: "set-collection-enabled", payload: { enabled } });
    if (!enabled) return browserStorage.removeItem(COLLECTS_KEY);
    browserStorage.setItem(COLLECTS_KEY, "yes");
    if (userId) tell("set-user-id", { id: userId });
  },
};
