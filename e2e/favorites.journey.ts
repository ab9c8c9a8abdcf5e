import assert from "node:assert/strict";

import type { Page } from "playwright-core";

import { addUserFavoriteRequest } from "@/api/users/addUserFavorite";

import { accountOf } from "./accountOf";
import { eventually } from "./eventually";
import { journey } from "./journey";
import { logIn } from "./logIn";

const openTab = (page: Page, name: string) => page.getByTestId(`BOTTOM_TAB_LABEL-${name}`).click();
const cards = (page: Page) => page.getByTestId("FAVORITE_LISTE").getByRole("checkbox", { checked: true });

async function waitForCards(page: Page, count: number) {
  await cards(page)
    .nth(count - 1)
    .waitFor();
  assert.equal(await cards(page).count(), count);
}

journey("Hearts fill the favourites, join those of the account, and leave at once", async (it) => {
  const { page, open, received } = it;
  await open("/favorites");
  await page.getByText("No favorites").waitFor();
  assert.equal((await received("/favorites/hotels")).length, 0, "nothing to ask for");

  await page.getByRole("button", { name: "Start search" }).click();
  await page.getByTestId("MAP_SEARCH_LIST_ITEM_CARD").first().getByRole("checkbox").click();
  await openTab(page, "Favorites");
  await waitForCards(page, 1);

  await openTab(page, "Login");
  await page.getByTestId("PROFILE_LOGIN_ENTRY_BTN").click();
  await logIn(page, "camille@zelmor.example");
  await page.getByTestId("PROFILE_LOGOUT_LINK").waitFor();
  await openTab(page, "Favorites");
  await page.getByText("Sold out offers").waitFor();
  await waitForCards(page, 10);
  await page.getByTestId("FAVORITE_LISTE").hover();
  await page.mouse.wheel(0, 10_000);
  await cards(page).nth(10).waitFor();
  const count = await cards(page).count();

  // Also its badge is a part of the card.
  await page.getByText("Sold out offers").click({ force: true });
  await page.waitForURL(/\/hotel\//);
  await page.goBack();

  await cards(page).last().click();
  await page.waitForFunction(
    (expected) =>
      document.querySelectorAll('[data-testid="FAVORITE_LISTE"] [role=checkbox]').length === expected,
    count - 1,
  );
});

journey("Favourites that can't be loaded are not called none", async (it) => {
  const { page, open, switchOn, switchesOff, expectErrors } = it;
  expectErrors(/503/);
  await open("/profile/login");
  await logIn(page, "camille@zelmor.example");
  await page.getByTestId("PROFILE_LOGOUT_LINK").waitFor();
  await switchOn({ path: "/users/favorites/hotels", effect: "fail", status: 503 });
  await openTab(page, "Favorites");
  const retry = page.getByRole("button", { name: "Try again" });
  await retry.waitFor();
  assert.equal(await page.getByText("No favorites").count(), 0);
  await switchesOff();
  await retry.click();
  await waitForCards(page, 10);
});

journey("Hearts reach the account after all, and those of another phone reach this one", async (it) => {
  const { page, address, open, received, switchOn, switchesOff, comeBackAfter, expectErrors } = it;
  expectErrors(/503/);
  const email = "noor@zelmor.example";
  await open("/");
  await page.getByTestId("MAP_SEARCH_LIST_ITEM_CARD").first().getByRole("checkbox").click();
  await switchOn({ path: "/users/*/favorites/hotels", effect: "fail", status: 503 });
  await openTab(page, "Login");
  await page.getByTestId("PROFILE_LOGIN_ENTRY_BTN").click();
  await logIn(page, email);
  await page.getByTestId("PROFILE_LOGOUT_LINK").waitFor();
  await eventually(async () => assert.equal((await received("/users/*/favorites/hotels")).length, 1));
  await openTab(page, "Favorites");
  // The account's list is empty, but the guest's isn't.
  const retry = page.getByRole("button", { name: "Try again" });
  await retry.waitFor();
  assert.equal(await page.getByText("No favorites").count(), 0);
  await switchesOff();
  await retry.click();
  await waitForCards(page, 1);

  const setOnOtherPhone = async (hotelId: number) => {
    const { id, apiToken } = await accountOf(it, email);
    const { url, data, headers } = addUserFavoriteRequest({ id, apiToken, data: { hotelIds: [hotelId] } });
    await fetch(`${address}/website${url}`, {
      method: "POST",
      headers: { "Content-Type": "application/json", ...headers },
      body: JSON.stringify(data),
    });
  };
  await setOnOtherPhone(20000);
  await comeBackAfter(1);
  await waitForCards(page, 2);
  await openTab(page, "Profile");
  await setOnOtherPhone(20002);
  await openTab(page, "Favorites");
  await waitForCards(page, 3);
});

journey("A heart shows what the account holds when its answer was lost", async (it) => {
  const { page, open, received, switchOn, expectErrors } = it;
  const email = "noor@zelmor.example";
  expectErrors(/ERR_/);
  await open("/profile/login");
  await logIn(page, email);
  await page.getByTestId("PROFILE_LOGOUT_LINK").waitFor();
  await openTab(page, "Search");
  const heart = page.getByTestId("MAP_SEARCH_LIST_ITEM_CARD").first().getByRole("checkbox");
  await switchOn({ path: "/users/*favorites/hotels*", effect: "lost", delay: 500, times: 2 });
  for (const isChecked of [true, false]) {
    await heart.click();
    await eventually(async () =>
      assert.equal((await received("/users/*favorites/hotels*")).length, isChecked ? 1 : 2),
    );
    // The second time the line itself is down, and the account can't be asked at first.
    await page.context().setOffline(!isChecked);
    await eventually(async () =>
      assert.equal((await accountOf(it, email)).favoriteHotelsIds?.length, isChecked ? 1 : 0),
    );
    await page.waitForTimeout(500);
    await page.context().setOffline(false);
    await eventually(async () => assert.equal(await heart.isChecked(), isChecked));
  }
  await page.waitForTimeout(1000);
  assert.equal(await heart.isChecked(), false);
  assert.equal(await page.getByRole("dialog").count(), 0, "nothing failed");
});
