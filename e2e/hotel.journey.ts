import assert from "node:assert/strict";

import type { Locator, Page } from "playwright-core";

import { eventually } from "./eventually";
import { journey, type Journey } from "./journey";

const PAGE = "HOTEL_VIEW_SCROLL_VIEW";
const BACK = "HOTEL_VIEW_GO_BACK_BUTTON";
const PHOTOS = "HOTEL_VIEW_CAROUSEL";
const CARD = "MAP_SEARCH_LIST_ITEM_CARD";

/** Ten photos and many reviews; and one with no photo at all. */
const SHOWN = { slug: "hotel-ambrelune-paris", name: "Hôtel Ambrelune" };
const BARE = { slug: "maison-amaroline-paris", name: "Maison Amaroline" };

/** Nothing comes on top of its prices. */
const ALL_IN = { slug: "the-ilvermont-london" };

/** The page in sight; the screens below it stay in the browser's page. */
const inSight = (page: Page, testId: string) => page.getByTestId(testId).filter({ visible: true });

const scrollTop = (view: Locator) => view.evaluate((element) => Math.round(element.scrollTop));

async function openPage({ page, open }: Journey, { slug }: { slug: string }) {
  await open(`/hotel/${slug}`);
  await inSight(page, PAGE).waitFor();
  // The skeleton, which has a way back of its own, is gone.
  await page.locator("[aria-busy=true]").waitFor({ state: "detached" });
  // The offers have come, and what lies below them: nothing moves any more.
  await inSight(page, "HOTEL_VIEW_NEXT_DAY_BUTTON").waitFor();
  await page.getByText("Frequently asked questions").waitFor({ state: "attached" });
}

async function swipe(page: Page, by: number) {
  await page.mouse.wheel(by, 0);
  await page.waitForTimeout(700);
}

const namesOf = async ({ journal }: Journey, pattern: RegExp) =>
  (await journal("app-analytics")).map(({ name }) => name).filter((name) => pattern.test(name));

journey("A guest looks at a hotel of the list and finds the list as it was", async ({ page, open }) => {
  await open();
  const card = page.getByTestId(CARD).nth(2);
  await card.scrollIntoViewIfNeeded();
  // The sheet comes to rest.
  await page.waitForTimeout(900);
  const before = await card.boundingBox();
  const shown = await card.textContent();
  await page.mouse.click(200, before!.y + 100);
  const name = await inSight(page, PAGE).getByRole("heading", { level: 1 }).textContent();
  assert.ok(shown?.includes(name!), `${shown} names ${name}`);
  await inSight(page, BACK).click();
  await eventually(async () => assert.deepEqual(await card.boundingBox(), before));
});

journey("Tabs lead through the page and follow it", async (it) => {
  const { page } = it;
  await openPage(it, SHOWN);
  const view = inSight(page, PAGE);
  const active = page.getByRole("tab", { selected: true });
  // The sections are drawn a moment after the top of the page.
  await page.getByText("About the hotel").waitFor();
  assert.equal(await active.textContent(), "Overview");

  for (const name of ["Description", "Location", "Customer Reviews", "Overview"]) {
    // The row at the top of the screen has the same tabs.
    await page.getByRole("tab", { name }).dispatchEvent("click");
    await page.getByRole("tab", { name, selected: true }).waitFor();
  }
  await eventually(async () => assert.equal(await scrollTop(view), 0));

  await page.mouse.move(200, 500);
  await eventually(async () => {
    // As guests do: a page that is scrolled by anything else may still be on its way to the last tab's section.
    await page.mouse.wheel(0, 20_000);
    assert.equal(await active.textContent(), "Customer Reviews");
  });
});

for (const [what, stop] of [
  ["finger", (page: Page) => page.mouse.down()],
  ["wheel", (page: Page) => page.mouse.wheel(0, -40)],
] as const) {
  journey(`A ${what} stops the page on its way to a section for good`, async ({ page, open, switchOn }) => {
    await switchOn({ path: "*/rate-plans*", effect: "slow" });
    await open(`/hotel/${SHOWN.slug}`);
    const title = page.getByText("About the hotel");
    await title.waitFor();
    await page.mouse.move(200, 500);
    await page.getByRole("tab", { name: "FAQ" }).first().dispatchEvent("click");
    while ((await scrollTop(inSight(page, PAGE))) < 300);
    await stop(page);
    await page.waitForTimeout(300);
    const place = await title.boundingBox();

    // The offers come. Where the page was stopped above them, they push the title down; a page that goes on takes it up.
    await inSight(page, "HOTEL_VIEW_NEXT_DAY_BUTTON").waitFor();
    await page.waitForTimeout(500);
    assert.ok((await title.boundingBox())!.y > place!.y - 2);
  });
}

