/**
 * `npm run bench`: what the map search costs, as a table. Counts and sizes are exact; times depend on the machine and on
 * what else it does, and nothing fails over them. Arguments name parts. docs/performance.md says how to read it.
 */
import { mkdtempSync, readdirSync, readFileSync, rmSync } from "node:fs";
import os from "node:os";
import path from "node:path";
import { gzipSync } from "node:zlib";
import { chromium } from "playwright-core";
import { findBrowser } from "./browser.mjs";
import { BROWSER_APP, buildBrowserApp, command, run, startBackEnd, StepFailed } from "./steps.mjs";

const ROUNDS = 20;
/** Gzipped: an empty app with the same native kits. */
const EMPTY_PHONE_APP = 3.1;

const CARD = '[data-testid="MAP_SEARCH_LIST_ITEM_CARD"]';
const SMALL_CARD = '[data-testid^="MAP_SEARCH_MAP_VIEW_CARDS_LIST_ITEM_SMALL_CARD"]';

function print(rows) {
  const table = [["what", "measured", "aim"], ...rows];
  const widths = [0, 1, 2].map((column) => Math.max(...table.map((row) => row[column].length)));
  const line = (row) => `| ${row.map((text, column) => text.padEnd(widths[column])).join(" | ")} |`;
  const [head, ...body] = table.map(line);
  console.log([head, `| ${widths.map((width) => "-".repeat(width)).join(" | ")} |`, ...body].join("\n"));
}

/** The app after its first launch, with the search's results on the screen unless told not to wait. */
async function openApp({ browser, address }, { isWaiting = true } = {}) {
  const context = await browser.newContext({
    viewport: { width: 390, height: 844 },
    locale: "en-GB",
    hasTouch: true,
  });
  const page = await context.newPage();
  await page.addInitScript(prepare);
  await page.goto(address);
  if (isWaiting) {
    await page.waitForSelector(CARD);
    await page.waitForTimeout(2500);
  }
  const close = () => context.close();
  return { page, close, longestTask: () => page.evaluate(() => Math.max(0, ...window.longTasks.splice(0))) };
}

/** Runs in the page, before the app. */
function prepare() {
  localStorage.setItem("hasDoneOnboarding", "true");
  const consent = { vendors: {}, hasDisplayedDidomiConsent: true };
  localStorage.setItem("didomiConsentStore", JSON.stringify({ state: consent, version: 0 }));

  window.longTasks = [];
  new PerformanceObserver((list) => {
    window.longTasks.push(...list.getEntries().map((entry) => Math.round(entry.duration)));
  }).observe({ type: "longtask" });

  // React tells a developer tool of every commit. Which components it has drawn is marked on their nodes.
  window.drawn = { isCounting: false, rows: 0, cards: 0 };
  const PERFORMED_WORK = 1;
  const isRow = (props) => props && "showLumivaleBanner" in props;
  const isCard = (props) => props && "hotel" in props && "index" in props && "isFavorite" in props;
  function count(node) {
    for (let child = node.child; child; child = child.sibling) {
      // A part of the tree that wasn't drawn is taken over as it is.
      if (child.flags & PERFORMED_WORK && typeof child.type === "function") {
        if (isRow(child.memoizedProps)) window.drawn.rows += 1;
        if (isCard(child.memoizedProps)) window.drawn.cards += 1;
      }
      if (!child.alternate || child.child !== child.alternate.child) count(child);
    }
  }
  window.__REACT_DEVTOOLS_GLOBAL_HOOK__ = {
    supportsFiber: true,
    renderers: new Map(),
    inject: () => 1,
    checkDCE() {},
    onCommitFiberRoot: (_renderer, fiberRoot) => window.drawn.isCounting && count(fiberRoot.current),
    onPostCommitFiberRoot() {},
    onCommitFiberUnmount() {},
  };
}

const changeSearch = (page, change) =>
  page.evaluate((change) => {
    const { searchParams, setSearchParams } = window.zelmor.useSearchParamStore.getState();
    setSearchParams({ ...searchParams, ...change });
  }, change);

/** A browser tells of tasks from 50 ms on. */
const taskText = (duration) => (duration === 0 ? "under 50 ms" : `${duration} ms`);

