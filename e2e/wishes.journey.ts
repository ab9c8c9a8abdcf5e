import assert from "node:assert/strict";

import type { Page } from "playwright-core";

import { eventually } from "./eventually";
import { journey, type Journey } from "./journey";
import { pressTwice, pressUntilOpen } from "./pressTwice";
import { signIn } from "./signIn";

/** Nothing to pay online; a sliding stay, whose arrival must be known. */
const PLAIN = "le-clos-ondaval-paris";
const SLIDING = "palissane-montmartre-paris";

const PREPAID = "bastivere-paris";

const RESERVE = "HOTEL_VIEW_OFFERS_ZELMOR_OFFERS_TIME_SLOT_OFFERS_ROOM_OFFERS_BOOKED_BTN";
const CONTINUE = "PAYMENT_TUNNEL_CONTINUE_BUTTON";
const TERMS = "PAYMENT_TUNNEL_PERSONNALISATION_TERMS_AND_DATA_PRIVACY";
const ARRIVAL = "PAYMENT_TUNNEL_PERSONNALISATION_TIME_ARRIVAL_DROPDOWN";

async function openWishes(it: Journey, slug: string, account = "noor@zelmor.example") {
  const { page, open } = it;
  await signIn(it, account);
  await open(`/hotel/${slug}`);
  await page.getByTestId(RESERVE).first().click();
  await page.getByTestId(CONTINUE).waitFor();
}

const goOn = (page: Page) => page.getByTestId(CONTINUE).click();
const isConfirmed = (page: Page) => page.waitForURL(/confirm/);
const sent = async ({ received }: Journey, end: string) =>
  (await received()).filter(({ path }) => path.endsWith(end));

journey("Extras, a code and a wish reach the hotel as the guest chose them", async (it) => {
  const { page, switchOn, switchesOff } = it;
  await openWishes(it, PLAIN);

  // Only the first of many taps is answered late.
  await switchOn({ path: "/order/*/addon", effect: "slow", delay: 3000, times: 1 });
  await page.getByRole("button", { name: /^Add Continental breakfast/ }).click();
  for (const quantity of [2, 3, 4]) {
    await page.getByRole("button", { name: `Continental breakfast ${quantity}` }).click();
  }
  await page.getByRole("button", { name: "Continental breakfast 3" }).click();
  await page.getByText("3 selected").waitFor();
  await switchesOff();

  await page.getByText("Your request").click();
  await page.getByRole("button", { name: "Room", exact: true }).click();
  await page.getByRole("radio", { name: /high floor/ }).click();
  await pressUntilOpen(page.getByTestId(ARRIVAL));
  await page.getByRole("button", { name: "11:00 - 12:00" }).click();

  await goOn(page);
  await page.getByText("You must agree to the Terms").waitFor();
  await page.getByTestId(TERMS).click();
  await goOn(page);
  await isConfirmed(page);

  const details = (await sent(it, "")).find(
    ({ method, path }) => method === "PUT" && /order\/[^/]+$/.test(path),
  );
  const body = details?.body as Record<string, unknown>;
  assert.equal(body.specialRequestBody, "Room : I would like a room with a high floor");
  assert.equal(body.arrivalTime, "11:00");
  const told = (await it.journal("product-analytics"))
    .filter(({ name }) => name === "checkout_update")
    .at(-1);
  assert.equal((told?.payload as Record<string, unknown>).booking_confirmed_count, 1);
  const addons = (await sent(it, "/addon")).map(
    ({ body: change }) => (change as { quantity: number }).quantity,
  );
  assert.equal(addons.at(-1), 3);
  assert.ok(addons.length < 5, `${addons.length} requests`);
});

journey("Extras that failed to load are there once the guest is back", async (it) => {
  const { page, switchOn, comeBackAfter, expectErrors } = it;
  expectErrors(/addons/);
  const failures = 4;
  // The hotel's page asks for the hotel's own.
  const countAsked = async () =>
    (await sent(it, "/addons")).filter(({ path }) => path.includes("/offer/")).length;
  await switchOn({ path: "/bookings/offer/*/addons", effect: "fail", status: 503, times: failures });
  await openWishes(it, PLAIN);
  await eventually(async () => assert.equal(await countAsked(), failures));
  await eventually(async () => {
    await comeBackAfter(0.1);
    assert.equal(await countAsked(), failures + 1);
  });
  await page.getByRole("button", { name: /^Add Continental breakfast/ }).waitFor();
});

