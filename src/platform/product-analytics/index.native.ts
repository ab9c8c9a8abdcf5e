import * as Amplitude from "@amplitude/analytics-react-native";
import { SessionReplayPlugin } from "@amplitude/plugin-session-replay-react-native";

import { safely } from "../safely";
import type { ProductAnalytics, UserPropertyChanges } from "./types";

function toIdentify({ set = {}, unset = [] }: UserPropertyChanges): Amplitude.Identify {
  const identify = new Amplitude.Identify();
  for (const [property, value] of Object.entries(set)) identify.set(property, value);
  for (const property of unset) identify.unset(property);
  return identify;
}

/** The kit keeps plugins and events that come before `start` and takes them up then. */
export const productAnalytics: ProductAnalytics = {
  start: (apiKey) =>
    Amplitude.init(apiKey, undefined, {
      serverZone: "EU",
      trackingSessionEvents: true,
      disableCookies: true,
    }).promise,
  addPlugin: (plugin) => Amplitude.add(plugin as Amplitude.Types.EnrichmentPlugin).promise,
  // The screens show names, addresses and booking numbers: no text is recorded.
  startSessionReplay: (sampleRate) =>
    Amplitude.add(new SessionReplayPlugin({ sampleRate, privacyConfig: { maskLevel: "conservative" } }))
      .promise,
  track: (name, properties) =>
    void safely("product-analytics event", () => Amplitude.track(name, properties).promise),
  identify: (changes) =>
    void safely("product-analytics identify", () => Amplitude.identify(toIdentify(changes)).promise),
  setUserId: (id) => void safely("product-analytics user id", () => Amplitude.setUserId(id)),
  getDeviceId: () => Amplitude.getDeviceId(),
  getSessionId: () => Amplitude.getSessionId(),
  reset: () => void safely("product-analytics reset", () => Amplitude.reset()),
};
