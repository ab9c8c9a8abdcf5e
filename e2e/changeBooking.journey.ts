import assert from "node:assert/strict";

import type { Page } from "playwright-core";

import { addDays } from "../backend/hotels/dates";
import { journey } from "./journey";
import { logIn } from "./logIn";
import { openPaidThere } from "./openPaidThere";

const CALENDAR = "/hotel/*/calendar/availabilities";
const CHANGE_DATE = "/bookings/*/change-date";
const EXTRAS = "/bookings/*/addons";

const button = (page: Page, name: string | RegExp) => page.getByRole("button", { name, exact: true });
/** Of a sheet: the page beneath has buttons with similar names. */
const sheetButton = (page: Page, name: string | RegExp) =>
  page.getByRole("dialog").getByRole("button", { name, exact: true });
const failure = (page: Page) => page.getByRole("heading", { name: "An error has occurred" });
const dayCell = (page: Page, day: string) => page.getByTestId(`MAP_SEARCH_DATE_CALENDAR_DAY_${day}`);
const openDays = (page: Page) =>
  page.getByTestId(/^MAP_SEARCH_DATE_CALENDAR_DAY_/).and(page.getByRole("button", { disabled: false }));

journey("A booking is moved to another day, once, and its old page says so", async (it) => {
  const { page, received } = it;
  const { checkinDate, bookingReference } = await openPaidThere(it);
  await button(page, "Change the date").dblclick();
  await sheetButton(page, "Confirm").click();
  await openDays(page).first().waitFor();
  assert.ok(await dayCell(page, checkinDate).isDisabled(), "the booking's own day");
  assert.ok(await button(page, "Validate").isDisabled(), "without a day");
  const newDay = openDays(page).nth(3);
  const checkin = (await newDay.getAttribute("data-testid"))!.slice(-"yyyy-MM-dd".length);
  await newDay.click();
  await button(page, /^Validate/).dblclick();

  await page.waitForURL(/\/confirm\?/);
  await page.getByText(/^Reservation number ZE\d+$/).waitFor();
  assert.equal(await page.getByText(bookingReference).locator("visible=true").count(), 0);
  assert.equal((await received(CHANGE_DATE)).length, 1);
  await page.goBack();
  await page.getByText("Cancelled").waitFor();
  assert.equal(await button(page, "Change the date").count(), 0);
  await page.goForward();
  await page.getByTestId("CONFIRMATION_BOOKING_GO_BACK_TO_HOTEL_PAGE").click();
  await page.waitForURL(new RegExp(`/hotel/.*checkinDate=${checkin}`));
});

journey("A change of date that fails can be tried again; a lost answer is no failure", async (it) => {
  const { page, switchOn, switchesOff, expectErrors } = it;
  expectErrors(/500/, /ERR_/);
  await openPaidThere(it);
  const dismiss = async () => {
    await failure(page).waitFor();
    await button(page, "Continue").click();
    await failure(page).waitFor({ state: "detached" });
  };
  await switchOn({ path: CALENDAR, effect: "fail" });
  await button(page, "Change the date").click();
  await dismiss();
  await switchesOff();

  await switchOn({ path: CHANGE_DATE, effect: "fail" });
  await button(page, "Change the date").click();
  await sheetButton(page, "Confirm").click();
  await openDays(page).nth(3).click();
  await button(page, /^Validate/).click();
  await dismiss();
  await switchesOff();

  await switchOn({ path: CHANGE_DATE, effect: "lost" });
  await button(page, "Change the date").click();
  await button(page, /^Validate/).click();
  await page.getByRole("heading", { name: "The date of your reservation has been changed" }).waitFor();
  await page
    .getByRole("dialog")
    .getByText(/in the email that we sent to noor@zelmor\.example/)
    .waitFor();
  await button(page, "Continue").click();
  await page.getByText("Cancelled").waitFor();
  // Also for those who left the app before the message came.
  await page.getByText("This reservation has been replaced by another one").waitFor();
  assert.equal(await failure(page).count(), 0);
});

