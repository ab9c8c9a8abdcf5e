import assert from "node:assert/strict";

import { eventually } from "./eventually";
import { journey, type Journey } from "./journey";
import { setFlags } from "./setFlags";

const SEARCH = "/search/hotels";
const COUNT = "/search/hotels/count/filters";
const CARD = "MAP_SEARCH_LIST_ITEM_CARD";
const PLACE = "MAP_SEARCH_BAR_LINK_PLACE";
const DATE = "MAP_SEARCH_BAR_LINK_DATE";
const FILTERS = "SEARCH_MAP_FILTER_MORE_BUTTON";
const APPLY = "SEARCH_MAP_FILTER_APPLY_BUTTON";
const FIELD = "MAP_SEARCH_INPUT";

const PARIS = { latitude: 48.8566, longitude: 2.3522 };

async function openResults({ page, open }: Journey) {
  await open();
  await page.getByTestId(CARD).first().waitFor();
}

/** What the next search asks for, after `change`. */
async function searchedAfter({ page }: Journey, change: () => Promise<void>) {
  const [request] = await Promise.all([
    page.waitForRequest((sent) => new URL(sent.url()).pathname.endsWith(SEARCH)),
    change(),
  ]);
  return Object.fromEntries(new URL(request.url()).searchParams);
}

/** The earlier screens stay in the page, hidden. */
const row = ({ page }: Journey, name: string | RegExp) =>
  page.getByRole("button", { name }).filter({ visible: true }).first();

async function suggest(visit: Journey, text: string) {
  await visit.page.getByTestId(PLACE).click();
  await visit.page.getByTestId(FIELD).fill(text);
}

journey("A guest finds a place by name, and again in the history", async (visit) => {
  const { page } = visit;
  await openResults(visit);
  await suggest(visit, "gare du nord");
  const station = await searchedAfter(visit, () => row(visit, /^Gare du Nord.*Paris/).click());
  assert.ok(station.placeId);
  await page
    .getByText(/from Gare du Nord/)
    .first()
    .waitFor();

  await page.reload();
  await page.getByTestId(CARD).first().waitFor();
  await page.getByTestId(PLACE).click();
  const again = await searchedAfter(visit, () => row(visit, "Gare du Nord").click());
  assert.equal(again.placeId, station.placeId);

  await suggest(visit, "solvenne house");
  await row(visit, /^Solvenne House/).click();
  await page.waitForURL(/\/hotel\/.*solvenne/);
});

journey("Destinations that can't be looked up say so and come at a second try", async (visit) => {
  const { page, switchOn, switchesOff, expectErrors } = visit;
  expectErrors(/500/);
  await openResults(visit);
  await switchOn({ path: "*autocomplete*", effect: "fail" });
  await suggest(visit, "manchester");
  await page.getByText("An error has occurred").waitFor();
  await switchesOff();
  await page.getByRole("button", { name: "Try again" }).click();
  await row(visit, /^Manchester/).waitFor();
});

journey("The search bar names the new place, and no station searched before", async (visit) => {
  const { page, switchOn, expectErrors } = visit;
  const follow = (link: string) =>
    page.evaluate(
      (detail) => void dispatchEvent(new CustomEvent("app-link", { detail })),
      `zelmor://${link}`,
    );
  const isNamed = (place: string) =>
    page.getByTestId(PLACE).filter({ visible: true, hasText: place }).first().waitFor();
  const searchStation = async () => {
    await suggest(visit, "gare du nord");
    await searchedAfter(visit, () => row(visit, /^Gare du Nord.*Paris/).click());
    await isNamed("Gare du Nord");
  };

  await openResults(visit);
  await searchStation();
  await searchedAfter(visit, () => follow("search/france/auvergne-rhone-alpes/rhone/lyon"));
  await isNamed("City, hotel...");

  await searchStation();
  expectErrors(/400/);
  await switchOn({ path: "/hotel/*/rate-plans*", effect: "refuse", detail: "no" });
  await follow("hotels/the-solvenne-london");
  const others = await searchedAfter(visit, () => row(visit, "Find another hotel").click());
  assert.deepEqual([others.placeSlug, others.placeId], ["the-solvenne-london", undefined]);
  await isNamed("London");
});