journey("A promotion code says why it doesn't count, and counts once it can", async (it) => {
  const { page, switchOn, switchesOff, expectErrors } = it;
  expectErrors(/promotion-code/);
  await openWishes(it, PLAIN, "alex.ambassador@zelmor.example");
  const code = page.getByLabel("Do you have a promo code or gift card?");
  await switchOn({ path: "/order/*/promotion-code", effect: "unreachable" });
  await code.fill("day10");
  await page.getByRole("button", { name: "Apply" }).click();
  await page.getByRole("alert").getByText("Unable to connect to the Internet.").waitFor();
  await switchesOff();

  await code.fill("unknown");
  await page.getByRole("button", { name: "Apply" }).click();
  await page.getByRole("alert").getByText("This code can't be used for this booking.").waitFor();
  await code.fill("day10");
  await page.getByRole("button", { name: "Apply" }).click();
  await page.getByRole("button", { name: "Remove" }).waitFor();
  assert.equal(await page.getByRole("alert").count(), 0);
});

journey('A code that is only typed counts at "Continue", which goes on with the next press', async (it) => {
  const { page, expectErrors } = it;
  expectErrors(/promotion-code/);
  await openWishes(it, PLAIN, "alex.ambassador@zelmor.example");
  await page.getByTestId(TERMS).click();
  const code = page.getByLabel("Do you have a promo code or gift card?");
  await code.fill("unknown");
  await goOn(page);
  await page.getByRole("alert").getByText("This code can't be used for this booking.").waitFor();
  await code.fill("day10");
  await goOn(page);
  await page.getByRole("button", { name: "Remove" }).waitFor();
  assert.equal((await sent(it, "/confirm")).length, 0);
  await goOn(page);
  await isConfirmed(page);
  assert.equal((await sent(it, "/promotion-code")).length, 2);
});

journey("One code counts at a time, and another can be typed once it is taken away", async (it) => {
  const { page } = it;
  await openWishes(it, PLAIN, "alex.ambassador@zelmor.example");
  const code = page.getByLabel("Do you have a promo code or gift card?");
  await code.fill("welcome5");
  await page.getByRole("button", { name: "Apply" }).click();
  const remove = page.getByRole("button", { name: "Remove" });
  await remove.waitFor();
  assert.equal(await code.isEditable(), false);
  assert.equal(await code.inputValue(), "WELCOME5");
  await remove.click();
  await remove.waitFor({ state: "detached" });
  assert.equal(await code.inputValue(), "");
  await code.fill("day10");
  await page.getByRole("button", { name: "Apply" }).click();
  await remove.waitFor();
  const codes = (await sent(it, "/promotion-code")).map(
    ({ body }) => (body as { promoCode: unknown }).promoCode,
  );
  assert.deepEqual(codes, ["WELCOME5", null, "DAY10"]);
});

journey("No total is confirmed that the guest hasn't seen", async (it) => {
  const { page, switchOn, switchesOff, expectErrors } = it;
  expectErrors(/promotion-code/, /tunnel\/booking/);
  await openWishes(it, PLAIN, "alex.ambassador@zelmor.example");
  await page.getByTestId(TERMS).click();
  await switchOn({ path: "/order/*/promotion-code", effect: "lost" });
  await page.getByLabel("Do you have a promo code or gift card?").fill("day10");
  await page.getByRole("button", { name: "Apply" }).click();
  const remove = page.getByRole("button", { name: "Remove" });
  await remove.waitFor();
  assert.equal(await page.getByRole("alert").count(), 0, "The order shows the code");

  await switchOn({ path: "/tunnel/booking/*", effect: "unreachable" });
  await remove.click();
  await page.getByRole("alert").getByText("Unable to connect to the Internet.").waitFor();
  await switchesOff();
  await goOn(page);
  await page.getByText(/^It’s now £[\d.]+\. Nothing has been booked yet\.$/).waitFor();
  await page.getByRole("button", { name: "Got it" }).click();
  assert.equal((await sent(it, "/confirm")).length, 0);
  await goOn(page);
  await isConfirmed(page);
});

