/**
 * A journey: what a guest does, in Chromium at phone size, against a local back end of its own.
 *
 * It fails on any console error or crash that it didn't expect, and leaves a screenshot in e2e/results.
 */
import { mkdirSync } from "node:fs";
import path from "node:path";
import { after, test } from "node:test";

import { chromium, type Browser, type BrowserContextOptions, type Page } from "playwright-core";

import { listenOnFreePort } from "../backend/listen";
import { createBackend } from "../backend/server";
import type { Switch } from "../backend/switches";
import { findBrowser } from "../scripts/browser.mjs";

const RESULTS = path.join(__dirname, "results");
const BROWSER_APP = path.join(__dirname, "..", "dist", "browser");

/** What a guest can book depends on day and hour: a journey doesn't depend on when and where it runs. */
const TIME_ZONE = "Europe/Paris";
process.env.TZ = TIME_ZONE;
const TUESDAY_MORNING = "2026-06-16T09:00";

export interface JournalEntry {
  service: string;
  name: string;
  payload?: unknown;
}

export interface Journey {
  page: Page;
  /** The app's address, without a slash at its end. */
  address: string;
  /** What browser and back end take for the present moment; their clocks run on together. */
  now(): Date;
  /** Opens the app at a path; the first launch is behind it unless `isFirstLaunch`. */
  open(path?: string, options?: { isFirstLaunch?: boolean }): Promise<void>;
  /** The guest leaves the open app and looks at it again so many hours later. */
  comeBackAfter(hours: number): Promise<void>;
  /** Makes the back end slow, failing, refusing or unreachable for a path. */
  switchOn(entry: Switch): Promise<void>;
  switchesOff(): Promise<void>;
  /** The requests that the back end received, newest last. */
  received(path?: string): Promise<ReceivedRequest[]>;
  /** What the app sent to outside services. */
  journal(service?: string): Promise<JournalEntry[]>;
  /** Console errors that the journey provokes on purpose. */
  expectErrors(...patterns: RegExp[]): void;
}

export interface ReceivedRequest {
  method: string;
  path: string;
  headers: Record<string, string>;
  query: Record<string, unknown>;
  body: unknown;
}

/** What a device holds after a first launch: the onboarding done, the consent notice answered. */
function rememberFirstLaunch() {
  // Pages of other sites, shown inside the app, have nothing to remember.
  if (window !== window.top || localStorage.getItem("hasDoneOnboarding")) return;
  localStorage.setItem("hasDoneOnboarding", "true");
  const consent = { vendors: { google_analytics: true, kameleoon: true }, hasDisplayedDidomiConsent: true };
  localStorage.setItem("didomiConsentStore", JSON.stringify({ state: consent, version: 0 }));
  localStorage.setItem("app-analytics/collects", "yes");
}

/**
 * Moves what the page takes for the present; its timers and frames stay the browser's own. All functions are methods,
 * since `tsx` names others with a helper that the page lacks.
 */
function moveClock(ms: number) {
  window.Date = new Proxy(Date, {
    construct(date, values, newTarget) {
      return Reflect.construct(date, values.length > 0 ? values : [date.now() + ms], newTarget) as Date;
    },
    apply(date) {
      return new date(date.now() + ms).toString();
    },
    get(date, name) {
      return name === "now" ? () => date.now() + ms : (Reflect.get(date, name) as unknown);
    },
  });
}

/** What the page hears when the guest turns to another app, and comes back. */
function setVisibility(state: "hidden" | "visible") {
  Object.defineProperty(document, "visibilityState", { configurable: true, value: state });
  document.dispatchEvent(new Event("visibilitychange"));
}

let browser: Promise<Browser> | undefined;

function launchBrowser(): Promise<Browser> {
  browser ??= chromium.launch({
    executablePath: findBrowser(),
    // The map needs WebGL, which a machine without a graphics card draws in software; the pages themselves cost less without.
    args: [
      "--use-angle=swiftshader",
      "--enable-unsafe-swiftshader",
      "--disable-gpu-compositing",
      "--disable-background-networking",
      // Each page would bring a hidden one for the address bar, which costs more than some of the app's own. Replaces playwright's
      // list, of which only this one matters here.
      "--disable-features=WebUIOmniboxPopup,WebUIOmniboxAimPopup,PaintHolding",
      // The other cores have journeys of their own.
      "--js-flags=--single-threaded",
    ],
  });
  return browser;
}

