import assert from "node:assert/strict";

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

const DAMAGED = {
  "favorite-storage": { state: { favorites: "all" }, version: 0 },
  "scoring-storage": { state: { scoring: { leisure: 5 }, actions: null }, version: 0 },
  sortMethodStore: { state: { sortMethodPlaceSlug: {}, sortMethodDynamic: 1 }, version: 0 },
  "persist:user": { state: { forcedLanguage: 7, deviceLanguage: null, currency: {} }, version: 1 },
  "secure/persist_auth": { state: { isLoggedIn: true, data: "me" }, version: 0 },
  search_history: 5,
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
