import assert from "node:assert/strict";

import type { Page } from "playwright-core";

import { eventually } from "./eventually";
import { journey, type Journey } from "./journey";
import { pressAtOnce } from "./pressTwice";

/** Three policies for each room; and day passes alone. */
const ROOMS = "pomelo-inn-bercy-paris";
const EXPERIENCES = "hotel-korianne-paris";
const PASSES = "hotel-opaline-row-paris";

const RESERVE = "HOTEL_VIEW_OFFERS_ZELMOR_OFFERS_TIME_SLOT_OFFERS_ROOM_OFFERS_BOOKED_BTN";
const NEXT_DAY = "HOTEL_VIEW_NEXT_DAY_BUTTON";
const PASS = "HOTEL_VIEW_OFFERS_DAYPASS_OFFERS_RESERVE_BUTTON";
const PASS_DETAILS = "HOTEL_VIEW_OFFERS_DAYPASS_DETAILS";

const inSight = (page: Page, testId: string) => page.getByTestId(testId).filter({ visible: true });

async function openOffers({ page, open }: Journey, slug: string) {
  await open(`/hotel/${slug}`);
  await page.locator("[aria-busy=true]").waitFor({ state: "detached" });
}

const checksOf = async ({ received }: Journey) =>
  (await received()).filter(({ path }) => path.includes("/can-book"));

const checkout = (page: Page) => inSight(page, "PAYMENT_TUNNEL_CONTAINER");

/** What the checkout asked the price of: the offer that it was handed. */
async function previewOf({ page, received }: Journey) {
  await checkout(page).waitFor();
  const [preview, ...others] = await received("/order/preview");
  assert.equal(others.length, 0);
  return preview!.query;
}

journey("What a guest sees of an offer is what the checkout gets, once", async (it) => {
  const { page, received } = it;
  const askedDays = async () =>
    (await received("*/rate-plans*")).map(({ query }) => String(query.checkinDate));
  await openOffers(it, ROOMS);
  await inSight(page, NEXT_DAY).waitFor();
  const today = (await askedDays()).at(-1)!;
  const first = page.getByRole("radiogroup").first();
  await first.getByRole("radio").last().click();
  await inSight(page, NEXT_DAY).click();
  await eventually(async () => assert.ok((await askedDays()).at(-1)! > today));
  const day = (await askedDays()).at(-1);
  // The new day's offers are there, with choices of their own.
  await eventually(async () => assert.ok(await inSight(page, RESERVE).first().isEnabled()));
  assert.equal(await first.getByRole("radio").first().getAttribute("aria-checked"), "true");

  await first.getByRole("radio").last().click();
  await inSight(page, RESERVE).first().dblclick();
  const preview = await previewOf(it);
  assert.equal(preview.checkinDate, day);
  assert.match(String(preview.ratePlanPolicyUuid), /prepaid/);
  assert.equal((await checksOf(it)).length, 1);

  await page.getByRole("button", { name: "Back to the hotel page" }).click();
  await inSight(page, RESERVE).first().click();
  await checkout(page).waitFor();
});

journey("A day without offers leads to other hotels on that day", async (it) => {
  const { page, open, received } = it;
  await page.route(/rate-plans/, async (route) => {
    const response = await route.fetch();
    const answer = (await response.json()) as { offerAvailabilities: object };
    // Its time slots are all that is left.
    const offerAvailabilities = { ...answer.offerAvailabilities, offers: [] };
    await route.fulfill({ response, json: { ...answer, nextAvailabilities: null, offerAvailabilities } });
  });
  await open();
  await page.getByTestId("MAP_SEARCH_LIST_ITEM_NAME").first().click();
  await pressAtOnce(inSight(page, NEXT_DAY), 3);
  const daysAsked = async (path: string) =>
    new Set((await received(path)).map(({ query }) => String(query.checkinDate)));
  await eventually(async () => assert.equal((await daysAsked("*/rate-plans*")).size, 2));
  const [opened, day] = await daysAsked("*/rate-plans*");
  assert.equal(Date.parse(day!) - Date.parse(opened!), 3 * 24 * 60 * 60 * 1000);

  await page.getByRole("button", { name: "Find another hotel" }).click();
  await page.getByRole("tab", { name: "Search" }).waitFor();
  assert.equal(await page.getByRole("tab", { name: "Search", includeHidden: true }).count(), 1);
  await eventually(async () => assert.ok((await daysAsked("/search/hotels")).has(day!)));
});