journey(
  "A guest searches around them",
  async (visit) => {
    const { page } = visit;
    await openResults(visit);
    await page.getByTestId(PLACE).click();
    const around = await searchedAfter(visit, () => row(visit, "Around me").click());
    assert.deepEqual([around["centroid[]"], around.placeSlug], [String(PARIS.longitude), undefined]);
  },
  { geolocation: PARIS, permissions: ["geolocation"] },
);

journey("A guest who keeps their position to themselves is told where to allow it", async (visit) => {
  const { page, journal } = visit;
  await openResults(visit);
  await page.getByTestId(PLACE).click();
  await row(visit, "Around me").click();
  await row(visit, "Go to settings").click();
  assert.deepEqual(
    (await journal("linking")).map(({ name }) => name),
    ["open-settings"],
  );
  await page.getByTestId(FIELD).waitFor();
});

journey("Another day has its own prices", async (visit) => {
  const { page } = visit;
  await openResults(visit);
  const prices = async () => (await page.getByTestId(CARD).allTextContents()).join();
  const today = await prices();
  await page.getByTestId(DATE).click();
  const search = await searchedAfter(visit, () => page.getByTestId("MAP_SEARCH_DATE_TOMORROW_BTN").click());
  assert.equal(search.userCurrentTime, undefined);
  await page.getByTestId(DATE).getByText("Tomorrow").waitFor();
  for (let tries = 0; (await prices()) === today; tries++) {
    assert.ok(tries < 50, "The cards never show other prices");
    await page.waitForTimeout(100);
  }

  // From a link, before anything was searched.
  await visit.open("/search/searchDate");
  const first = await searchedAfter(visit, () => page.getByTestId("MAP_SEARCH_DATE_TOMORROW_BTN").click());
  assert.equal(first.placeSlug, search.placeSlug);
});

journey("The filters' count is what the results show", async (visit) => {
  const { page, switchOn, switchesOff, expectErrors, received } = visit;
  await openResults(visit);
  const apply = page.getByTestId(APPLY);
  const count = async () => Number(/\((\d+)\)/.exec((await apply.textContent()) ?? "")?.[1]);
  const counted = (change: () => Promise<void>) =>
    Promise.all([page.waitForResponse((answer) => answer.url().includes(COUNT)), change()]);

  await page.getByTestId(FILTERS).click();
  await apply.getByText(/\d/).waitFor();
  const all = await count();
  await counted(() => row(visit, "4").click());
  await page.waitForFunction(
    ([id, before]) => !document.querySelector(`[data-testid="${id}"]`)?.textContent?.includes(`(${before})`),
    [APPLY, all] as const,
  );
  const withFourStars = await count();
  assert.ok(withFourStars < all);

  await row(visit, "Close").click();
  // Or the next price is typed into the screen that slides away.
  await apply.waitFor({ state: "detached" });
  await page.getByText(`${all} hotels available`).waitFor();

  await page.getByTestId(FILTERS).click();
  await row(visit, "4").click();
  await apply.getByText(`(${withFourStars})`).waitFor();
  // Typed and not confirmed: it counts all the same.
  await page.getByTestId("SEARCH_MAP_FILTER_PRICE_MAX_INPUT").fill("120");
  await eventually(async () => assert.ok((await count()) < withFourStars));
  const affordable = await count();
  const search = await searchedAfter(visit, () => apply.click());
  await page.getByText(`${affordable} hotels available`).waitFor();
  assert.deepEqual([search["stars[]"], search.priceRangeMax, search.priceRangeMin], ["4", "120", undefined]);

  await page.getByTestId(FILTERS).click();
  await row(visit, "Reset").click();
  await apply.getByText(`(${all})`).waitFor();

  expectErrors(/503/);
  await switchOn({ path: COUNT, effect: "fail", status: 503 });
  await row(visit, "5").click();
  await apply.getByText("Apply filters", { exact: true }).waitFor();
  await switchesOff();
  const luxury = await searchedAfter(visit, () => apply.click());
  assert.deepEqual([luxury["stars[]"], luxury.priceRangeMax], ["5", undefined]);

  // All that decides which hotels are found was counted as it is searched.
  const asked = (await received(COUNT)).at(-1)!.query;
  for (const name of [
    "placeSlug",
    "checkinDate",
    "userCurrentTime",
    "withoutOnlinePayment",
    "lumivaleOffer",
  ]) {
    assert.equal(name in asked, name in luxury, name);
  }

  // Where nothing was found, other filters are still there to be chosen.
  await apply.waitFor({ state: "detached" });
  await page.getByTestId(FILTERS).click();
  await page.getByTestId("SEARCH_MAP_FILTER_PRICE_MAX_INPUT").fill("1");
  await searchedAfter(visit, () => apply.click());
  await page.getByText("No exact matches found").waitFor();
  await apply.waitFor({ state: "detached" });
  await page.getByTestId(FILTERS).click();
  await page.getByText("Room amenities").waitFor();
});

