import assert from "node:assert/strict";

import type { Page } from "playwright-core";

import { journey } from "./journey";
import { logIn } from "./logIn";

const ACCOUNT = "camille@zelmor.example";
const HOTEL_ON_DEVICE = 20_000;

const SIGNED_OUT = "You have been disconnected. Please reconnect again";

const loginButton = (page: Page) => page.getByTestId("PROFILE_LOGIN_ENTRY_BTN");
const logoutLink = (page: Page) => page.getByTestId("PROFILE_LOGOUT_LINK");

/** What the device keeps under a key. */
const stored = (page: Page, key: string) =>
  page.evaluate((key) => JSON.parse(localStorage.getItem(key) ?? "null")?.state, key);

journey("A guest logs in, stays so, and logs out of everything that is theirs", async (journey) => {
  const { page, open, received } = journey;
  await open("/profile");
  await loginButton(page).waitFor();
  await page.evaluate((id) => {
    localStorage.setItem("favorite-storage", JSON.stringify({ state: { favorites: [id] }, version: 0 }));
    localStorage.setItem("search_history", "[]");
  }, HOTEL_ON_DEVICE);
  await page.reload();

  await loginButton(page).click();
  await logIn(page, ACCOUNT);
  await logoutLink(page).waitFor();
  const [upload] = await received("/users/*/favorites/hotels");
  assert.deepEqual(upload?.body, { hotelIds: [HOTEL_ON_DEVICE] });
  const { favorites } = await stored(page, "favorite-storage");
  assert.ok(
    favorites.length > 1 && favorites[0] === HOTEL_ON_DEVICE,
    "The account's favourites join the device's",
  );

  await page.reload();
  await logoutLink(page).waitFor();
  const { scoring } = await stored(page, "scoring-storage");
  await logoutLink(page).click();
  await loginButton(page).waitFor();
  assert.deepEqual(await stored(page, "favorite-storage"), { favorites: [], unsent: [] });
  assert.deepEqual((await stored(page, "scoring-storage")).scoring, scoring);
  assert.equal(await page.evaluate(() => localStorage.getItem("search_history")), "[]");

  await page.reload();
  await loginButton(page).waitFor();
});

journey(
  "A session that has run out ends with one alert, a refusal that says why ends none",
  async (journey) => {
    const { page, open, address, switchOn, switchesOff, expectErrors, received } = journey;
    expectErrors(/401/);
    await open("/profile");
    await loginButton(page).click();
    await logIn(page, ACCOUNT, "wrong");
    await page.getByText("Invalid email and/or password").waitFor();
    assert.equal(await page.getByText(SIGNED_OUT).count(), 0);
    await logIn(page, ACCOUNT);
    await logoutLink(page).waitFor();

    await switchOn({ path: "/users/*", effect: "fail", status: 401, body: { message: "Not now." } });
    await page.reload();
    await logoutLink(page).waitFor();
    while ((await received("/users/*")).length === 0) await page.waitForTimeout(100);
    await page.waitForTimeout(500);
    assert.equal(await page.getByText(SIGNED_OUT).count(), 0);

    await switchesOff();
    await fetch(`${address}/_dev/end-sessions`, { method: "POST" });
    await page.reload();
    await page.getByText(SIGNED_OUT).waitFor();
    assert.equal(await page.getByText(SIGNED_OUT).count(), 1);
    await page.getByText("Got it", { exact: true }).click();
    await page.getByText(SIGNED_OUT).waitFor({ state: "detached" });
    await loginButton(page).waitFor();
  },
);
