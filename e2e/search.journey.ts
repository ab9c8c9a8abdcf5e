import assert from "node:assert/strict";

import type { Locator, Page } from "playwright-core";

import { dayOf } from "../backend/hotels/dates";
import { isClosedOn } from "../backend/hotels/sales";
import { HOTELS } from "../backend/hotels/seed/hotels";
import type { HotelCardDTO, SlotDTO } from "../src/api/schemas/hotelCard";
import type { ListHotelsOutput } from "../src/api/schemas/search";
import { eventually } from "./eventually";
import { journey, type Journey } from "./journey";

const SEARCH = "/search/hotels";
const PARIS = "france/ile-de-france/paris";

const CARD = "MAP_SEARCH_LIST_ITEM_CARD";
const SMALL_CARD = "MAP_SEARCH_MAP_VIEW_CARDS_LIST_ITEM_SMALL_CARD";
const LIST_BUTTON = "MAP_SEARCH_MODE_FILTER_DISPLAY_BUTTON";
const RETRY = "MAP_SEARCH_SERVER_ERROR_RETRY_BUTTON";
const OPTION = "MAP_SEARCH_TOP_FILTER_OPTION";

interface Answer {
  request: URL;
  body: ListHotelsOutput;
}

/** The answers that the app gets to its searches, newest last. */
function followSearches(page: Page): Answer[] {
  const answers: Answer[] = [];
  page.on("response", async (response) => {
    if (!response.url().includes(SEARCH) || !response.ok()) return;
    const body = await response.json().catch(() => undefined);
    if (body) answers.push({ request: new URL(response.url()), body });
  });
  return answers;
}

async function until(condition: () => boolean | Promise<boolean>, what: string) {
  const end = Date.now() + 15_000;
  while (!(await condition())) {
    if (Date.now() > end) assert.fail(`Never happened: ${what}`);
    await new Promise((resolve) => setTimeout(resolve, 50));
  }
}

const total = (page: Page, answer: Answer) =>
  page.getByText(`${answer.body.pagination.total} hotels available during the day`).waitFor();

/** Long enough for sheet, map and cards to come to rest. */
const settle = (page: Page) => page.waitForTimeout(900);

async function drag(page: Page, from: [number, number], by: [number, number]) {
  await page.mouse.move(...from);
  await page.mouse.down();
  await page.mouse.move(from[0] + by[0], from[1] + by[1], { steps: 12 });
  // Held still, so that the map doesn't glide on.
  await page.waitForTimeout(200);
  await page.mouse.up();
}

/** The area that a search asked for: north, east, south, west. */
function boxOf({ request }: Answer) {
  const box = request.searchParams.get("boundingBox");
  assert.ok(box, `${request} names an area`);
  const [north, east, south, west] = box.split(",").map(Number) as [number, number, number, number];
  return { north, east, south, west };
}

const eventsOf = async ({ journal }: Journey, name: string) =>
  (await journal("product-analytics"))
    .filter((entry) => entry.name === name)
    .map((entry) => entry.payload as Record<string, unknown>);

/** The first card that can be seen: the list keeps others ready above and below it. */
async function firstInView(cards: Locator): Promise<Locator> {
  for (const card of await cards.all()) {
    const box = await card.boundingBox();
    if (box && box.x >= 0 && box.x < 200 && box.y + box.height > 200 && box.y < 800) return card;
  }
  assert.fail("No card is in view");
}

const changeSearch = (page: Page, change: Record<string, unknown>) =>
  page.evaluate((change) => {
    const { useSearchParamStore } = (window as unknown as { zelmor: any }).zelmor;
    const { searchParams } = useSearchParamStore.getState();
    useSearchParamStore.setState({ searchParams: { ...searchParams, ...change } });
  }, change);

async function chooseFilter(page: Page, pill: string, option: string) {
  // The second tap of a double one lands on the ground behind the sheet, and doesn't close it.
  await page.getByTestId(`MAP_SEARCH_TOP_FILTER_${pill}`).dblclick({ delay: 75 });
  await page.getByTestId(`${OPTION}_${option}`).click();
  const save = page.getByTestId("MAP_SEARCH_TOP_FILTER_SAVE_BUTTON");
  await save.click({ trial: true });
  // What slides past under the finger does nothing more.
  const clear = await page.getByRole("button", { name: "Delete", exact: true }).elementHandle();
  await save.evaluate((element: HTMLElement, other) => {
    element.click();
    (other as HTMLElement).click();
  }, clear);
}