journey("The details choose for the card, and reserve", async (it) => {
  const { page } = it;
  await openOffers(it, ROOMS);
  // A flexible policy ends a day before the stay, and isn't sold after that.
  const flexible = page.getByRole("radio", { name: "Flexible cancellation" });
  await page.getByRole("radio", { name: "Non-refundable offer" }).first().waitFor();
  assert.equal(await flexible.count(), 0);
  await inSight(page, NEXT_DAY).click();
  await flexible.first().waitFor();
  await page.getByText("See details").first().click();
  await page.getByText("On the menu").waitFor();
  const details = page.getByRole("radiogroup").last();
  await details.getByRole("radio").nth(1).click();
  await page.getByRole("button", { name: "Close" }).filter({ visible: true }).click();
  const card = page.getByRole("radiogroup").first();
  assert.equal(await card.getByRole("radio").nth(1).getAttribute("aria-checked"), "true");

  await page.getByText("See details").first().click();
  await page.getByText("On the menu").waitFor();
  await page.getByRole("button", { name: "Reserve" }).filter({ visible: true }).last().click();
  assert.match(String((await previewOf(it)).ratePlanPolicyUuid), /flex/);
});

journey("The offer pressed last is the one that is booked", async (it) => {
  const { page, switchOn } = it;
  await openOffers(it, ROOMS);
  const [first, second] = [inSight(page, RESERVE).first(), inSight(page, RESERVE).nth(1)];
  await second.waitFor();
  await switchOn({ path: "*/can-book*", effect: "slow", delay: 2500 });
  await first.click();
  // It shows that it works, and nothing else can be reserved or chosen meanwhile.
  assert.equal(await first.getAttribute("aria-busy"), "true");
  assert.ok((await first.isEnabled()) && !(await second.isEnabled()));
  const policies = page.getByRole("radiogroup").first().getByRole("radio");
  await policies.last().click();
  assert.equal(await policies.first().getAttribute("aria-checked"), "true");

  await page.getByText("See details").nth(1).click();
  await page.getByText("On the menu").waitFor();
  await page.getByRole("button", { name: "Reserve" }).filter({ visible: true }).last().click();
  await eventually(async () => assert.equal(await second.getAttribute("aria-busy"), "true"));
  const { ratePlanUuid } = await previewOf(it);
  const checks = await checksOf(it);
  assert.equal(checks.length, 2);
  assert.match(checks[1]!.path, new RegExp(`/${String(ratePlanUuid)}/`));
  assert.ok(!checks[0]!.path.includes(String(ratePlanUuid)));
});

journey("A refusal says why, and the offers load again", async (it) => {
  const { page, switchOn, switchesOff, received, expectErrors } = it;
  expectErrors(/can-book/);
  await openOffers(it, ROOMS);
  await inSight(page, RESERVE).first().waitFor();
  const loads = async () => (await received()).filter(({ path }) => path.includes("/rate-plans")).length;
  const before = await loads();
  await switchOn({ path: "*/can-book*", effect: "refuse", code: "12004" });
  await inSight(page, RESERVE).first().click();
  await page.getByText("This reservation is no longer available.").waitFor();
  await page.getByRole("button", { name: "Continue" }).click();
  assert.equal(await loads(), before + 1);

  await switchesOff();
  await switchOn({ path: "*/can-book*", effect: "unreachable" });
  await inSight(page, RESERVE).first().click();
  await page.getByRole("dialog").getByText("Unable to connect to the Internet.").waitFor();
  await page.getByRole("button", { name: "Continue" }).click();
  await switchesOff();
  await inSight(page, RESERVE).first().click();
  await checkout(page).waitFor();
});

journey("An offer that is refused in the checkout isn't left on the hotel's page", async (it) => {
  const { page, switchOn, received, expectErrors } = it;
  expectErrors(/order\/preview/);
  await openOffers(it, ROOMS);
  const loads = async () => (await received()).filter(({ path }) => path.includes("/rate-plans")).length;
  await inSight(page, RESERVE).first().waitFor();
  const before = await loads();
  await switchOn({ path: "/order/preview", effect: "refuse", code: "12004" });
  await inSight(page, RESERVE).first().click();
  await page.getByText("This reservation is no longer available.").waitFor();
  assert.equal(await loads(), before);
  await page.goBack();
  await eventually(async () => assert.equal(await loads(), before + 1));
});

journey("Nobody takes the last day's prices for those of a day that is still loading", async (it) => {
  const { page, switchOn } = it;
  await openOffers(it, ROOMS);
  const offers = page.locator("[aria-busy]").filter({ has: inSight(page, RESERVE) });
  await offers.waitFor();
  await switchOn({ path: "*/rate-plans*", effect: "slow", delay: 2500 });
  await inSight(page, NEXT_DAY).click();
  await eventually(async () => assert.equal(await offers.getAttribute("aria-busy"), "true"));
  assert.ok(!(await inSight(page, RESERVE).first().isEnabled()));
  await eventually(async () => assert.equal(await offers.getAttribute("aria-busy"), "false"));
});

