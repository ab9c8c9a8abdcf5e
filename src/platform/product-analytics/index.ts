import { browserStorage } from "../browserStorage";
import { consentNotice } from "../consent";
import { journal } from "../journal";
import type { EnrichmentPlugin, ProductAnalytics, ProductEvent } from "./types";

const SERVICE = "product-analytics";
const DEVICE_ID_KEY = "product-analytics/device-id";
const SESSION_ID = Date.now();

const wasRefused = consentNotice.isRefused("amplitude");
let isSilent = wasRefused;

function tell(name: string, payload?: unknown) {
  if (!isSilent) journal.write({ service: SERVICE, name, payload });
}

const plugins: EnrichmentPlugin[] = [];
let sending: Promise<void> = Promise.resolve();

async function enrich(event: ProductEvent): Promise<ProductEvent> {
  let enriched = event;
  for (const plugin of plugins) enriched = await plugin.execute(enriched);
  return enriched;
}

function newDeviceId(): string {
  const id = `browser-${Math.random().toString(36).slice(2)}`;
  browserStorage.setItem(DEVICE_ID_KEY, id);
  return id;
}

export const productAnalytics: ProductAnalytics = {
  async start() {
    if (!wasRefused) journal.write({ service: SERVICE, name: "start" });
  },
  optOut() {
    isSilent = true;
  },
  async addPlugin(plugin) {
    plugins.push(plugin);
    await plugin.setup();
  },
  async startSessionReplay(sampleRate) {
    tell("start-session-replay", { sampleRate });
  },
  track(name, properties) {
    if (isSilent) return;
    // One after the other: a slow plugin must not put the journal out of order.
    sending = sending
      .then(() => enrich({ event_type: name, event_properties: properties }))
      .then((event) => journal.write({ service: SERVICE, name, payload: event.event_properties }))
      .catch((error: unknown) => console.warn("A product event was lost:", error));
  },
  identify(changes) {
    tell("identify", changes);
  },
  setUserId(id) {
    tell("set-user-id", { id });
  },
  getDeviceId: () => (isSilent ? undefined : (browserStorage.getItem(DEVICE_ID_KEY) ?? newDeviceId())),
  getSessionId: () => (isSilent ? undefined : SESSION_ID),
  reset() {
    newDeviceId();
    tell("reset");
  },
};
