import { browserLaunch } from "../browserLaunch";
import { consentNotice } from "../consent";
import { journal } from "../journal";
import type { Engagement, PushNotification } from "./types";

const SERVICE = "engagement";
const write = (name: string, payload?: unknown) => journal.write({ service: SERVICE, name, payload });

function tell(name: string, payload?: unknown) {
  if (!consentNotice.isRefused("braze")) write(name, payload);
}

/**
 * A notification can be played from a developer's console, as
 * `dispatchEvent(new CustomEvent("engagement-push", { detail: { url: "zelmor://account/bookings", wasOpened: true } }))`
 */
export const engagement: Engagement = {
  start: () => write("start"),
  setUser: (user) => tell("set-user", user),
  eraseUser: (id) => write("erase-user", { id }),
  registerPushToken: (token) => write("register-push-token", { token }),
  flush() {},
  logEvent: (name, properties) => tell(name, properties),
  logPurchase: (purchase) => tell("purchase", purchase),
  getLaunchNotification: async () => browserLaunch.notification,
  onPush(listener) {
    const deliver = (event: Event) => listener((event as CustomEvent<PushNotification>).detail);
    window.addEventListener("engagement-push", deliver);
    return () => window.removeEventListener("engagement-push", deliver);
  },
  showInAppMessages: () => () => {},
};
