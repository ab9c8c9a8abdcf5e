import assert from "node:assert/strict";

import type { Page } from "playwright-core";

import { journey } from "./journey";
import { logIn } from "./logIn";

const openTab = (page: Page, name: string) => page.getByTestId(`BOTTOM_TAB_LABEL-${name}`).click();
const cards = (page: Page) => page.getByRole("link").filter({ has: page.getByText(/^\d\d\/\d\d\/\d{4}$/) });

async function openBookings(page: Page) {
  await logIn(page, "camille@zelmor.example");
  await page.getByTestId("PROFILE_LOGOUT_LINK").waitFor();
  await openTab(page, "Reservations");
}

async function comeBack(page: Page) {
  await openTab(page, "Profile");
  await openTab(page, "Reservations");
}

journey("A guest pages through the stays, without network and back, and removes one", async (it) => {
  const { page, open, switchOn, switchesOff, received, expectErrors } = it;
  expectErrors(/ERR_EMPTY_RESPONSE/);
  await open("/profile/login");
  await openBookings(page);
  await page.getByText("HISTORY").waitFor();
  const more = page.getByRole("button", { name: "View more" });
  while ((await more.count()) > 0) await more.first().click();
  await page.getByText("No-Show").last().waitFor();
  const all = await cards(page).count();

  await switchOn({ path: "/users/orders", effect: "unreachable" });
  await comeBack(page);
  const notice = page.getByRole("alert").filter({ hasText: "Unable to connect" });
  await notice.waitFor();
  assert.equal(await cards(page).count(), all, "what was shown stays");
  await switchesOff();
  await page.getByRole("button", { name: "Try again" }).click();
  await notice.waitFor({ state: "detached" });
  assert.equal(await cards(page).count(), all, "every page was renewed");

  const menus = page.getByRole("button", { name: "Delete this reservation" });
  const removable = await menus.count();
  await menus.first().click();
  await page.getByRole("menuitem").click();
  await page.getByRole("button", { name: "Remove" }).click();
  await menus.nth(removable - 1).waitFor({ state: "detached" });
  assert.equal((await received("/bookings/*/anonymize")).length, 1);

  await cards(page).first().dblclick();
  await page.waitForURL(/reservation\/details\?bookingUuid=/);
  await page.goBack();
  await page.waitForURL(/\/reservations$/);
});

journey("Stays that can't be loaded are not called none, each list by itself", async (it) => {
  const { page, open, switchOn, switchesOff, expectErrors } = it;
  expectErrors(/500/);
  await switchOn({ path: "/users/orders?checkin-after*", effect: "fail" });
  await open("/profile/login");
  await openBookings(page);
  await page.getByText("HISTORY").waitFor();
  await page.getByText("An error has occurred").waitFor();
  assert.equal(await page.getByText("No upcoming reservations").count(), 0);

  await switchesOff();
  await switchOn({ path: "/users/orders?checkin-after*", effect: "answer", body: { bookings: null } });
  await page.getByRole("button", { name: "Try again" }).click();
  await page.getByText("No upcoming reservations").waitFor();
});
