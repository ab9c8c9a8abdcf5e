import { browserLaunch } from "../browserLaunch";
import { journal } from "../journal";
import type { Engagement, PushNotification } from "./types";

const SERVICE = "engagement";
const write = (name: string, payload?: unknown) => journal.write({ service: SERVICE, name, payload });

/**
 * A notification can be played from a developer's console, as
 * `dispatchEvent(new CustomEvent("engagement-push", { detail: { url: "zelmor://account/bookings", wasOpened: true } }))`
 */
export const engagement: Engagement = {
  start: () => write("start"),
  setUser: (user) => write("set-user", user),
  registerPushToken: (token) => write("register-push-token", { token }),
  flush() {},
  logEvent: (name, properties) => write(name, properties),
  logPurchase: (purchase) => write("purchase", purchase),
  getLaunchNotification: async () => browserLaunch.notification,
  onPush(listener) {
    const deliver = (event: Event) => listener((event as CustomEvent<PushNotification>).detail);
    window.addEventListener("engagement-push", deliver);
    return () => window.removeEventListener("engagement-push", deliver);
  },
  showInAppMessages: () => () => {},
};