journey("The map search opens on the market's city, and follows the map", async (visit) => {
  const { page, open } = visit;
  const answers = followSearches(page);
  await open();
  await page.getByTestId(CARD).first().waitFor();
  assert.equal(answers.length, 1, "One place is searched once");
  assert.equal(answers[0]!.body.filtersData.selectedAddress, "London");
  await total(page, answers[0]!);
  await settle(page);

  await drag(page, [300, 260], [-120, 0]);
  await until(() => answers.length === 2, "a search of the new area");
  await total(page, answers[1]!);
  await settle(page);
  const first = boxOf(answers[1]!);

  // Where the camera had jumped to the results, the way back would lead elsewhere.
  await drag(page, [180, 260], [120, 0]);
  await until(() => answers.length === 3, "a search of the area before");
  const second = boxOf(answers[2]!);
  const expected = first.west - ((first.east - first.west) * 120) / 390;
  assert.ok(Math.abs(second.west - expected) < 0.003, `${second.west} instead of ${expected}`);
  assert.ok(Math.abs(second.north - first.north) < 0.003);
  await settle(page);

  assert.deepEqual(
    (await eventsOf(visit, "search_results")).map(({ action }) => action),
    ["first_load", "map_move"],
    "The first area says nothing: there was none to come from",
  );

  await changeSearch(page, { placeSlug: PARIS, boundingBox: undefined });
  await until(() => answers.length === 4, "a search of another city");
  await total(page, answers[3]!);
  await settle(page);
  await drag(page, [180, 260], [60, 0]);
  await until(() => answers.length === 5, "a search around that city");
  const { north, south } = boxOf(answers[4]!);
  assert.ok(south < 48.86 && 48.86 < north, "The map has followed the search to Paris");
});

/** Moves the map a little, and tells where each marker stands once that area is searched. */
async function searchArea({ page, open }: Journey, answers: Answer[]) {
  await open();
  await page.getByTestId(CARD).first().waitFor();
  await settle(page);
  await drag(page, [200, 260], [0, 40]);
  await until(() => answers.length === 2, "a search of the area");
  await total(page, answers[1]!);
  await settle(page);

  const { hotels = [], pagination } = answers[1]!.body;
  assert.ok(pagination.lastPage > 1);
  const { north, east, south, west } = boxOf(answers[1]!);
  // The search leaves out a fifth of the map's height above and 15 % below.
  const height = (north - south) / 0.65;
  const top = north + 0.2 * height;
  const place = ({ position }: HotelCardDTO) => ({
    x: ((position!.lon - west) / (east - west)) * 390,
    y: ((top - position!.lat) / height) * 844,
  });
  return { hotels, place };
}

journey("A marker raises its hotel's card, and swiping leads to the next page", async (visit) => {
  const { page, switchOn, switchesOff, expectErrors } = visit;
  expectErrors(/Failed to load resource.*503/);
  const answers = followSearches(page);
  const { hotels, place } = await searchArea(visit, answers);
  const tapped = hotels.find((hotel) => place(hotel).y > 200 && place(hotel).y < 600);
  assert.ok(tapped);
  await page.mouse.click(place(tapped).x, place(tapped).y);
  const card = page.getByTestId(`${SMALL_CARD}-0`);
  await eventually(async () => {
    assert.equal((await card.textContent())?.trim(), tapped.name);
    assert.ok((await card.boundingBox())!.x < 100, "The tapped hotel's card is in view");
  });

  await switchOn({ path: `${SEARCH}*`, effect: "fail", status: 503 });
  await page.mouse.move(200, 600);
  await page.mouse.wheel(32 * 351, 0);
  const retry = page.getByTestId(`${SMALL_CARD}-failed`).getByRole("button");
  await retry.waitFor();
  await switchesOff();
  await retry.click();
  await until(() => answers.length === 3, "the next page");
  assert.equal(answers[2]!.request.searchParams.get("page"), "2");
  const next = answers[2]!.body.hotels![0]!;
  await until(async () => (await card.textContent())?.trim() === next.name, "the next page's first card");
  await settle(page);
  assert.equal((await eventsOf(visit, "search_results")).length, 1, "A further page is no new search");

  await page.mouse.wheel(-351, 0);
  const last = page.getByTestId(`${SMALL_CARD}-${hotels.length - 1}`);
  await until(async () => ((await last.boundingBox())?.x ?? 390) < 100, "the last card of the page before");
  await settle(page);
  await page.mouse.wheel(351, 0);
  await until(async () => (await card.textContent())?.trim() === next.name, "the next page again");
  await settle(page);

  await (await firstInView(page.getByTestId(new RegExp(`^${SMALL_CARD}-\\d`)))).click();
  await page.waitForURL(new RegExp(`/hotel/${next.slug}\\?checkinDate=\\d{4}-\\d\\d-\\d\\d$`));
});

