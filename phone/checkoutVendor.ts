/**
 * The native side of the checkout vendor's kit, whose own script runs in these tests, and what a phone makes of it. As the
 * kit's `android/` and `ios/` have it: every part sends by one channel, without saying which it is. On Android the card form
 * is an activity of its own, under which the app's timers run only for a task. All other sheets belong to the app's own
 * activity: one that opens or closes while that is out of sight ends the app. A step that comes then gets lost on both phones.
 */
import { AppRegistry, DeviceEventEmitter, NativeModules, Platform } from "react-native";

import { switchApp } from "./appState";

const IS_ANDROID = Platform.OS === "android";
const PARTS = ["AdyenDropIn", "AdyenInstant", "AdyenGooglePay", "AdyenApplePay"] as const;
type Part = (typeof PARTS)[number];

const EVENTS = ["didSubmitCallback", "didFailCallback", "didProvideCallback", "didCompleteCallback"];

interface Page {
  part: Part;
  method?: string;
  /** The step that the server asked for. */
  step?: string;
}

const listeners = new Map<Part, number>();
const tasks = new Set<number>();
let lastTask = 0;
let isElsewhere = false;
/** What the kit closes when its provider goes. */
let current: Part | undefined;
/** Google has said whether the guest can pay there. */
let isGoogleAsked = false;
/** An iPhone's part for all methods without one of their own takes steps until its own `hide`, whatever was closed before. */
let instant: Page | undefined;
/** An iPhone's next page opens over the last one, also over one that has closed by itself, and then isn't seen. */
let isOverClosed = false;

export const phone = {
  /** What the vendor has open. */
  page: undefined as Page | undefined,
  openings: [] as string[],
  /** What has ended the app. */
  crashes: [] as string[],
  /** How long Google takes for its first answer. */
  googleTime: 0,

  startAnew() {
    change(() => {
      isElsewhere = false;
      isOverClosed = false;
      phone.page = undefined;
    });
    phone.openings = [];
    phone.crashes = [];
    phone.googleTime = 0;
    isGoogleAsked = false;
  },

  runsTimers: () => !isOutOfSight() || tasks.size > 0,

  /** The guest opens another app, locks the phone, and comes back. */
  leave: () => change(() => (isElsewhere = true)),
  comeBack: () => change(() => (isElsewhere = false)),

  /** The bank's page leads to the bank's app. An iPhone closes it then, and tells nobody. */
  enterBankApp: () =>
    change(() => {
      isElsewhere = true;
      if (IS_ANDROID) return;
      isOverClosed = true;
      phone.page = undefined;
    }),

  submit: () => send("didSubmitCallback", { paymentData: { paymentMethod: { type: phone.page!.method } } }),

  /** Only an open page hears of the way back from its bank. */
  bringResult(redirectResult: string) {
    if (phone.page?.step === "redirect") send("didProvideCallback", { details: { redirectResult } });
  },

  /** The guest closes the vendor's page. Only an activity goes by itself. */
  close() {
    const sender = phone.page!.part;
    if (isActivity(sender)) change(() => (phone.page = undefined));
    send("didFailCallback", { errorCode: "canceledByShopper", message: "" }, sender);
  },

  /** On Android a link or a notification opens the app's own activity, and the system ends the card form over it. */
  openApp() {
    change(() => (phone.page = undefined));
    send("didFailCallback", { errorCode: "unknown", message: "DropIn result is null" });
  },
};

const isActivity = (part: Part | undefined) => IS_ANDROID && part === "AdyenDropIn";

function isOutOfSight(): boolean {
  return isElsewhere || isActivity(phone.page?.part);
}

function change(act: () => void): void {
  act();
  switchApp(isOutOfSight() ? "background" : "active");
}

function send(event: string, body: object, sender = phone.page?.part): void {
  // An iPhone's module keeps silent while nobody listens to it.
  if (IS_ANDROID || (sender && listeners.get(sender))) DeviceEventEmitter.emit(event, body);
}

/** Whether the app is still there. */
function survives(part: Part, deed: string): boolean {
  const isEnd = IS_ANDROID && !isActivity(part) && isOutOfSight();
  if (isEnd) phone.crashes.push(`${part} ${deed} out of sight`);
  return !isEnd;
}

async function askGoogle(): Promise<boolean> {
  if (!isGoogleAsked) await new Promise((resolve) => setTimeout(resolve, phone.googleTime));
  return (isGoogleAsked = true);
}

const count = (part: Part, change: number) => void listeners.set(part, (listeners.get(part) ?? 0) + change);

const buildPart = (part: Part) => ({
  getConstants: () => ({ supportedEvents: EVENTS }),
  addListener: () => count(part, 1),
  removeListeners: (removed: number) => count(part, -removed),

  isAvailable: askGoogle,

  /** Google's sheet opens once Google has answered, whoever is still there. */
  async open({ paymentMethods }: { paymentMethods: { type: string }[] }) {
    if (part === "AdyenGooglePay") await askGoogle();
    if (!survives(part, "opened") || isOverClosed) return;
    const wallet = { AdyenGooglePay: "googlepay", AdyenApplePay: "applepay" }[part as string];
    const method = wallet ?? paymentMethods[0]?.type;
    phone.openings.push(`${part} ${method}`);
    current = part;
    if (isActivity(part)) {
      tasks.add(++lastTask);
      (AppRegistry as unknown as TaskRunner).startHeadlessTask(lastTask, "ADYEN_DROPIN_TASK", {});
    }
    const page = { part, method };
    if (part === "AdyenInstant") instant = page;
    change(() => (phone.page = page));
  },

  handle(action: { type: string }) {
    const page = IS_ANDROID || part !== "AdyenInstant" ? phone.page : instant;
    if (page?.part !== part || (!isActivity(part) && isOutOfSight())) return;
    phone.page = { ...page, step: action.type };
  },

  hide(isPaid: boolean) {
    current = undefined;
    isOverClosed = false;
    if (part === "AdyenInstant") instant = undefined;
    if (isActivity(part)) tasks.clear();
    if (phone.page?.part !== part || !survives(part, "closed")) return;
    change(() => (phone.page = undefined));
    if (isActivity(part) && !isPaid) send("didFailCallback", { errorCode: "unknown", message: "" }, part);
  },
});

interface TaskRunner {
  startHeadlessTask(id: number, key: string, data: object): void;
}

const parts = Object.fromEntries(PARTS.map((part) => [part, buildPart(part)]));

const silent = { getConstants: () => ({}), addListener() {}, removeListeners() {} };

Object.assign(NativeModules, parts, {
  AdyenAction: silent,
  AdyenCSE: silent,
  SessionHelper: { ...silent, hide: (isPaid: boolean) => current && parts[current]!.hide(isPaid) },
  // Dropping the listeners of one part makes Android forget what is open, and iPhones close it.
  AdyenComponentBus: {
    ...silent,
    unsubscribe() {
      current = undefined;
      if (!IS_ANDROID) phone.page = undefined;
    },
  },
  HeadlessJsTaskSupport: { notifyTaskFinished: (id: number) => void tasks.delete(id) },
});