const median = (values) => Math.round([...values].sort((a, b) => a - b)[Math.floor(values.length / 2)]);

const CITIES = ["france/ile-de-france/paris", "deutschland/berlin"];

/** From the answer's last byte to the frame after a change. Nothing on the screen can be kept: it is another city. */
async function measureAnswer(visit) {
  const { page, close, longestTask } = await openApp(visit);
  const measured = { list: [], cards: [], tasks: [] };
  for (const placeSlug of [...CITIES, ...CITIES, ...CITIES]) {
    await longestTask();
    const drawn = Promise.all([CARD, SMALL_CARD].map((selector) => page.evaluate(whenChanged, selector)));
    await changeSearch(page, { placeSlug });
    const [list, cards] = await drawn;
    const answered = await page.evaluate(
      () =>
        performance.getEntriesByType("resource").findLast(({ name }) => name.includes("/search/hotels"))
          .responseEnd,
    );
    measured.list.push(list - answered);
    measured.cards.push(cards - answered);
    await page.waitForTimeout(1500);
    measured.tasks.push(await longestTask());
  }
  await close();
  const { list, cards, tasks } = measured;
  return [
    ["30 hotels answered: list drawn", `${median(list)} ms`, "under 100 ms"],
    ["… the carousel too, still out of sight", `${median(cards)} ms`, "under 100 ms"],
    ["… longest task, the map's included", taskText(median(tasks)), "under 50 ms"],
  ];
}

/** Runs in the page: the time of the frame that shows another text in the first element found. */
function whenChanged(selector) {
  const getText = () => document.querySelector(selector)?.textContent;
  const before = getText();
  return new Promise((resolve) => {
    const observer = new MutationObserver(() => {
      if (getText() === before) return;
      observer.disconnect();
      requestAnimationFrame(() => setTimeout(() => resolve(performance.now())));
    });
    observer.observe(document.body, { childList: true, subtree: true, characterData: true });
  });
}

/** Counted in the marks that React leaves: exact, whatever the machine does. */
async function measureSelection(visit) {
  const { page, close } = await openApp(visit);
  const reset = () =>
    page.evaluate(() => Object.assign(window.drawn, { isCounting: true, rows: 0, cards: 0 }));
  const selected = () => page.locator(SMALL_CARD).first().textContent();
  let drawn = { rows: 0, cards: 0 };
  let count = 0;
  // The second marker is tapped with the list lowered: nothing else moves.
  for (const [x, y] of [
    [205, 332],
    [190, 245],
  ]) {
    const before = await selected();
    await reset();
    await page.mouse.click(x, y);
    await page.waitForTimeout(1500);
    if ((await selected()) !== before) count += 1;
    drawn = await page.evaluate(() => window.drawn);
  }
  await close();
  const measured = count === 0 ? "no marker was hit" : `${drawn.rows} rows, ${drawn.cards} cards drawn`;
  return [["Selecting a marker", measured, "0 rows; mounted cards that move"]];
}

async function measureScrolling(visit) {
  const { page, close, longestTask } = await openApp(visit);
  await changeSearch(page, { placeSlug: undefined, boundingBox: [10, 55, -5, 43] });
  await page.waitForTimeout(2500);
  await page.getByTestId("MAP_SEARCH_MODE_FILTER_DISPLAY_BUTTON").click();
  await page.waitForTimeout(1000);
  await page.mouse.move(200, 650);
  await longestTask();
  const seen = new Set();
  let mounted = 0;
  for (let turn = 0; turn < 400 && seen.size < 90; turn++) {
    await page.mouse.wheel(0, 300);
    await page.waitForTimeout(40);
    const names = await page.locator(`${CARD} [data-testid="MAP_SEARCH_LIST_ITEM_NAME"]`).allTextContents();
    names.forEach((name) => seen.add(name));
    mounted = Math.max(mounted, names.length);
  }
  const task = await longestTask();
  await close();
  return [
    [`Scrolling through ${seen.size} hotels`, `${mounted} rows mounted`, "at most 50"],
    ["… longest task", taskText(task), "under 50 ms"],
  ];
}

