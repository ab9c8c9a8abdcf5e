import { consentNotice } from "../consent";
import { readDeveloperSwitches } from "../developerSwitches";
import { journal } from "../journal";
import type { AbClient, AbVariation } from "./types";
import { ownVisitorCode } from "./visitorCode";

const SERVICE = "ab-client";
const REFRESH_MS = 60 * 60 * 1000;

const UNKNOWN_FLAG: AbVariation = { variationKey: "off", experimentId: null };

let variations: Map<string, AbVariation> | undefined;
const listeners: (() => void)[] = [];

async function loadVariations() {
  const flags = Object.entries(await readDeveloperSwitches("flags"));
  // The file knows no experiments; each flag counts as one of its own.
  variations = new Map(
    flags.map(([key, variationKey], index) => [key, { variationKey, experimentId: index + 1 }]),
  );
}

function readyVariations(): Map<string, AbVariation> {
  if (!variations) throw new Error("The A/B client isn't ready");
  return variations;
}

function tell(name: string, payload: object) {
  if (!consentNotice.isRefused("kameleoon")) journal.write({ service: SERVICE, name, payload });
}

export const abClient: AbClient = {
  async initialize() {
    await loadVariations();
    setInterval(() => {
      loadVariations().then(
        () => listeners.forEach((listener) => listener()),
        (error: unknown) => console.warn("The A/B flags stay as they are:", error),
      );
    }, REFRESH_MS);
    return true;
  },
  onConfigurationUpdate(listener) {
    listeners.push(listener);
  },
  getVisitorCode: ownVisitorCode,
  getVariation({ visitorCode, featureKey, track }) {
    const variation = readyVariations().get(featureKey) ?? UNKNOWN_FLAG;
    if (track) tell("exposure", { visitorCode, featureKey, ...variation });
    return variation;
  },
  getVariations: () => new Map(readyVariations()),
  addData(visitorCode, item) {
    tell("data", { visitorCode, ...item });
  },
  flush() {},
  trackConversion(conversion) {
    tell("conversion", conversion);
  },
  setLegalConsent(visitorCode, consent) {
    journal.write({ service: SERVICE, name: "set-legal-consent", payload: { visitorCode, consent } });
  },
};
