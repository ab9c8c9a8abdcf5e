import { browserLaunch } from "../browserLaunch";
import { consentNotice } from "../consent";
import { journal } from "../journal";
import type { Attribution, AttributionLink } from "./types";

const SERVICE = "attribution";
/**
 * Stands for a link that the service delivers, as from a developer's console:
 * `dispatchEvent(new CustomEvent("attribution-link", { detail: { status: "FOUND", isDeferred: false, data: {…} } }))`
 */
const LINK_EVENT = "attribution-link";

const isRefused = () => consentNotice.isRefused("appsflyer");

function tell(name: string, payload: unknown) {
  if (!isRefused()) journal.write({ service: SERVICE, name, payload });
}

function followConsent() {
  if (isRefused()) journal.write({ service: SERVICE, name: "anonymize-user" });
}

export const attribution: Attribution = {
  async start() {
    followConsent();
    journal.write({ service: SERVICE, name: "start" });
    const { attributionLink: detail } = browserLaunch;
    if (detail) window.dispatchEvent(new CustomEvent(LINK_EVENT, { detail }));
  },
  followConsent,
  onLink(listener) {
    const deliver = (event: Event) => listener((event as CustomEvent<AttributionLink>).detail);
    window.addEventListener(LINK_EVENT, deliver);
    return () => window.removeEventListener(LINK_EVENT, deliver);
  },
  async logEvent(name, values) {
    tell(name, values);
  },
  setUserId(id) {
    tell("set-user-id", { id });
  },
  getDeviceId: async () => "browser",
  sendPushPayload(payload) {
    tell("push-payload", payload);
  },
};
