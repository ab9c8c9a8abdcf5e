import Braze from "@braze/react-native-sdk";

import { settings } from "@/settings";

import { consentNotice } from "../consent";
import { safely } from "../safely";
import type { Engagement, PushNotification } from "./types";

const isOn = settings.brazeApiKey !== "" && settings.brazeEndpoint !== "";

function call(name: string, run: () => void) {
  if (isOn) void safely(`engagement ${name}`, run);
}

function tell(name: string, run: () => void) {
  if (!consentNotice.isRefused("braze")) call(name, run);
}

const toNotification = (event: Braze.PushNotificationEvent): PushNotification => ({
  url: event.url || undefined,
  wasOpened: event.payload_type === "push_opened",
});

export const engagement: Engagement = {
  start: () => call("start", () => Braze.initialize(settings.brazeApiKey, settings.brazeEndpoint)),
  setUser: ({ id, email, firstName, lastName, phoneNumber }) =>
    tell("user", () => {
      Braze.changeUser(id);
      Braze.setEmail(email);
      Braze.setFirstName(firstName);
      Braze.setLastName(lastName);
      Braze.setPhoneNumber(phoneNumber);
    }),
  eraseUser: (id) =>
    call("erasing of the user", () => {
      Braze.changeUser(id);
      Braze.setEmail(null);
      Braze.setFirstName(null);
      Braze.setLastName(null);
      Braze.setPhoneNumber(null);
      Braze.requestImmediateDataFlush();
    }),
  registerPushToken: (token) => call("push token", () => Braze.registerPushToken(token)),
  flush: () => call("flush", () => Braze.requestImmediateDataFlush()),
  logEvent: (name, properties) => tell("event", () => Braze.logCustomEvent(name, properties)),
  logPurchase: ({ productId, price, currency, quantity, properties }) =>
    tell("purchase", () => Braze.logPurchase(productId, String(price), currency, quantity, properties)),
  getLaunchNotification: () =>
    new Promise((resolve) => {
      if (!isOn) return resolve(undefined);
      safely("engagement launch notification", () =>
        Braze.getInitialPushPayload((event) => resolve(event ? toNotification(event) : undefined)),
      );
    }),
  onPush(listener) {
    if (!isOn) return () => {};
    const subscription = Braze.addListener(Braze.Events.PUSH_NOTIFICATION_EVENT, (event) =>
      listener(toNotification(event)),
    );
    return () => subscription.remove();
  },
  showInAppMessages() {
    if (!isOn) return () => {};
    const subscription = Braze.subscribeToInAppMessage(true, () => undefined);
    return () => subscription?.remove();
  },
};
