/*
 * Plays through what becomes of a checkout that a guest has left, as seen by the countdown that
 * leads back to it. The journeys first bring a cart about, mostly through abandonCart, then tap
 * the countdown in the running app or after a fresh load. They judge the outcome by the screen in
 * sight, by the requests the server received and by the "start" and "end" entries in the
 * live-activity journal. Server answers are bent with switchOn before the step that triggers them.
 */
import assert from "node:assert/strict";

import type { Page } from "playwright-core";

import { eventually } from "./eventually";
import { journey, type Journey } from "./journey";
import { logIn } from "./logIn";
import { goOn, openCheckout, reserve } from "./openPayment";
import { setFlags } from "./setFlags";

const HOTEL = "bastivere-paris";
const PASSES = "hotel-opaline-row-paris";
const PASS_DETAILS = "HOTEL_VIEW_OFFERS_DAYPASS_DETAILS";

/**
 * The filter passes over hidden elements with the same test ID, so a screen that is mounted but
 * covered doesn't count as reached.
 */
const inSight = (page: Page, testId: string) => page.getByTestId(testId).filter({ visible: true });
const isInCheckout = (page: Page) => inSight(page, "PAYMENT_TUNNEL_CONTAINER").waitFor();
const isAtHotel = (page: Page) => inSight(page, "HOTEL_VIEW_SCROLL_VIEW").waitFor();

async function leaveCheckout(page: Page) {
  await inSight(page, "PAYMENT_TUNNEL_CONTAINER").waitFor();
  await page.getByRole("button", { name: "Back to the hotel page" }).filter({ visible: true }).click();
  await isAtHotel(page);
}

/**
 * Hidden tabs are counted too: exactly one Search tab may exist, so a second set of tabs stacked
 * beneath the first fails here.
 */
async function leaveHotel(page: Page) {
  await inSight(page, "HOTEL_VIEW_GO_BACK_BUTTON").click();
  await page.getByRole("tab", { name: "Search" }).waitFor();
  assert.equal(await page.getByRole("tab", { name: "Search", includeHidden: true }).count(), 1);
}

/**
 * Hands the link to the running page as an event, without a load. `void` drops the boolean that
 * dispatchEvent returns.
 */
const followLink = (page: Page, link: string) =>
  page.evaluate((detail) => void dispatchEvent(new CustomEvent("app-link", { detail })), link);

/** The guest taps the countdown on the lock screen, while the app is open or has been closed meanwhile. */
const tapCountdown = ({ page }: Journey) => followLink(page, "zelmor://live-activity-cart");
/**
 * A full page load loses what the app held in memory, so the cart has to be found again from what
 * was stored.
 */
const tapAfterRestart = ({ page, address }: Journey) => page.goto(`${address}/live-activity-cart`);
const TAPS = [tapCountdown, tapAfterRestart];

/**
 * Names in journal order, so `.at(-1)` is the countdown's latest state.
 */
const countdown = async ({ journal }: Journey) => (await journal("live-activity")).map(({ name }) => name);

/** A signed-in guest has been to the checkout, and is on the hotel's page again. */
async function abandonCart(it: Journey) {
  await setFlags(it.page, { live_activity_panier_abandonne: "on" });
  await openCheckout(it, HOTEL);
  assert.deepEqual(await countdown(it), ["start"]);
  await leaveCheckout(it.page);
}

journey("The countdown leads back into the checkout, with hotel and tabs beneath it", async (it) => {
  const { page, received } = it;
  await abandonCart(it);
  // Taken before the loop as the yardstick: each order made on the way back must have the same
  // body.
  const [order] = await received("/order");
  for (const tap of TAPS) {
    await tap(it);
    // Impatient, and once more in the checkout itself.
    if (tap === tapCountdown) await tap(it);
    await isInCheckout(page);
    // Tapped while the checkout is already open, which must neither replace it nor stack a second
    // one on top; leaveCheckout and leaveHotel would then end up on the wrong screen.
    await tapCountdown(it);
    assert.deepEqual((await received("/order")).at(-1)?.body, order?.body);
    await leaveCheckout(page);
    await leaveHotel(page);
  }
  // One order from abandonCart and one for each of the two rounds make three, so the repeated taps
  // must not have added any.
  assert.equal((await received("/order")).length, 3);
});