async function measureMemory(visit) {
  const { page, close } = await openApp(visit);
  const used = [];
  for (let round = 1; round <= ROUNDS; round++) {
    await changeSearch(page, { checkinDate: `2031-05-${String(round).padStart(2, "0")}` });
    await page.waitForResponse((response) => response.url().includes("/search/hotels"));
    await page.waitForTimeout(700);
    await page.locator(`${CARD} [data-testid="MAP_SEARCH_LIST_ITEM_NAME"]`).first().dispatchEvent("click");
    await page.waitForURL(/\/hotel\//);
    await page.waitForTimeout(300);
    await page.goBack();
    await page.waitForTimeout(700);
    if (round % 5 !== 0) continue;
    used.push(
      await page.evaluate(() => {
        globalThis.gc();
        return performance.memory.usedJSHeapSize / 1e6;
      }),
    );
  }
  await close();
  const sizes = used.map((size) => size.toFixed(0)).join(", ");
  return [[`${ROUNDS} rounds of search, hotel, back`, `${sizes} MB after every fifth`, "levels off"]];
}

const megabytes = (bytes) => (bytes / 1e6).toFixed(2);
const gzipped = (file) => gzipSync(readFileSync(file), { level: 9 }).length;

/** What `index.html` names, against what the app fetches while it runs. */
async function measureFirstDownload(visit) {
  const { page, close } = await openApp(visit);
  const loaded = await page.evaluate(() =>
    performance
      .getEntriesByType("resource")
      .map(({ name }) => new URL(name).pathname)
      .filter((name) => name.endsWith(".js")),
  );
  await close();
  const html = readFileSync(path.join(BROWSER_APP, "index.html"), "utf8");
  const sizeOf = (names) =>
    megabytes(names.reduce((sum, name) => sum + gzipped(path.join(BROWSER_APP, name)), 0));
  const first = loaded.filter((name) => html.includes(name));
  const later = loaded.filter((name) => !html.includes(name));
  return [
    [
      "First download in the browser, gzipped",
      `${sizeOf(first)} MB; the map's ${sizeOf(later)} MB come later`,
      "map and other languages later",
    ],
  ];
}

async function measurePhones() {
  const folder = mkdtempSync(path.join(os.tmpdir(), "zelmor-bench-"));
  try {
    await run("npx", [
      "expo",
      "export",
      "--platform",
      "android",
      "--platform",
      "ios",
      "--output-dir",
      folder,
    ]);
    const bundles = readdirSync(folder, { recursive: true })
      .map(String)
      .filter((name) => name.endsWith(".hbc"));
    return bundles.map((name) => {
      const size = gzipped(path.join(folder, name)) / 1e6;
      const system = name.includes("ios") ? "iOS" : "Android";
      return [
        `Script bundle for ${system}, gzipped`,
        `${size.toFixed(2)} MB, ${(size - EMPTY_PHONE_APP).toFixed(2)} above an empty app`,
        "at most 1 MB above",
      ];
    });
  } finally {
    rmSync(folder, { recursive: true, force: true });
  }
}

const PARTS = {
  answer: measureAnswer,
  selection: measureSelection,
  scrolling: measureScrolling,
  memory: measureMemory,
  download: measureFirstDownload,
  phones: measurePhones,
};

await command(async () => {
  const names = process.argv.slice(2);
  const unknown = names.filter((name) => !(name in PARTS));
  if (unknown.length > 0) {
    throw new StepFailed(
      `No part is named ${unknown.join(", ")}. There are: ${Object.keys(PARTS).join(", ")}.`,
    );
  }
  await buildBrowserApp();
  const backEnd = startBackEnd(["--app", BROWSER_APP, "--port", "4890"]);
  const address = await backEnd.address;
  const browser = await chromium.launch({
    executablePath: findBrowser(),
    // The map needs WebGL, which a machine without a graphics card draws in software.
    args: ["--use-angle=swiftshader", "--enable-unsafe-swiftshader", "--js-flags=--expose-gc"],
  });
  try {
    const rows = [];
    for (const [name, measure] of Object.entries(PARTS)) {
      if (names.length === 0 || names.includes(name)) rows.push(...(await measure({ browser, address })));
    }
    print(rows);
  } finally {
    await browser.close();
    backEnd.stop();
  }
});
