import assert from "node:assert/strict";

import type { Page } from "playwright-core";

import { journey } from "./journey";

/** Closures, a deposit, an amount of extras, and three pages of reviews. */
const HOTEL = "/hotel/ventadelle-louvre-paris";

const dialog = (page: Page) => page.getByRole("dialog").last();

async function press(page: Page, name: string | RegExp) {
  await page.getByRole("button", { name }).last().click();
}

async function close(page: Page) {
  await page.keyboard.press("Escape");
  await dialog(page).waitFor({ state: "detached" });
}

journey("A guest reads what a hotel says of itself", async ({ page, open, journal }) => {
  await open(HOTEL);
  await press(page, "Taxes and fees");
  await page.getByText("will be added to your booked offer").waitFor();
  await press(page, "Closed amenities");
  assert.equal(await page.getByText("will be added to your booked offer").count(), 0, "one answer at a time");

  await press(page, "All facilities");
  await dialog(page).getByText("Opening hours").first().click();
  await dialog(page).getByText("Monday").waitFor();
  await close(page);

  await press(page, /^Breakfast/);
  await dialog(page).getByText("Continental breakfast").waitFor();
  await close(page);

  const events = (await journal("app-analytics")).map(({ name }) => name);
  assert.ok(events.includes("hotelPage_seeAllEquipments") && events.includes("hotelPage_seeAllAddons"));
});

journey("A guest reads on through all reviews", async ({ page, open, received, journal }) => {
  await open(HOTEL);
  await press(page, "See all reviews");
  await dialog(page).getByText("Cleanliness").waitFor();
  const pages = async () => (await received("/reviews/hotels/*")).map(({ query }) => Number(query.page));
  await dialog(page).getByText("Cleanliness").hover();
  for (let turn = 0; turn < 80 && Math.max(...(await pages())) < 3; turn++) await page.mouse.wheel(0, 600);
  assert.deepEqual((await pages()).slice(0, 3), [1, 2, 3], "each page once, in its order");
  const loads = (await journal("app-analytics")).filter(({ name }) => name === "hotelPage_ratings_loadMore");
  assert.equal(loads.length, (await pages()).length - 1);
});

journey("Extras that can't be loaded say so and come at a second try", async (guest) => {
  const { page, open, switchOn, switchesOff, expectErrors } = guest;
  expectErrors(/503/);
  await switchOn({ path: "/hotel/*/addons/*", effect: "fail", status: 503 });
  await open(HOTEL);
  await press(page, /^Breakfast/);
  await dialog(page).getByRole("alert").waitFor();
  await switchesOff();
  await dialog(page).getByRole("button", { name: "Try again" }).click();
  await dialog(page).getByText("Continental breakfast").waitFor();
});

journey("Reviews that can't be loaded say so and come at a second try", async (guest) => {
  const { page, open, switchOn, switchesOff, expectErrors } = guest;
  expectErrors(/503/);
  await switchOn({ path: "/reviews/hotels/*", effect: "fail", status: 503 });
  await open(HOTEL);
  await press(page, "See all reviews");
  const retry = dialog(page).getByRole("button", { name: "Try again" });
  await retry.waitFor();
  await switchesOff();
  await retry.click();
  await dialog(page).getByText("/5").nth(6).waitFor();
});

journey("A legal text comes from the main site where the market has none", async (guest) => {
  const { page, open, switchOn, received, expectErrors } = guest;
  expectErrors(/404/);
  await switchOn({ path: "/articles/terms-privacy/hosts/en-gb*", effect: "fail", status: 404 });
  await open(HOTEL);
  await press(page, "More information");
  await dialog(page).frameLocator("iframe").getByRole("heading", { name: "Your booking" }).waitFor();
  const hosts = (await received("/articles/*")).map(({ path }) => /hosts\/([^/]+)/.exec(path)![1]);
  assert.deepEqual(hosts, ["en-gb.zelmor.example", "www.zelmor.example"]);
});