journey(
  "The countdown leads into the checkout also when nobody says whether the offer is free",
  async (it) => {
    it.expectErrors(/can-book/);
    await abandonCart(it);
    // Set without `times`, so that it holds for both rounds of the loop.
    await it.switchOn({ path: "/bookings/offers/*/can-book", effect: "unreachable" });
    for (const tap of TAPS) {
      await tap(it);
      await isInCheckout(it.page);
      await leaveCheckout(it.page);
    }
  },
);

journey(
  "A guest who has gone elsewhere isn't pulled into the checkout, but finds it on the way back",
  async (it) => {
    const { page, switchOn } = it;
    await abandonCart(it);
    await leaveHotel(page);
    // The two seconds leave room to follow another link while the question about the offer is
    // still open.
    await switchOn({ path: "/bookings/offers/*/can-book", effect: "slow", delay: 2000, times: 1 });
    // Both waits are set up before the tap, since a request that went out earlier would be missed.
    const asked = page.waitForRequest(/can-book/);
    const answered = page.waitForResponse(/can-book/);
    await tapCountdown(it);
    await asked;
    await followLink(page, `zelmor://hotels/${PASSES}`);
    await answered;
    // That nothing happens can't be awaited, so a late move to the checkout gets half a second to
    // show itself before the address is checked.
    await page.waitForTimeout(500);
    assert.match(page.url(), new RegExp(`/hotel/${PASSES}`));
    await inSight(page, "HOTEL_VIEW_GO_BACK_BUTTON").click();
    await isInCheckout(page);
  },
);

journey("Day passes come back with their number and extras, for whoever is signed in by then", async (it) => {
  const { page, open, received } = it;
  await setFlags(page, { live_activity_panier_abandonne: "on" });
  await open(`/hotel/${PASSES}`);
  await inSight(page, "HOTEL_VIEW_OFFERS_DAYPASS_OFFERS_RESERVE_BUTTON").first().click();
  await page.getByTestId(`${PASS_DETAILS}_QUANTITY_INCREMENT`).click();
  const addExtra = new RegExp(`${PASS_DETAILS}_ADDON_QUANTITY_.*_INCREMENT`);
  await page.getByTestId(addExtra).first().click();
  await page.getByTestId(`${PASS_DETAILS}_RESERVE_BUTTON`).click();
  await page.getByRole("button", { name: "Got it" }).click();
  const [preview] = await received("/order/preview");
  // One press on the increment makes two passes. In the query the number is the text "2", in the
  // order's body further down it is the number 2.
  assert.equal(preview?.query.quantity, "2");

  // The login comes after the passes were chosen, so the order has to be put together from the
  // stored cart under the new session.
  await open("/profile/login");
  await logIn(page, "camille@zelmor.example");
  await page.getByTestId("PROFILE_LOGOUT_LINK").waitFor();
  await tapCountdown(it);
  await isInCheckout(page);
  const [order] = await received("/order");
  const { quantity, addons, checkinDate } = order?.body as Record<string, unknown>;
  assert.equal(quantity, 2);
  assert.equal(Object.values(addons as object).length, 1);
  assert.equal(checkinDate, preview?.query.checkinDate);
});

journey("A cart that has sold out leads to its hotel, and the countdown ends", async (it) => {
  const { page, switchOn, expectErrors } = it;
  expectErrors(/can-book/);
  for (const tap of TAPS) {
    // Repeated in each round, because the sold-out answer ends the countdown and the next tap
    // needs a new cart.
    await abandonCart(it);
    await switchOn({
      path: "/bookings/offers/*/can-book",
      effect: "answer",
      status: 400,
      body: { message: "error.booking.no.availability.found" },
      times: 1,
    });
    await tap(it);
    await page.waitForURL(/\/hotel\/.*checkinDate=/);
    await page.getByText("Sorry, this offer is not available.").waitFor();
    assert.equal((await countdown(it)).at(-1), "end");
    await page.getByRole("button", { name: "Continue" }).click();
    await isAtHotel(page);
    await leaveHotel(page);
  }
});

