import * as Analytics from "@react-native-firebase/analytics";

import { hasFirebase } from "../firebase.native";
import { safely } from "../safely";
import type { AppAnalytics } from "./types";

function send(call: string, run: (analytics: Analytics.Analytics) => Promise<void>): Promise<void> {
  return safely(`app-analytics ${call}`, () => (hasFirebase() ? run(Analytics.getAnalytics()) : undefined));
}

/** A kit that collects nothing yet can't be relied on to keep it. */
let userId: string | null = null;
const sendUserId = () => send("user id", (analytics) => Analytics.setUserId(analytics, userId));

export const appAnalytics: AppAnalytics = {
  logEvent: (name, parameters) =>
    send("event", async (analytics) => Analytics.logEvent(analytics, name as string, parameters)),
  logScreenView: ({ screenName, screenClass }) =>
    send("screen view", (analytics) =>
      Analytics.logScreenView(analytics, { screen_name: screenName, screen_class: screenClass }),
    ),
  setUserId(id) {
    userId = id;
    return sendUserId();
  },
  async setCollectionEnabled(enabled) {
    await send("collection", (analytics) => Analytics.setAnalyticsCollectionEnabled(analytics, enabled));
    if (enabled && userId) await sendUserId();
  },
};
