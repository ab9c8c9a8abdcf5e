import assert from "node:assert/strict";

import { someOffer } from "../backend/testing/someOffer";
import { bookStay } from "./bookStay";
import { journey } from "./journey";
import { setFlags } from "./setFlags";

/** Each loads as an answer, and none says anything of hotels. */
const ODD_ANSWERS = ["<!doctype html><title>Welcome to our wireless network</title>", { hotels: "none" }];

const UNDRAWABLE = { id: 1, photos: {} };

journey("What can't be drawn takes one screen at most", async ({ page, open, expectErrors, ...server }) => {
  expectErrors(/TypeError|boundary|is not a function|status of 404/);
  for (const body of ODD_ANSWERS) {
    await server.switchOn({ path: "/search/hotels", effect: "answer", body });
    await open();
    const retry = page.getByRole("button", { name: "Try again" });
    await retry.waitFor();
    await page.getByRole("tab", { name: "Login" }).click();
    await page.getByText("About the app").first().waitFor();
  }

  const hotels = [UNDRAWABLE, { id: 2, name: "Hotel Sound" }];
  const body = { hotels, pagination: { total: 2, page: 1, lastPage: 1 } };
  await server.switchOn({ path: "/search/hotels", effect: "answer", body });
  await open();
  // In the list, and in the carousel below it.
  await page.getByText("Hotel Sound").first().waitFor();
  assert.equal(await page.getByRole("button", { name: "Try again" }).count(), 0);

  await server.switchOn({ path: "/hotels/odd", effect: "answer", body: UNDRAWABLE });
  await open("/hotel/odd");
  await page.getByRole("button", { name: "Try again" }).waitFor();
  await page.getByRole("button", { name: "Back" }).click();
  await page.getByText("Hotel Sound").first().waitFor();
});

/** In the place of a record, and of a list. */
const ODD_BODIES = [{}, [null]];

/** What stays of a screen while the answers that belong to parts of it are odd. */
const SCREENS = [
  {
    at: "/lumivale",
    answers: ["/offer/lumivale/list", "/lumivale/thematic-list", "/lumivale-offer"],
    stays: "All offers",
  },
  { at: "/", answers: ["/loyalty/gift-card/discount", "/search/hotels"], stays: "Trending now" },
];

for (const { at, answers, stays } of SCREENS) {
  journey(`Odd answers cost parts of ${at}, and no more`, async ({ page, open, switchOn }) => {
    await setFlags(page, { new_home_page: "on" });
    for (const body of ODD_BODIES) {
      for (const path of answers) await switchOn({ path, effect: "answer", body });
      const answered = answers.map((path) => page.waitForResponse((answer) => answer.url().includes(path)));
      await open(at);
      await Promise.all(answered);
      await page.getByText(stays).first().waitFor();
      await page.getByRole("tab", { name: "Login" }).click();
      await page.getByText("About the app").first().waitFor();
    }
  });
}

/** One at a time; a price without its parts can't be drawn. */
const GAPS = [
  { breakdown: {}, breakdownB: null },
  { breakdown: null, breakdownB: null },
  { cancellationPolicy: null },
  { bookingPolicy: null },
  { offer: null },
];

journey("A booking with gaps still shows where and when, and can be cancelled", async (it) => {
  const { page, open, address, now, switchOn, expectErrors } = it;
  // React tells once more that it has caught an error.
  expectErrors(/TypeError|boundary|React error #520/);
  const offer = someOffer({
    now: now(),
    hotel: ({ feesCollector, isOnRequest }) => !feesCollector && !isOnRequest,
    policy: ({ paymentType }) => paymentType === "at-the-hotel",
  });
  const { bookingUuid, hotel } = await bookStay(it, offer);
  const path = `/tunnel/booking/${bookingUuid}`;
  const booking = await (await fetch(`${address}/website${path}`)).json();
  for (const gap of GAPS) {
    await switchOn({ path, effect: "answer", body: { ...booking, ...gap } });
    await open(`/reservation/details?bookingUuid=${bookingUuid}&isCancel=true`);
    await page.getByRole("heading", { name: "Why would you like to cancel?" }).waitFor();
    await page.getByRole("button", { name: "Close" }).click();
    await page.getByText(hotel.name).first().waitFor();
    await page
      .getByTestId("BOOKING_DETAILS_PAGE")
      .getByRole("button", { name: "Cancel my reservation" })
      .waitFor();
    await page.getByRole("button", { name: "Directions" }).waitFor();
    const failures = await page.getByText("An error has occurred").count();
    assert.equal(failures, "breakdown" in gap ? 1 : 0, JSON.stringify(gap));
  }
});

const DAMAGED = {
  "favorite-storage": { state: { favorites: "all" }, version: 0 },
  "scoring-storage": { state: { scoring: { leisure: 5 }, actions: null }, version: 0 },
  sortMethodStore: { state: { sortMethodPlaceSlug: {}, sortMethodDynamic: 1 }, version: 0 },
  "persist:user": { state: { forcedLanguage: 7, deviceLanguage: null, currency: {} }, version: 1 },
  "secure/persist_auth": { state: { isLoggedIn: true, data: "me" }, version: 0 },
  search_history: 5,
  abandonedCartActivity: { offerKey: 7, endAtMs: "soon" },
  "resume-search-storage": { state: { ownerKey: 1, entries: [5, {}], upcomingBlock: [] }, version: 0 },
  told_bookings: [5, null, {}],
  openPayments: { state: { payments: [null, 5] }, version: 0 },
  truspilotReviewStore: { state: { hasDisplayedTruspilot: {} }, version: 0 },
};

journey("A device with damaged storage starts as any other", async ({ page, open }) => {
  await page.addInitScript((stored) => {
    for (const [key, value] of Object.entries(stored)) localStorage.setItem(key, JSON.stringify(value));
  }, DAMAGED);
  await open();
  await page.getByTestId("MAP_SEARCH_LIST_ITEM_CARD").first().waitFor();
  await page.getByRole("tab", { name: "Login" }).click();
  await page.getByText("About the app").first().waitFor();
  assert.equal(await page.getByText("An error has occurred").count(), 0);
});

journey("An address that names no place on earth searches the market's city", async ({ page, open }) => {
  await setFlags(page, { new_home_page: "on" });
  await open("/explore?latitude=1000&longitude=5");
  await page.getByTestId("MAP_SEARCH_LIST_ITEM_CARD").first().waitFor();
});