journey("A card stays while its guest does, and goes with its hotels", async (visit) => {
  const { page, switchOn, expectErrors } = visit;
  expectErrors(/Failed to load resource.*400/);
  const answers = followSearches(page);
  const { hotels, place } = await searchArea(visit, answers);

  // Tapped before the moved map has searched its new area.
  const tapped = hotels.find(
    (hotel) => place(hotel).x > 100 && place(hotel).y > 180 && place(hotel).y < 300,
  )!;
  await drag(page, [200, 260], [-60, 0]);
  await page.mouse.click(place(tapped).x - 60, place(tapped).y);
  const first = page.getByTestId(`${SMALL_CARD}-0`);
  await until(async () => ((await first.boundingBox())?.x ?? 390) < 100, "the tapped hotel's card");
  await settle(page);
  const kept = (await first.textContent())?.trim();
  assert.equal(answers.length, 2);

  // The next page comes after the guest has turned back.
  await switchOn({ path: `${SEARCH}*`, effect: "slow", delay: 3000, times: 1 });
  const asked = page.waitForRequest((request) => request.url().includes("page=2"));
  await page.mouse.move(200, 600);
  await page.mouse.wheel(32 * 351, 0);
  await asked;
  await page.mouse.wheel(-32 * 351, 0);
  await until(() => answers.length === 3, "the next page");
  await settle(page);
  assert.equal((await first.textContent())?.trim(), kept);
  assert.ok((await first.boundingBox())!.x < 100);

  await switchOn({ path: `${SEARCH}*`, effect: "refuse", detail: "no" });
  await changeSearch(page, { checkinDate: "2031-05-20" });
  await page.getByText("No exact matches found").waitFor();
  const button = page.getByTestId(LIST_BUTTON);
  await until(
    async () => (await button.boundingBox())!.y > 600,
    "the button's way down, where no card is left",
  );
});

journey(
  "Without a place to start from, the area in view is searched",
  async ({ page, open }) => {
    const answers = followSearches(page);
    await open();
    await page.getByTestId(CARD).first().waitFor();
    assert.equal(answers.length, 1);
    assert.equal(answers[0]!.body.filtersData.selectedAddress, "Prague");
  },
  { locale: "cs-CZ" },
);

journey("Filters and another day change the results; nothing found offers ways on", async (visit) => {
  const { page, open, switchOn } = visit;
  const answers = followSearches(page);
  await open();
  await page.getByTestId(CARD).first().waitFor();
  await settle(page);

  await chooseFilter(page, "ARRIVAL", "10am");
  await until(() => answers.length === 2, "a search with an arrival time");
  assert.ok(answers[1]!.body.pagination.total < answers[0]!.body.pagination.total);
  await total(page, answers[1]!);
  await settle(page);

  await page.getByTestId(LIST_BUTTON).click();
  await settle(page);
  const [before] = answers[1]!.body.hotels!;
  const outdated = page.locator("[aria-busy=true]").getByTestId(CARD).first();
  await switchOn({ path: `${SEARCH}*`, effect: "slow", delay: 1500, times: 1 });
  await changeSearch(page, { checkinDate: "2031-05-20" });
  await outdated.waitFor();
  await until(() => answers.length === 3, "a search for another day");
  await outdated.waitFor({ state: "detached" });
  const after = answers[2]!.body.hotels!.find(({ id }) => id === before!.id) ?? answers[2]!.body.hotels![0]!;
  const price = after.pricingInformation!.minimumOfferPrice!;
  const shown = page.getByTestId(CARD).filter({ hasText: after.name });
  await shown.getByText(`£${Math.round(price.amount / price.subunitDivisor)}`, { exact: true }).waitFor();
  await page.getByTestId("SEARCH_MAP_SEARCH_BAR_DATE_VALUE").getByText("20 May").waitFor();
  await settle(page);

  await chooseFilter(page, "DEPARTURE", "6am");
  await until(() => answers.length === 4, "a search that finds nothing");
  await settle(page);
  await page.getByTestId(LIST_BUTTON).click();
  await page.getByText("No exact matches found").waitFor();
  await page.getByText(`Searching on ${answers[3]!.body.nearestSearchPage!.name}`).waitFor();
  await switchOn({ path: `${SEARCH}*`, effect: "slow", delay: 1500, times: 1 });
  await page.getByText("Delete filters").click();
  await page.getByText("No exact matches found").waitFor({ state: "detached" });
  assert.equal(answers.length, 4, "Whether there are any isn't known yet");
  await until(() => answers.length === 5, "a search without filters");
  await total(page, answers[4]!);

  const events = await eventsOf(visit, "search_results");
  assert.deepEqual(
    events.map(({ action, new_filters }) => [action, new_filters]),
    [
      ["first_load", []],
      ["top_filter", ["checkin"]],
      ["top_filter", ["checkout"]],
      ["unknown", []],
    ],
  );
});

