import appsFlyer from "react-native-appsflyer";

import { settings } from "@/settings";

import { consentNotice } from "../consent";
import type { Attribution } from "./types";

const isOn = settings.appsflyerDevKey !== "";

/** The kit has no say in what the app does: whatever fails here goes to the console and no further. */
function log(error: unknown) {
  console.error("[appsflyer]", error);
}

async function quietly(run: () => unknown) {
  if (!isOn) return;
  try {
    await run();
  } catch (error) {
    log(error);
  }
}

const isRefused = () => consentNotice.isRefused("appsflyer");

async function tell(run: () => unknown) {
  if (!isRefused()) await quietly(run);
}

// Without a callback of ours the kit writes the answers to the console.
const setUserId = (id: string) => appsFlyer.setCustomerUserId(id, () => undefined);

/** The kit remembers both beyond this launch. */
function followConsent() {
  appsFlyer.anonymizeUser(isRefused(), () => undefined);
  if (isRefused()) setUserId("");
}

export const attribution: Attribution = {
  async start() {
    if (!isOn) return;
    // First: the start itself tells of the guest.
    await quietly(followConsent);
    await appsFlyer.initSdk({
      devKey: settings.appsflyerDevKey,
      appId: settings.appsflyerAppId,
      isDebug: false,
      onDeepLinkListener: true,
    });
  },
  followConsent: () => void quietly(followConsent),
  onLink(listener) {
    if (!isOn) return () => {};
    return appsFlyer.onDeepLink(({ deepLinkStatus, isDeferred, data }) =>
      // A link that the kit itself can't read arrives without any of these.
      listener({ status: deepLinkStatus ?? "ERROR", isDeferred: isDeferred === true, data: data ?? {} }),
    );
  },
  logEvent: (name, values) => tell(() => appsFlyer.logEvent(name, values)),
  setUserId: (id) => void tell(() => setUserId(id)),
  getDeviceId: () =>
    new Promise((resolve, reject) => {
      if (!isOn) return reject(new Error("This build has no attribution key"));
      appsFlyer.getAppsFlyerUID((error, id) => (error ? reject(error) : resolve(id)));
    }),
  sendPushPayload: (payload) => void tell(() => appsFlyer.sendPushNotificationData(payload, log)),
};
