/** What the bench measures. Each part gives rows of the table: what, the measured value, the aim. */
import { readFileSync } from "node:fs";
import path from "node:path";
import { gzipSync } from "node:zlib";

import { CARD, changeSearch, logIn, openApp, whenChanged, whenDrawn } from "./benchPage.mjs";
import { measureRoad } from "./benchRoad.mjs";
import { BROWSER_APP, startAndroid, withPhoneBundles } from "./steps.mjs";

const ROUNDS = 20;

const SMALL_CARD = '[data-testid^="MAP_SEARCH_MAP_VIEW_CARDS_LIST_ITEM_SMALL_CARD"]';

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

/** When the last byte of the answers came whose addresses fit. */
const answeredAt = (page, address) =>
  page.evaluate(
    (pattern) =>
      Math.max(
        ...performance
          .getEntriesByType("resource")
          .filter(({ name }) => pattern.test(name))
          .map(({ responseEnd }) => responseEnd),
      ),
    address,
  );

const HOTEL_PAGE = '[data-testid="HOTEL_VIEW_SCROLL_VIEW"]';
/** Stands near the end of the page. */
const HOTEL_SECTIONS = `${HOTEL_PAGE} [data-testid="HOTELVIEW_EQUIPMENT_CONTAINER"]`;

/** From the last byte of hotel and calendar to the page beneath its skeleton, then down the page and up again. */
async function measureHotel(visit) {
  const { page, close, longestTask } = await openApp(visit);
  const measured = { top: [], rest: [], tasks: [], scrolling: [] };
  let redrawn = 0;
  for (let visited = 0; visited < 6; visited++) {
    await longestTask();
    await page.evaluate(() => performance.clearResourceTimings());
    const drawn = Promise.all(
      [HOTEL_PAGE, HOTEL_SECTIONS].map((selector) => page.evaluate(whenDrawn, selector)),
    );
    // The list always has the first two.
    await page
      .locator(`${CARD} [data-testid="MAP_SEARCH_LIST_ITEM_NAME"]`)
      .nth(visited % 2)
      .dispatchEvent("click");
    const [top, rest] = await drawn;
    const answered = await answeredAt(page, /\/website\/hotels\/|calendar\/availabilities$/);
    measured.top.push(top - answered);
    measured.rest.push(rest - answered);
    await page.waitForTimeout(1500);
    measured.tasks.push(await longestTask());

    await page.evaluate(() => Object.assign(window.drawn, { isCounting: true, sections: 0 }));
    await page.mouse.move(200, 600);
    for (let turn = 0; turn < 60; turn++) {
      await page.mouse.wheel(0, turn < 30 ? 200 : -200);
      await page.waitForTimeout(30);
    }
    redrawn = Math.max(redrawn, await page.evaluate(() => window.drawn.sections));
    measured.scrolling.push(await longestTask());
    await page.evaluate(() => Object.assign(window.drawn, { isCounting: false }));
    await page.goBack();
    await page.waitForSelector(HOTEL_PAGE, { state: "detached" });
    await page.waitForTimeout(700);
  }
  await close();
  const { top, rest, tasks, scrolling } = measured;
  return [
    ["Hotel answered: top of its page drawn", `${median(top)} ms`, "under 100 ms"],
    ["… the whole page", `${median(rest)} ms`, "under 100 ms"],
    ["… longest task", taskText(median(tasks)), "under 50 ms"],
    ["Scrolling through the hotel page", `${redrawn} parts of sections drawn`, "0"],
    ["… longest task", taskText(median(scrolling)), "under 50 ms"],
  ];
}

const BOOKING_PAGE = '[data-testid="BOOKING_DETAILS_PAGE"]';