journey("Without an answer the search says so, and trying again works", async (visit) => {
  const { page, open, switchOn, switchesOff, expectErrors } = visit;
  expectErrors(/Failed to load resource.*(50\d|ERR_)/);
  const answers = followSearches(page);
  await switchOn({ path: `${SEARCH}*`, effect: "fail", status: 503 });
  await open();
  await page.getByTestId(RETRY).waitFor();
  await switchesOff();
  await page.getByTestId(RETRY).click();
  await page.getByTestId(CARD).first().waitFor();
  await settle(page);

  // Over the results of the search before.
  await switchOn({ path: `${SEARCH}*`, effect: "fail", status: 500 });
  await changeSearch(page, { placeSlug: PARIS });
  await page.getByTestId(RETRY).waitFor();
  await switchesOff();
  await page.getByTestId(RETRY).click();
  await until(() => answers.at(-1)?.body.filtersData.selectedAddress === "Paris", "the new search's results");
  await total(page, answers.at(-1)!);
  await settle(page);

  await page.context().setOffline(true);
  await changeSearch(page, { placeSlug: answers[0]!.request.searchParams.get("placeSlug") });
  await page.getByTestId(RETRY).waitFor();
  assert.equal(await page.getByText("No exact matches found").count(), 0);
  // With a connection again it tries by itself.
  await page.context().setOffline(false);
  await page.getByTestId(RETRY).waitFor({ state: "hidden" });
  await page.getByTestId(CARD).first().waitFor();
});

journey("A link puts its hotel first, also when it is full that day", async ({ page, open, now }) => {
  const today = dayOf(now());
  const full = HOTELS.find((hotel) => isClosedOn(hotel, today) && hotel.slug.endsWith("paris"))!;
  await open(`/search-highlight?hotelId=${full.id}&searchSlug=${PARIS}`);
  const first = page.getByTestId(CARD).filter({ hasText: "Your selection" });
  await first.getByText("Unavailable").waitFor();
  await first.getByText(full.name).waitFor();
  await settle(page);
  await first.getByTestId("MAP_SEARCH_LIST_ITEM_NAME").click();
  await page.waitForURL(new RegExp(`/hotel/${full.slug}`));
});

journey("A time slot of a card leads to its offers, also where the search leaves out others", async (it) => {
  const { page, open } = it;
  const answers = followSearches(page);
  await open();
  await page.getByTestId(CARD).first().waitFor();
  await chooseFilter(page, "ARRIVAL", "2pm");
  await until(() => answers.length === 2, "a search for stays from 2 pm");
  await page.getByTestId(LIST_BUTTON).click();
  await settle(page);
  // The chip that stands first on the card, and later on the page.
  const hotel = answers[1]!.body.hotels!.find(({ id, offerAvailabilities }) => {
    const [slot] = offerAvailabilities?.timeslots ?? [];
    const earliest = HOTELS.find((one) => one.id === id)!
      .slots.map(({ start }) => start)
      .sort()[0]!;
    return typeof slot === "object" && earliest < slot.startHour;
  })!;
  const [{ startHour, endHour }] = hotel.offerAvailabilities!.timeslots as [SlotDTO];
  const card = page.getByTestId(CARD).filter({ hasText: hotel.name });
  await page.mouse.move(200, 650);
  for (
    let turn = 0;
    turn < 40 && !((await card.count()) > 0 && (await card.boundingBox())!.y < 300);
    turn++
  ) {
    await page.mouse.wheel(0, 200);
    await page.waitForTimeout(60);
  }
  await card.getByRole("link").filter({ hasText: / - / }).first().click();
  const place = await card.boundingBox();
  const offer = page.getByText(`${startHour} - ${endHour}`).first();
  await eventually(async () => {
    const { y } = (await offer.boundingBox())!;
    assert.ok(y > 0 && y < 250, `The offers of ${startHour} stand at ${y}`);
  });
  await page.goBack();
  await settle(page);
  assert.deepEqual(await card.boundingBox(), place, "The list is where the guest left it");
});

journey("The sheet of a filter is pulled down by its title, however far its list is scrolled", async (it) => {
  const { page, open } = it;
  await open();
  await page.getByTestId("MAP_SEARCH_TOP_FILTER_ARRIVAL").click();
  const list = page.getByTestId(`${OPTION}_LIST`);
  await settle(page);
  await list.hover();
  await page.mouse.wheel(0, 400);
  await settle(page);
  const { y } = (await list.boundingBox())!;
  await drag(page, [195, y - 32], [0, 300]);
  await list.waitFor({ state: "detached" });
});
