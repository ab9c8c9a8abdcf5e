import * as Amplitude from "@amplitude/analytics-react-native";
import { SessionReplayPlugin } from "@amplitude/plugin-session-replay-react-native";

import { consentNotice } from "../consent";
import { safely } from "../safely";
import type { ProductAnalytics, UserPropertyChanges } from "./types";

function toIdentify({ set = {}, unset = [] }: UserPropertyChanges): Amplitude.Identify {
  const identify = new Amplitude.Identify();
  for (const [property, value] of Object.entries(set)) identify.set(property, value);
  for (const property of unset) identify.unset(property);
  return identify;
}

const wasRefused = consentNotice.isRefused("amplitude");
let isSilent = wasRefused;
/** Settles once the kit has taken up what came before its start. */
let started: Promise<void> | undefined;
let recorder: { plugin: SessionReplayPlugin; added: Promise<void> } | undefined;

function tell(call: string, run: () => unknown) {
  if (!isSilent) void safely(`product-analytics ${call}`, run);
}

/** Too early, it would cost the events that still wait for the start, and miss a recorder that is being set up. */
async function silenceKit() {
  await started;
  Amplitude.setOptOut(true);
  await recorder?.added;
  await recorder?.plugin.stop();
}

/** The kit keeps plugins and events that come before `start` and takes them up then. */
export const productAnalytics: ProductAnalytics = {
  async start(apiKey) {
    if (wasRefused) return;
    started = Amplitude.init(apiKey, undefined, {
      serverZone: "EU",
      trackingSessionEvents: !isSilent,
      disableCookies: true,
      // Android's id for advertising, which guests don't allow with the measuring of how they use the app.
      trackingOptions: { adid: false },
      // The kit would remember a "no" that the guest has taken back since.
      optOut: false,
    }).promise;
    await started;
    if (isSilent) await silenceKit();
  },
  optOut() {
    if (isSilent) return;
    isSilent = true;
    if (started) void safely("product-analytics opt-out", silenceKit);
  },
  addPlugin: (plugin) => Amplitude.add(plugin as Amplitude.Types.EnrichmentPlugin).promise,
  // The screens show names, addresses and booking numbers: no text is recorded.
  async startSessionReplay(sampleRate) {
    // Android's recorder needs a session, and one that joins sooner takes all that waits for the start with it.
    await started;
    if (isSilent) return;
    const plugin = new SessionReplayPlugin({
      sampleRate,
      privacyConfig: { maskLevel: "conservative" },
      // The settings of the service's own site would win over both.
      enableRemoteConfig: false,
    });
    recorder = { plugin, added: Amplitude.add(plugin).promise };
    await recorder.added;
  },
  track: (name, properties) => tell("event", () => Amplitude.track(name, properties).promise),
  identify: (changes) => tell("identify", () => Amplitude.identify(toIdentify(changes)).promise),
  setUserId: (id) => tell("user id", () => Amplitude.setUserId(id)),
  getDeviceId: () => (isSilent ? undefined : Amplitude.getDeviceId()),
  getSessionId: () => (isSilent ? undefined : Amplitude.getSessionId()),
  reset: () => tell("reset", () => Amplitude.reset()),
};