/** Both lists whole, down and up again; then from the last byte of a booking to the frame that shows its page. */
async function measureBookings(visit) {
  const { page, close, longestTask } = await openApp(visit);
  await logIn(page, visit.address, "camille@zelmor.example");
  await page.getByTestId("BOTTOM_TAB_LABEL-Reservations").click();
  const more = page.getByRole("button", { name: "View more" });
  await more.first().waitFor();
  while ((await more.count()) > 0) {
    await more.first().click();
    await page.waitForTimeout(1000);
  }
  const scrolling = [];
  await page.mouse.move(200, 600);
  for (const way of [1, -1, 1, -1]) {
    await longestTask();
    for (let turn = 0; turn < 60; turn++) {
      await page.mouse.wheel(0, way * 200);
      await page.waitForTimeout(30);
    }
    scrolling.push(await longestTask());
  }

  const cards = page.getByRole("link").filter({ hasText: /\d\d [A-Z][a-z]+ \d{4}/ });
  const opening = [];
  const tasks = [];
  for (let visited = 0; visited < 6; visited++) {
    await longestTask();
    await page.evaluate(() => performance.clearResourceTimings());
    const [drawn] = await Promise.all([
      page.evaluate(whenDrawn, BOOKING_PAGE),
      cards.nth(visited % 2).dispatchEvent("click"),
    ]);
    opening.push(drawn - (await answeredAt(page, /\/tunnel\/booking\//)));
    await page.waitForTimeout(1500);
    tasks.push(await longestTask());
    await page.goBack();
    await page.waitForSelector(BOOKING_PAGE, { state: "detached" });
    await page.waitForTimeout(700);
  }
  await close();
  return [
    ["Booking answered: its page drawn", `${median(opening)} ms`, "under 100 ms"],
    ["… longest task", taskText(median(tasks)), "under 50 ms"],
    [
      "Scrolling through both lists of bookings: longest task",
      taskText(Math.max(...scrolling)),
      "under 50 ms",
    ],
  ];
}

/** From the last byte of all that the home page asks for to the frame without its skeleton, then down the page and up. */
async function measureHome(visit) {
  const measured = { ready: [], tasks: [], scrolling: [] };
  const repeated = new Set();
  for (let visited = 0; visited < 5; visited++) {
    const { page, close, longestTask } = await openApp(visit, {
      flags: { new_home_page: "on" },
      first: '[data-testid="home-page"]',
    });
    const { opened, ready, requests } = await page.evaluate(() => ({
      opened: window.seen["home-page"].from,
      ready: window.seen["home-skeleton"].until,
      requests: performance
        .getEntriesByType("resource")
        .filter(({ name }) => name.includes("/website/"))
        .map(({ name, responseEnd }) => ({ name, responseEnd })),
    }));
    const answered = Math.max(...requests.map(({ responseEnd }) => responseEnd));
    measured.ready.push(ready - answered);
    // The skeleton comes with the tabs, whose launch every first screen has.
    measured.tasks.push(await longestTask(opened));
    const names = requests.map(({ name }) => new URL(name).pathname);
    names.filter((name, index) => names.indexOf(name) < index).forEach((name) => repeated.add(name));

    await page.mouse.move(200, 600);
    for (let turn = 0; turn < 40; turn++) {
      await page.mouse.wheel(0, turn < 20 ? 150 : -150);
      await page.waitForTimeout(30);
    }
    for (let turn = 0; turn < 20; turn++) {
      await page.mouse.wheel(150, 0);
      await page.waitForTimeout(30);
    }
    measured.scrolling.push(await longestTask());
    await close();
  }
  return [
    ["Home page answered: ready to read", `${median(measured.ready)} ms`, "under 100 ms"],
    ["… longest task", taskText(median(measured.tasks)), "under 50 ms"],
    ["… requests sent twice", [...repeated].join(", ") || "none", "none"],
    ["Scrolling through the home page: longest task", taskText(median(measured.scrolling)), "under 50 ms"],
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

const measurePhones = () =>
  withPhoneBundles((bundles) =>
    bundles.map(({ system, file }) => [
      `Script bundle for ${system}, gzipped`,
      `${megabytes(gzipped(file))} MB`,
      "at most 5 MB with all screens and languages",
    ]),
  );

/** Whatever runs before the splash begins its wait makes every launch longer. */
async function measureStart() {
  const { modules, bytes } = await startAndroid();
  const measured = `${modules} modules, ${megabytes(bytes)} MB`;
  return [["A phone runs before the splash's wait", measured, "at most 1500 modules, 3 MB"]];
}

export const PARTS = {
  answer: measureAnswer,
  selection: measureSelection,
  scrolling: measureScrolling,
  hotel: measureHotel,
  road: measureRoad,
  bookings: measureBookings,
  home: measureHome,
  memory: measureMemory,
  download: measureFirstDownload,
  phones: measurePhones,
  start: measureStart,
};
