import { fastStore } from "../fast-store";
import type {
  ConsentNotice,
  ConsentPurpose,
  ConsentPurposeId,
  ConsentStatus,
  ConsentVendorId,
} from "./types";

/**
 * The app's own notice, the same on every target. It keeps the guest's answer in the fast store: a service that asks
 * while the app is still loading must not take a "no" for a missing answer.
 */
const STORAGE_KEY = "consent-notice";

const purposes: readonly ConsentPurpose[] = [
  {
    id: "audience_measurement",
    vendors: [
      { id: "google_analytics", name: "Google Analytics" },
      { id: "amplitude", name: "Amplitude" },
    ],
  },
  { id: "experience_improvement", vendors: [{ id: "kameleoon", name: "Kameleoon" }] },
  {
    id: "personalised_marketing",
    vendors: [
      { id: "braze", name: "Braze" },
      { id: "appsflyer", name: "AppsFlyer" },
    ],
  },
];
const purposeIds = purposes.map((purpose) => purpose.id);
const vendorIds = purposes.flatMap((purpose) => purpose.vendors.map((vendor) => vendor.id));

interface Answer {
  vendors: readonly string[];
  purposes: readonly string[];
}

const NO_ANSWER: Answer = { vendors: [], purposes: [] };

let language = "en";
let visible = false;
/** Of this launch; it holds even where the device's full storage can't keep it. */
let given: Answer | undefined;
const visibilityListeners = new Set<() => void>();
const consentListeners = new Set<() => void>();

function setVisible(next: boolean) {
  if (visible === next) return;
  visible = next;
  visibilityListeners.forEach((listener) => listener());
}

function listen(listeners: Set<() => void>, listener: () => void) {
  listeners.add(listener);
  return () => void listeners.delete(listener);
}

function answer(choice: { vendors: readonly ConsentVendorId[]; purposes: readonly ConsentPurposeId[] }) {
  given = choice;
  try {
    // An earlier answer must not come back at the next launch.
    fastStore.removeItem(STORAGE_KEY);
    fastStore.setItem(STORAGE_KEY, JSON.stringify(given));
  } catch (error) {
    console.warn("The answer to the consent notice can't be kept:", error);
  }
  setVisible(false);
  consentListeners.forEach((listener) => listener());
}

function readAnswer(): Answer | undefined {
  given ??= readStoredAnswer();
  return given;
}

/** Every service asks here: one that can't be read mustn't stop them all, and counts as none. */
function readStoredAnswer(): Answer | undefined {
  try {
    const stored = JSON.parse(fastStore.getItem(STORAGE_KEY) ?? "null") as Answer | null;
    return Array.isArray(stored?.vendors) && Array.isArray(stored.purposes) ? stored : undefined;
  } catch {
    return undefined;
  }
}

export const consentNotice: ConsentNotice = {
  start(options) {
    language = options.language;
  },
  getLanguage: () => language,

  present: () => setVisible(true),
  dismiss: () => setVisible(false),
  isVisible: () => visible,
  onVisibilityChange: (listener) => listen(visibilityListeners, listener),

  async getStatus(): Promise<ConsentStatus> {
    const allowed = readAnswer() ?? NO_ANSWER;
    return {
      vendors: vendorIds.map((id) => ({ id, enabled: allowed.vendors.includes(id) })),
      purposes: purposeIds.map((id) => ({ id, enabled: allowed.purposes.includes(id) })),
    };
  },
  isRefused(vendor) {
    const allowed = readAnswer();
    return allowed !== undefined && !allowed.vendors.includes(vendor);
  },
  onConsentChanged: (listener) => listen(consentListeners, listener),

  purposes,
  acceptAll: () => answer({ vendors: vendorIds, purposes: purposeIds }),
  declineAll: () => answer({ vendors: [], purposes: [] }),
  choose: answer,
};
