import appsFlyer from "react-native-appsflyer";

import { settings } from "@/settings";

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

export const attribution: Attribution = {
  async start() {
    if (!isOn) return;
    await appsFlyer.initSdk({
      devKey: settings.appsflyerDevKey,
      appId: settings.appsflyerAppId,
      isDebug: false,
      onDeepLinkListener: true,
    });
  },
  onLink(listener) {
    if (!isOn) return () => {};
    return appsFlyer.onDeepLink(({ deepLinkStatus, isDeferred, data }) =>
      // A link that the kit itself can't read arrives without any of these.
      listener({ status: deepLinkStatus ?? "ERROR", isDeferred: isDeferred === true, data: data ?? {} }),
    );
  },
  logEvent: (name, values) => quietly(() => appsFlyer.logEvent(name, values)),
  // Without a callback of ours the kit writes the id to the console.
  setUserId: (id) => void quietly(() => appsFlyer.setCustomerUserId(id, () => undefined)),
  getDeviceId: () =>
    new Promise((resolve, reject) => {
      if (!isOn) return reject(new Error("This build has no attribution key"));
      appsFlyer.getAppsFlyerUID((error, id) => (error ? reject(error) : resolve(id)));
    }),
  sendPushPayload: (payload) => void quietly(() => appsFlyer.sendPushNotificationData(payload, log)),
};