after(async () => (await browser)?.close());

export function journey(
  name: string,
  walk: (journey: Journey) => Promise<void>,
  /** `at`: the time in Paris at which it begins, as "yyyy-MM-ddTHH:mm". */
  { at = TUESDAY_MORNING, ...options }: BrowserContextOptions & { at?: string } = {},
) {
  test(name, { timeout: 120_000 }, async () => {
    let movedBy = Date.parse(at) - Date.now();
    const now = () => new Date(Date.now() + movedBy);
    const backend = await createBackend({ appFolder: BROWSER_APP, now });
    // Above the ports that Chromium refuses.
    const address = await listenOnFreePort(backend, { port: 10_100 + Math.floor(Math.random() * 20_000) });
    const context = await (
      await launchBrowser()
    ).newContext({
      viewport: { width: 390, height: 844 },
      locale: "en-GB",
      timezoneId: TIME_ZONE,
      hasTouch: true,
      ...options,
    });
    await context.addInitScript(moveClock, movedBy);
    const page = await context.newPage();
    page.setDefaultTimeout(30_000);
    const errors: string[] = [];
    const expected: RegExp[] = [];
    page.on("console", (message) => {
      if (message.type() === "error") errors.push(`${message.text()} ${message.location().url}`);
    });
    page.on("pageerror", (error) => errors.push(String(error.stack ?? error)));

    const developer = async (method: string, path: string, body?: unknown) => {
      const answer = await fetch(`${address}/_dev${path}`, {
        method,
        headers: body === undefined ? {} : { "content-type": "application/json" },
        body: body === undefined ? undefined : JSON.stringify(body),
      });
      if (!answer.ok) throw new Error(`${method} /_dev${path}: ${answer.status} ${await answer.text()}`);
      return answer.status === 204 ? undefined : answer.json();
    };

    try {
      await walk({
        page,
        address,
        now,
        async open(path = "/", { isFirstLaunch = false } = {}) {
          if (!isFirstLaunch) {
            await page.addInitScript(rememberFirstLaunch);
          }
          await page.goto(`${address}${path}`);
        },
        async comeBackAfter(hours) {
          const ms = hours * 3_600_000;
          await page.evaluate(setVisibility, "hidden" as const);
          movedBy += ms;
          await page.evaluate(moveClock, ms);
          await context.addInitScript(moveClock, ms);
          await page.evaluate(setVisibility, "visible" as const);
        },
        switchOn: async (entry) => void (await developer("POST", "/switches", entry)),
        switchesOff: async () => void (await developer("DELETE", "/switches")),
        received: (path) =>
          developer("GET", `/echo${path ? `?path=${encodeURIComponent(path)}` : ""}`) as never,
        journal: (service) =>
          page.evaluate((wanted) => {
            const entries = (
              window as unknown as { __journal: { entries(): JournalEntry[] } }
            ).__journal.entries();
            return entries.filter((entry) => !wanted || entry.service === wanted);
          }, service),
        expectErrors: (...patterns) => void expected.push(...patterns),
      });
      const unexpected = errors.filter((error) => !expected.some((pattern) => pattern.test(error)));
      if (unexpected.length > 0) throw new Error(`The console shows errors:\n${unexpected.join("\n")}`);
    } catch (error) {
      mkdirSync(RESULTS, { recursive: true });
      const picture = path.join(RESULTS, `${name.replace(/[^a-z0-9]+/gi, "-").toLowerCase()}.png`);
      await page.screenshot({ path: picture }).catch(() => undefined);
      console.error(`Screenshot: ${path.relative(process.cwd(), picture)}\nConsole: ${errors.join("\n")}`);
      throw error;
    } finally {
      await context.close();
      await backend.close();
    }
  });
}