journey("A wish and an arrival are still there when the guest comes back from the payment", async (it) => {
  const { page } = it;
  await openWishes(it, PREPAID);
  await page.getByText("Your request").click();
  await page.getByRole("button", { name: "Room", exact: true }).click();
  await page.getByRole("radio", { name: /high floor/ }).click();
  await page.getByTestId(ARRIVAL).click();
  await page.getByRole("button", { name: "11:00 - 12:00" }).click();
  const details = async () => (await it.received("/order/*")).filter(({ method }) => method === "PUT");
  for (const times of [1, 2]) {
    await page.getByTestId(TERMS).click();
    await goOn(page);
    await page.getByRole("button", { name: "Edit" }).click();
    assert.equal((await details()).length, times);
  }
  const [first, second] = await details();
  assert.equal((first!.body as Record<string, unknown>).arrivalTime, "11:00");
  assert.deepEqual(second!.body, first!.body);
});

journey('What failed at "Continue" is sent again from its alert', async (it) => {
  const { page, switchOn, expectErrors } = it;
  expectErrors(/order/);
  await openWishes(it, PLAIN);
  await page.getByTestId(TERMS).click();
  await switchOn({ path: "/order/*", method: "PUT", effect: "fail", times: 1 });
  await goOn(page);
  await page.getByRole("button", { name: "Try again" }).click();
  await isConfirmed(page);
});

journey("A sliding stay needs its arrival, and tells when it ends", async (it) => {
  const { page } = it;
  await openWishes(it, SLIDING);
  await page.getByTestId(TERMS).click();
  await goOn(page);
  await page.getByText("Choose an arrival time to confirm your booking.").waitFor();
  await page.getByTestId(ARRIVAL).click();
  await page.getByRole("button", { name: "10:00 AM" }).click();
  await page.getByText("Check-out at 1:00 PM").waitFor();
});

journey(
  "Hours that have begun by the hotel's clock can't be chosen for a sliding stay",
  async (it) => {
    const { page } = it;
    await openWishes(it, SLIDING);
    await page.getByTestId(ARRIVAL).click();
    await page.getByRole("button", { name: "1:00 PM" }).waitFor();
    assert.equal(await page.getByRole("button", { name: "12:00 PM" }).count(), 0);
  },
  { at: "2026-06-16T12:30", timezoneId: "America/New_York" },
);

journey("A booking whose confirmation got lost isn't made twice", async (it) => {
  const { page, switchOn, switchesOff, expectErrors } = it;
  expectErrors(/confirm/, /tunnel\/booking/);
  await openWishes(it, PLAIN);
  await page.getByTestId(TERMS).click();
  await switchOn({ path: "/order/*/confirm", effect: "lost" });
  await switchOn({ path: "/tunnel/booking/*", effect: "unreachable" });
  await goOn(page);
  await page.getByText("We can’t tell yet whether your booking went through").waitFor();
  await switchesOff();
  const before = (await sent(it, "/confirm")).length;
  await page.getByRole("button", { name: "Check again" }).click();
  await isConfirmed(page);
  assert.equal((await sent(it, "/confirm")).length, before);
});

journey("A code by SMS confirms the booking; a wrong one says so", async (it) => {
  const { page, expectErrors } = it;
  expectErrors(/confirm-sms/);
  await openWishes(it, PLAIN, "sam.sms@zelmor.example");
  await page.getByTestId(TERMS).click();
  await goOn(page);
  const code = page.getByPlaceholder("• • • •");
  await code.fill("9999");
  await page.getByRole("button", { name: "Confirm my booking" }).click();
  await page.getByText("Invalid verification code").waitFor();
  await code.fill("1234");
  await pressTwice(page.getByRole("button", { name: "Confirm my booking" }));
  await isConfirmed(page);
  assert.equal((await sent(it, "/confirm-sms")).length, 2);
});