journey("Filters hold for the area to which the guest has just moved the map", async (visit) => {
  const { page, received } = visit;
  await openResults(visit);
  await page.mouse.move(200, 250);
  await page.mouse.down();
  await page.mouse.move(200, 360, { steps: 10 });
  await page.mouse.up();
  // The map rests for a moment before it searches.
  const moved = await searchedAfter(visit, () => page.getByTestId(FILTERS).click());
  assert.ok(moved.boundingBox);
  const search = await searchedAfter(visit, async () => {
    await row(visit, "4").click();
    await page.getByTestId(APPLY).click();
  });
  assert.deepEqual([search["stars[]"], search.boundingBox], ["4", moved.boundingBox]);
  assert.equal((await received(COUNT)).at(-1)!.query.boundingBox, moved.boundingBox);
});

journey(
  "A filter that came by a link can be taken back, and a list that can't be had says so",
  async (visit) => {
    const { page, open, switchOn, switchesOff, expectErrors } = visit;
    expectErrors(/500/);
    await switchOn({ path: "*addon*list*", effect: "fail" });
    await switchOn({ path: "*amenities*", effect: "fail" });
    await open("/s?placeSlug=france/ile-de-france/paris&giftCardEnabled=true");
    await page.getByTestId(CARD).first().waitFor();
    await page.getByTestId(FILTERS).click();
    const failures = page.getByText("An error has occurred");
    await eventually(async () => assert.equal(await failures.count(), 2));
    await switchesOff();
    for (const left of [1, 0]) {
      await row(visit, "Try again").click();
      await eventually(async () => assert.equal(await failures.count(), left));
    }

    await row(visit, "Gift cards accepted").click();
    const search = await searchedAfter(visit, () => page.getByTestId(APPLY).click());
    assert.notEqual(search.giftCardEnabled, "true");
  },
  { locale: "cs-CZ" },
);

journey("The search step by step", async (visit) => {
  const { page } = visit;
  await setFlags(page, { search_engine_with_intent: "on" });
  await openResults(visit);
  await page.getByTestId(PLACE).click();
  await row(visit, "Manchester").click();
  await page.getByTestId("MAP_SEARCH_DATE_TOMORROW_BTN").click();
  const search = await searchedAfter(visit, () => page.getByTestId("MAP_SEARCH_SUBMIT_BTN").click());
  assert.equal(search.placeSlug, "united-kingdom/england/greater-manchester/manchester");
  const today = visit.now().toISOString().slice(0, 10);
  assert.ok(search.checkinDate! > today);

  await page.getByTestId(PLACE).click();
  await row(visit, "Leeds").click();
  const next = await searchedAfter(visit, () => page.getByTestId("MAP_SEARCH_SUBMIT_BTN").click());
  assert.equal(next.checkinDate, search.checkinDate, "The day stays until another is chosen");

  await page.getByTestId(PLACE).click();
  await row(visit, /^Date/).click();
  await row(visit, "Today").click();
  await row(visit, /^Choose your destination/).click();
  await page.getByTestId(FIELD).fill("the solvenne");
  await row(visit, /^The Solvenne/).click();
  await page.waitForURL(new RegExp(`/hotel/the-solvenne-.*checkinDate=${today}`));
});

journey(
  "On the evening of 31 December the search stands on the next year's first day",
  async (visit) => {
    const search = await searchedAfter(visit, () => openResults(visit));
    assert.equal(search.checkinDate, "2027-01-01");
  },
  { at: "2026-12-31T18:00" },
);