journey("The countdown ends when the order is refused as sold out", async (it) => {
  it.expectErrors(/order/);
  await setFlags(it.page, { live_activity_panier_abandonne: "on" });
  // The refusal is held back for half a second, and the journal must still read "start" and then
  // "end".
  await it.switchOn({ path: "/order", effect: "refuse", code: "13007", delay: 500 });
  await reserve(it, HOTEL);
  await it.page.getByText("You cannot proceed your booking").waitFor();
  await eventually(async () => assert.deepEqual(await countdown(it), ["start", "end"]));
});

/**
 * Each row is spread into switchOn and names one later step of the checkout with the code it is
 * refused with. The code also tells the journey below how far it has to go to reach that step.
 */
const LATER_REFUSALS = [
  { path: "/order/*", method: "PUT", code: "13007" },
  { path: "/order/*/payment-request", code: "12005" },
  { path: "/order/*/adyen/checkout", code: "18001" },
];

journey("Nobody promises an offer that a later step refuses as sold out", async (it) => {
  const { page, switchOn, switchesOff, expectErrors } = it;
  expectErrors(/order/);
  await setFlags(page, { live_activity_panier_abandonne: "on" });
  for (const refusal of LATER_REFUSALS) {
    await openCheckout(it, "ulmaine-house-singapore");
    assert.deepEqual((await countdown(it)).at(-1), "start");
    await switchOn({ ...refusal, effect: "refuse" });
    await goOn(page);
    // This refusal comes only once a card payment is attempted; for the other rows goOn is enough.
    if (refusal.code === "18001") {
      await page.getByTestId("PAYMENT_TUNNEL_PAYMENT_BYCARD").click();
      await page.getByRole("button", { name: "Pay", exact: true }).click();
    }
    await page
      .getByRole("dialog")
      .getByRole("button", { name: /Got it|Continue/ })
      .click();
    await eventually(async () => assert.equal((await countdown(it)).at(-1), "end"));

    // Goes to another hotel and back into the same checkout, to see that returning to it doesn't
    // start the countdown again.
    await followLink(page, `zelmor://hotels/${PASSES}`);
    await page.waitForURL(new RegExp(PASSES));
    await inSight(page, "HOTEL_VIEW_GO_BACK_BUTTON").click();
    await isInCheckout(page);
    await page.waitForTimeout(500);
    assert.equal((await countdown(it)).at(-1), "end");
    // Awaited from before the way back, as the hotel page has to ask for its rates anew after a
    // sold-out refusal.
    const reloaded = page.waitForRequest(/rate-plans/);
    await leaveCheckout(page);
    await reloaded;
    // Clears this row's refusal, so that the next round reaches its own step.
    await switchesOff();
  }
});

journey("A cart that has expired leads to its hotel, and none to the tabs", async (it) => {
  const { page, received } = it;
  await abandonCart(it);
  await leaveHotel(page);
  // Sets the stored cart's end to the present moment and keeps its other fields, so that it has
  // run out by the time of the tap without any waiting.
  const expire = () =>
    page.evaluate(() => {
      const cart = JSON.parse(localStorage.getItem("abandonedCartActivity")!) as object;
      localStorage.setItem("abandonedCartActivity", JSON.stringify({ ...cart, endAtMs: Date.now() }));
    });
  for (const tap of TAPS) {
    await expire();
    await tap(it);
    await page.waitForURL(/\/hotel\/.*checkinDate=/);
    await isAtHotel(page);
    await leaveHotel(page);
  }
  // Exactly one "end" is left in the list; the "start" that abandonCart found is no longer in it
  // after the fresh load.
  assert.deepEqual(await countdown(it), ["end"]);

  // The cart isn't touched again before this tap, which now finds none and leads to the tabs. The
  // single order checked below is the one from abandonCart.
  await tapAfterRestart(it);
  await page.getByRole("tab", { name: "Search" }).waitFor();
  assert.equal((await received("/order")).length, 1);
});
