import { browserLaunch } from "../browserLaunch";
import { journal } from "../journal";
import type { Attribution, AttributionLink } from "./types";

const SERVICE = "attribution";
/**
 * Stands for a link that the service delivers, as from a developer's console:
 * `dispatchEvent(new CustomEvent("attribution-link", { detail: { status: "FOUND", isDeferred: false, data: {…} } }))`
 */
const LINK_EVENT = "attribution-link";

export const attribution: Attribution = {
  async start() {
    journal.write({ service: SERVICE, name: "start" });
    const { attributionLink: detail } = browserLaunch;
    if (detail) window.dispatchEvent(new CustomEvent(LINK_EVENT, { detail }));
  },
  onLink(listener) {
    const deliver = (event: Event) => listener((event as CustomEvent<AttributionLink>).detail);
    window.addEventListener(LINK_EVENT, deliver);
    return () => window.removeEventListener(LINK_EVENT, deliver);
  },
  async logEvent(name, values) {
    journal.write({ service: SERVICE, name, payload: values });
  },
  setUserId(id) {
    journal.write({ service: SERVICE, name: "set-user-id", payload: { id } });
  },
  getDeviceId: async () => "browser",
  sendPushPayload(payload) {
    journal.write({ service: SERVICE, name: "push-payload", payload });
  },
};