journey("A hotel left during a slow check stays left", async (it) => {
  const { page, open, switchOn } = it;
  await open();
  await page.getByTestId("MAP_SEARCH_LIST_ITEM_CARD").first().waitFor();
  await page
    .getByTestId("MAP_SEARCH_LIST_ITEM_CARD")
    .first()
    .click({ position: { x: 40, y: 60 } });
  await inSight(page, RESERVE).first().waitFor();
  await switchOn({ path: "*/can-book*", effect: "slow", delay: 4000 });
  await inSight(page, RESERVE).first().click();
  await inSight(page, "HOTEL_VIEW_GO_BACK_BUTTON").click();
  await page.waitForTimeout(5000);
  assert.equal(await checkout(page).count(), 0);
});

journey("Of a sold-out experience every day can be chosen on which it is sold, and no other", async (it) => {
  const { page } = it;
  await openOffers(it, EXPERIENCES);
  const chooseDay = page.getByRole("button", { name: "Select a date" });
  await eventually(async () => {
    if ((await chooseDay.count()) === 0) await inSight(page, NEXT_DAY).click();
    await chooseDay.first().waitFor({ timeout: 2000 });
  });
  const calendar = page.waitForResponse(/availabilities.*offerId=/);
  await chooseDay.first().click();
  const days = (await (await calendar).json()) as Record<string, { status: string }>;
  const cell = (day: string) => page.getByTestId(`MAP_SEARCH_DATE_CALENDAR_DAY_${day}`);
  const isSold = ([, { status }]: [string, { status: string }]) => status !== "closed";
  const ahead = Object.entries(days).slice(1, 14);
  assert.ok(ahead.filter(isSold).length > 5 && !ahead.every(isSold));
  for (const [day, availability] of ahead) {
    await eventually(async () => assert.equal(await cell(day).isEnabled(), isSold([day, availability]), day));
  }
});

journey("Details whose offer isn't sold on the chosen day close with a word", async (it) => {
  const { page, switchOn, switchesOff, expectErrors } = it;
  await openOffers(it, ROOMS);
  const openDetails = async () => {
    await page.getByText("See details").first().click();
    await page.getByText("On the menu").waitFor();
  };
  const nextDay = inSight(page, NEXT_DAY).last();
  const gone = page.getByText("Sorry, this offer is not available.");
  await openDetails();
  // What can't be loaded may be sold all the same.
  expectErrors(/rate-plans/);
  await switchOn({ path: "*/rate-plans*", effect: "fail", status: 503 });
  await nextDay.click();
  await page.getByRole("button", { name: "Try again" }).waitFor();
  assert.equal(await gone.count(), 0);
  await switchesOff();
  await page.getByRole("button", { name: "Try again" }).click();

  await openDetails();
  await page.route(/rate-plans/, async (route) => {
    const response = await route.fetch();
    await route.fulfill({ response, json: { ...(await response.json()), offerAvailabilities: null } });
  });
  await nextDay.click();
  await gone.waitFor();
});

journey("Offers that can't be loaded say so and can be tried again", async (it) => {
  const { page, switchOn, switchesOff, expectErrors } = it;
  expectErrors(/rate-plans/);
  await switchOn({ path: "*/rate-plans*", effect: "fail", status: 503 });
  await openOffers(it, ROOMS);
  await page.getByText("An error has occurred").waitFor();
  assert.equal(await page.getByText("no more available offers").count(), 0);
  assert.ok(await inSight(page, NEXT_DAY).isEnabled());
  await switchesOff();
  await page.getByRole("button", { name: "Try again" }).click();
  await inSight(page, RESERVE).first().waitFor();
});

journey("A guest books two day passes with an extra", async (it) => {
  const { page } = it;
  await openOffers(it, PASSES);
  await inSight(page, PASS).first().click();
  await page.getByTestId(`${PASS_DETAILS}_QUANTITY_INCREMENT`).click();
  await page
    .getByTestId(new RegExp(`${PASS_DETAILS}_ADDON_QUANTITY_.*_INCREMENT`))
    .first()
    .click();
  await page.getByTestId(`${PASS_DETAILS}_RESERVE_BUTTON`).dblclick();
  const preview = await previewOf(it);
  assert.equal(preview.quantity, "2");
  assert.deepEqual(Object.keys(preview).filter((key) => key.startsWith("addons")).length, 1);
  assert.equal((await checksOf(it)).length, 1);
  // What a pass doesn't include is said once, over the checkout.
  await page.getByRole("button", { name: "Got it" }).click();
  await page.getByRole("button", { name: "Back to the hotel page" }).click();
  await inSight(page, PASS).first().waitFor();
});
