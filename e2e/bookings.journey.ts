import assert from "node:assert/strict";

import type { Page } from "playwright-core";

import { SEED_PASSWORD } from "../backend/seed";
import { journey } from "./journey";
import { logIn } from "./logIn";

const openTab = (page: Page, name: string) => page.getByTestId(`BOTTOM_TAB_LABEL-${name}`).click();
const cards = (page: Page) =>
  page.getByRole("link").filter({ has: page.getByText(/^\d\d [A-Z][a-z]+ \d{4}$/) });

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
  const { page, open, now, switchOn, switchesOff, received, expectErrors } = it;
  expectErrors(/ERR_/, /500/);
  await open("/profile/login");
  await openBookings(page);
  await page.getByText("HISTORY").waitFor();
  const more = page.getByRole("button", { name: "View more" });
  await more.first().click();
  await page.getByText("Berlin").first().waitFor();
  await more.click();
  // The second of them is the oldest stay.
  const oldest = page.getByText("No-Show").nth(1);
  await oldest.waitFor();

  await switchOn({ path: "/users/orders", effect: "unreachable" });
  await comeBack(page);
  const notice = page.getByRole("alert").filter({ hasText: "Unable to connect" });
  await notice.waitFor();
  assert.equal(await oldest.count(), 1, "what was shown stays");
  await switchesOff();
  await page.getByRole("button", { name: "Try again" }).click();
  await notice.waitFor({ state: "detached" });
  await oldest.waitFor();

  await page
    .getByRole("button", { name: /^Delete this reservation/ })
    .first()
    .click();
  await page.getByTestId("modal-backdrop").click({ position: { x: 10, y: 300 } });
  await page.getByRole("menuitem").waitFor({ state: "detached" });

  const removeLatest = async (daysAgo: number) => {
    const day = new Date(now().getTime() - daysAgo * 86_400_000);
    const date = day.toLocaleDateString("en-GB", { day: "2-digit", month: "short", year: "numeric" });
    const latest = page.getByText(date);
    await latest.waitFor();
    await page.getByRole("button", { name: new RegExp(`^Delete this reservation, .+, ${date}$`) }).click();
    await page.getByRole("menuitem").click();
    await page.getByRole("button", { name: "Remove" }).dblclick();
    return latest;
  };
  await (await removeLatest(3)).waitFor({ state: "detached" });
  assert.equal((await received("/bookings/*/anonymize")).length, 1);
  await switchOn({ path: "/bookings/*/anonymize", effect: "lost" });
  await (await removeLatest(10)).waitFor({ state: "detached" });
  await switchesOff();
  await switchOn({ path: "/bookings/*/anonymize", effect: "fail" });
  const kept = await removeLatest(19);
  // The lost answer was none.
  await page.getByText("An error has occurred").waitFor();
  await page.getByRole("button", { name: "Continue" }).click();
  assert.equal(await kept.count(), 1);
  await switchesOff();

  await switchOn({ path: "/tunnel/booking/*", effect: "fail" });
  await cards(page).first().dblclick();
  await page.waitForURL(/reservation\/details\?bookingUuid=/);
  await page.getByText("An error has occurred").waitFor();
  await switchesOff();
  await page.getByRole("button", { name: "Try again" }).click();
  await page.getByText(/Reservation No\. ZE\d+/).waitFor();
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
  const none = { bookings: null, pagination: { page: 1, lastPage: 0, itemsPerPage: 6, total: 0 } };
  await switchOn({ path: "/users/orders?checkin-after*", effect: "answer", body: none });
  await page.getByRole("button", { name: "Try again" }).click();
  await page.getByText("No upcoming reservations").waitFor();
});

journey(
  "A booking is found without an account, by e-mail and by phone, and then the login shows them all",
  async ({ page, open, switchOn, switchesOff, received, expectErrors }) => {
    expectErrors(/404/, /500/);
    await open("/profile/login");
    const answer = page.waitForResponse(/users\/orders\?checkin-after/);
    await openBookings(page);
    const { bookings } = (await (await answer).json()) as { bookings: { bookingReference: string }[] };
    const reference = bookings[0]!.bookingReference;
    await openTab(page, "Profile");
    await page.getByTestId("PROFILE_LOGOUT_LINK").click();
    await openTab(page, "Reservations");

    const show = page.getByRole("button", { name: "View my reservation" });
    const notFound = page.getByText("Reservation not found");
    await page.getByRole("textbox", { name: "Reservation number" }).fill(reference);
    await page.getByRole("textbox", { name: "Email" }).fill("Noor@zelmor.example ");
    await show.click();
    await notFound.waitFor();

    await page.getByRole("radio", { name: "Phone number" }).click();
    await page.getByRole("textbox", { name: "Phone number" }).fill("0612345678");
    await switchOn({ path: "/order/*/can-cancel", effect: "fail" });
    await show.click();
    await page.getByText("An error has occurred").waitFor();
    assert.equal(await notFound.count(), 0, "a server that fails knows nothing about the booking");
    await page.getByRole("button", { name: "Continue" }).click();
    await switchesOff();
    await show.dblclick();
    await page.waitForURL(/reservation\/details\?bookingUuid=/);
    const asked = await received("/order/*/can-cancel");
    assert.deepEqual(
      asked.map(({ query }) => [query.email, query.phoneNumber]),
      [
        ["noor@zelmor.example", undefined],
        [undefined, "+33612345678"],
        [undefined, "+33612345678"],
      ],
    );

    await page.goBack();
    await page.getByRole("radio", { name: "Email" }).click();
    assert.equal(await page.getByRole("textbox", { name: "Email" }).inputValue(), "");
    await page.getByRole("button", { name: "Log in" }).click();
    const login = page.getByRole("dialog");
    await login.getByLabel("Email").fill("camille@zelmor.example");
    await login.getByLabel("Password").first().fill(SEED_PASSWORD);
    await page.keyboard.press("Enter");
    await page.getByText("UPCOMING RESERVATIONS").waitFor();
  },
  { locale: "en-FR" },
);

journey("A stay is cancelled from its card, once, and the list follows", async ({ page, open, received }) => {
  await open("/profile/login");
  await openBookings(page);
  const buttons = page.getByTestId("BOOKING_CARD_CANCEL_BUTTON");
  await buttons.first().waitFor();
  const before = await buttons.count();
  await buttons.first().dblclick();
  await page.getByRole("checkbox", { name: "I've changed my mind" }).click();
  await page.getByTestId("CANCEL_FORM_SUBMIT_BTN").click();
  await page.getByTestId("CANCEL_FORM_CONFIRM_BTN").dblclick();
  await page.getByRole("button", { name: "Continue" }).click();
  assert.equal(await page.getByText("Cancel my reservation").count(), 0);
  await page.goBack();
  await page.getByText("Cancelled").first().waitFor();
  assert.equal(await buttons.count(), before - 1);
  assert.equal((await received("/bookings/*/cancel")).length, 1);
});