journey(
  "A booking that was moved from elsewhere isn't called cancelled: the guest still has a stay",
  async (it) => {
    const { page, open, journal, expectErrors } = it;
    expectErrors(/409/);
    await open("/profile/login");
    await logIn(page, "noor@zelmor.example");
    await page.getByTestId("PROFILE_LOGOUT_LINK").waitFor();
    const { bookingUuid, bookingReference, checkinDate } = await openPaidThere(it);
    await button(page, "Cancel my reservation").click();
    const moved = await fetch(`${it.address}/website/bookings/${bookingUuid}/change-date`, {
      method: "PUT",
      headers: { "content-type": "application/json" },
      body: JSON.stringify({ changeDate: addDays(checkinDate, 1), origin: 8 }),
    });
    assert.ok(moved.ok);
    await page.getByTestId("CANCEL_FORM_REASON_OTHER").click();
    await page.getByTestId("CANCEL_FORM_SUBMIT_BTN").click();
    await page.getByTestId("CANCEL_FORM_CONFIRM_BTN").click();
    await page.getByRole("heading", { name: "This reservation has been replaced by another one" }).waitFor();
    await page.waitForTimeout(2500);
    await button(page, "View my reservations").click();
    await page.waitForURL(/\/reservations$/);
    await page.getByText("Confirmed", { exact: true }).waitFor();
    const events = (await journal()).filter(({ name }) => /cancel/.test(name));
    assert.deepEqual(events, [], `no cancellation of ${bookingReference}`);
  },
);

journey("Extras are priced one by one and then booked together", async (it) => {
  const { page, switchOn, switchesOff, received, expectErrors } = it;
  expectErrors(/500/, /ERR_/, /updateAddonsBookingMutation/);
  const { bookingUuid } = await openPaidThere(it);
  // As a message to the guest does.
  await it.open(`/account/bookings-details?bookingUuid=${bookingUuid}&autoOpenAddons=true`);
  await sheetButton(page, "Back to my reservation").click();
  await page.getByRole("link", { name: "See all extras" }).click();
  const add = sheetButton(page, /^Add /);
  const pick = async (quantity: number) => {
    await add.first().click();
    await sheetButton(page, String(quantity)).click();
  };

  await switchOn({ path: EXTRAS, effect: "fail" });
  await pick(1);
  await failure(page).waitFor();
  await button(page, "Continue").click();
  await button(page, "Back to my reservation").waitFor();
  await switchesOff();

  await switchOn({ path: EXTRAS, effect: "slow", delay: 1500 });
  await pick(2);
  await button(page, /^Back/)
    .and(page.getByRole("button", { disabled: true }))
    .waitFor();
  assert.ok(await add.first().isDisabled(), "no other choice while a price is worked out");
  await switchesOff();
  const confirm = button(page, /^Confirm addition/);
  await confirm.waitFor();
  await sheetButton(page, "Add Parking").click();
  assert.equal(await sheetButton(page, "2").count(), 0, "there is one parking space");
  await sheetButton(page, "1").click();
  await confirm.and(page.getByRole("button", { disabled: false })).waitFor();

  const [total] = /£[\d.,]+/.exec((await confirm.textContent())!)!;
  await switchOn({ path: EXTRAS, effect: "lost" });
  await confirm.dblclick();
  await page.getByText("Your extras are booked").waitFor();
  const saved = (await received(EXTRAS))
    .map(({ body }) => body as { addons: Record<string, number>; persist: boolean } | null)
    .filter((body) => body?.persist);
  assert.equal(saved.length, 1);
  assert.deepEqual(
    Object.values(saved[0]!.addons)
      .filter((quantity) => quantity > 0)
      .sort(),
    [1, 2],
  );
  await page.keyboard.press("Escape");
  await page.getByText(total).first().waitFor();
  await page.getByRole("link", { name: "See all extras" }).click();
  await sheetButton(page, "Back to my reservation").waitFor();
});

journey(
  "A link to a booking's extras says when they can't be loaded, and opens none elsewhere",
  async (it) => {
    const { page, switchOn, switchesOff, expectErrors } = it;
    expectErrors(/500/);
    const { bookingUuid } = await openPaidThere(it);
    const link = `/account/bookings-details?bookingUuid=${bookingUuid}&autoOpenAddons=true`;
    await switchOn({ path: "/bookings/offer/*/addons", effect: "fail" });
    await it.open(link);
    await failure(page).waitFor();
    await switchesOff();

    await switchOn({ path: "/bookings/offer/*/addons", effect: "slow", delay: 2000 });
    await it.open(link);
    await button(page, "Cancel my reservation").waitFor();
    const loaded = page.waitForResponse(/offer\/[^/]+\/addons/);
    await page.getByRole("button", { name: "See the hotel" }).click();
    await page.waitForURL(/\/hotel\//);
    await loaded;
    await page.waitForTimeout(500);
    assert.equal(await page.getByRole("dialog").count(), 0);
  },
);