journey("The gallery opens at the tapped photo, goes round and leaves the page as it was", async (it) => {
  const { page } = it;
  await openPage(it, SHOWN);
  await page.mouse.move(195, 120);
  await swipe(page, -390);
  await page.getByText("10 / 10").waitFor();
  await inSight(page, PHOTOS).click();

  await page.getByTestId("HOTEL_VIEW_HOTEL_IMAGE_GALLERY_IMAGE").nth(3).click();
  const counter = page.getByText(/^\d+\/10$/);
  const opened = Number.parseInt((await counter.textContent())!, 10);
  assert.ok(opened > 1);
  await page.waitForTimeout(500);
  await page.mouse.move(195, 420);
  for (let photo = opened; photo <= 10; photo++) await swipe(page, 390);
  assert.equal(await counter.textContent(), "1/10");

  await page.keyboard.press("Escape");
  await counter.waitFor({ state: "detached" });
  await page.getByRole("button", { name: "Back" }).filter({ visible: true }).click();
  await page.getByText("10 / 10").waitFor();
});

journey("A hotel opened above another leaves it its own photos, extras and taxes", async (it) => {
  const { page } = it;
  await openPage(it, SHOWN);
  await page.getByText("Taxes and fees").waitFor();
  // The reviews at the end are drawn as the guest comes near.
  const readFacts = async () => (await inSight(page, PAGE).textContent())!.split("Customer reviews")[0];
  const before = await readFacts();
  assert.match(before!, /Extras à la carte/);

  await page.evaluate(
    (detail) => void dispatchEvent(new CustomEvent("app-link", { detail })),
    `zelmor://hotels/${BARE.slug}`,
  );
  await inSight(page, PAGE).getByRole("heading", { name: BARE.name, level: 1 }).waitFor();
  assert.equal(await inSight(page, PHOTOS).count(), 0);
  await inSight(page, BACK).click();

  await inSight(page, PAGE).getByRole("heading", { name: SHOWN.name, level: 1 }).waitFor();
  assert.equal(await readFacts(), before);
});

journey(
  "Taxes that failed to load come when the guest returns, and no price warns of them any more",
  async (it) => {
    const { page, switchOn, switchesOff, expectErrors, comeBackAfter } = it;
    expectErrors(/503/);
    await switchOn({ path: "/hotel/*/taxes-and-fees*", effect: "fail", status: 503 });
    await openPage(it, ALL_IN);
    const warning = page.getByText("* EXCLUDING TAXES").first();
    await warning.waitFor();
    await switchesOff();
    await comeBackAfter(0);
    await warning.waitFor({ state: "detached" });
  },
);

journey("A hotel opens without its open dates, and one that can't be loaded says so", async (it) => {
  const { page, switchOn, switchesOff, open, expectErrors } = it;
  expectErrors(/503|404/);
  await switchOn({ path: "/hotel/*/calendar/availabilities", effect: "fail", status: 503 });
  await openPage(it, SHOWN);
  await switchesOff();

  await open("/hotel/no-such-hotel");
  await page.getByText("An error has occurred").waitFor();
  await page.getByRole("button", { name: "Continue" }).click();
  await page.getByTestId(CARD).first().waitFor();
});

journey("Hearts, sharing and screenshots are counted", async (it) => {
  const { page, journal } = it;
  await openPage(it, SHOWN);
  const heart = page.getByTestId("HOTEL_VIEW_FAVORITE_BUTTON");
  await heart.click();
  await heart.and(page.locator("[aria-checked=true]")).waitFor();
  await heart.click();
  await heart.and(page.locator("[aria-checked=false]")).waitFor();
  assert.equal((await namesOf(it, /addToFavorites/)).length, 2);

  await page.getByRole("button", { name: "Share" }).click();
  await eventually(async () => assert.equal((await namesOf(it, /hotelPage_share/)).length, 2));
  const [shared] = await journal("share-sheet");
  assert.match(JSON.stringify(shared?.payload), /en-us.*hotel-ambrelune-paris/);

  await page.keyboard.press("PrintScreen");
  await eventually(async () =>
    assert.equal((await journal("engagement")).at(-1)?.name, "screenshot_hotel_page"),
  );
});
