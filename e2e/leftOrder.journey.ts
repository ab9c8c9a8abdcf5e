/** Who leaves while an order is paid or confirmed learns what became of it; nobody books or pays twice. */
import assert from "node:assert/strict";

import { eventually } from "./eventually";
import { journey, type Journey } from "./journey";
import { logIn } from "./logIn";
import { button, chargesOf, goOn, isSent, openCheckout, reachConfirmation } from "./openPayment";
import { expectOnePurchase, listPurchases } from "./purchases";
import { setFlags } from "./setFlags";

/** The whole price prepaid by card, and nothing to pay online. */
const PAID = { slug: "bastivere-paris", name: "Bastivere Paris" };
const OTHER_PAID = "maison-zephirine-paris";
const FREE = { slug: "le-clos-ondaval-paris", name: "Le Clos Ondaval" };

const PAY = "/order/*/stripe/checkout";
const CONFIRM = "/order/*/confirm";
const SLOW = 2500;

const inSight = ({ page }: Journey, testId: string) => page.getByTestId(testId).filter({ visible: true });

const RESERVE = "HOTEL_VIEW_OFFERS_ZELMOR_OFFERS_TIME_SLOT_OFFERS_ROOM_OFFERS_BOOKED_BTN";
const CONFIRMED = "Your daytime reservation is confirmed!";

/** The alert that tells it, wherever the guest is. */
const news = ({ page }: Journey, title = CONFIRMED) => page.getByRole("dialog", { name: title });

/** Every booking has its e-mail, whoever made it. */
async function countBookings({ address }: Journey): Promise<number> {
  const outbox = (await (await fetch(`${address}/_dev/outbox`)).json()) as { text: string }[];
  return outbox.filter(({ text }) => text.startsWith("Your booking")).length;
}

async function payByCard(it: Journey) {
  await goOn(it.page);
  await it.page.getByLabel("Card number").selectOption("pm_good");
  await button(it, "Pay now").click();
}

const leave = (it: Journey) => button(it, "Back to the hotel page").click();
const sendLink = ({ page }: Journey, link: string) =>
  page.evaluate((detail) => void dispatchEvent(new CustomEvent("app-link", { detail })), link);

const WAYS_OUT: [string, (it: Journey) => Promise<unknown>][] = [
  ["the header", leave],
  ["the browser's back button", ({ page }) => page.goBack()],
  ["a link", (it) => sendLink(it, "zelmor://account/bookings")],
  ["a reload", ({ page }) => page.reload()],
];

for (const [way, go] of WAYS_OUT) {
  journey(`Left by ${way} while the payment runs: told once, and to the services as well`, async (it) => {
    const { page, switchOn } = it;
    await openCheckout(it, PAID.slug);
    await switchOn({ path: PAY, effect: "slow", delay: SLOW, times: 1 });
    await payByCard(it);
    await isSent(it, PAY);
    await go(it);
    await news(it).getByText(PAID.name).waitFor();
    await expectOnePurchase(it);
    await news(it).getByRole("button", { name: "Close" }).click();
    await news(it).waitFor({ state: "detached" });
    await page.reload();
    await page.waitForTimeout(2000);
    assert.equal(await news(it).count(), 0);
    assert.equal((await chargesOf(it)).length, 1);
  });

  journey(`Left by ${way} while the stay is confirmed: told, and its confirmation opens`, async (it) => {
    const { page, switchOn } = it;
    await openCheckout(it, FREE.slug);
    await switchOn({ path: CONFIRM, effect: "slow", delay: SLOW, times: 1 });
    await goOn(page);
    await isSent(it, CONFIRM);
    await go(it);
    await news(it).getByRole("button", { name: "View my reservation" }).click();
    await reachConfirmation(page);
    await page.getByText(/^Reservation number ZE\d+$/).waitFor();
    assert.equal(await countBookings(it), 1);
  });
}

journey("Left while a code by SMS is checked: told as well", async (it) => {
  const { page, open, switchOn } = it;
  await open("/profile/login");
  await logIn(page, "sam.sms@zelmor.example");
  await page.getByTestId("PROFILE_LOGOUT_LINK").waitFor();
  await openCheckout(it, FREE.slug);
  await goOn(page);
  await page.getByPlaceholder("• • • •").fill("1234");
  await switchOn({ path: "/order/*/confirm-sms", effect: "slow", delay: SLOW, times: 1 });
  await button(it, "Confirm my booking").click();
  await leave(it);
  await news(it).getByText(FREE.name).waitFor();
  await news(it).getByRole("button", { name: "Close" }).click();
  assert.equal(await countBookings(it), 1);
});

journey("A refusal that comes after the guest has left is told, too", async (it) => {
  const { page, switchOn, expectErrors } = it;
  expectErrors(/confirm/);
  await openCheckout(it, FREE.slug);
  await switchOn({ path: CONFIRM, effect: "refuse", code: "17003", delay: SLOW });
  await goOn(page);
  await leave(it);
  const alert = news(it, "Your booking didn’t go through");
  await alert.getByText(FREE.name).waitFor();
  await alert.getByRole("button", { name: "Got it" }).click();
  assert.equal(await countBookings(it), 0);
});

journey("Left before an order that costs something else by now: told that nothing is booked", async (it) => {
  const { page, address, received, switchOn } = it;
  await openCheckout(it, FREE.slug);
  await page.getByRole("button", { name: /^Add Continental breakfast/ }).click();
  await page.getByText("1 selected").waitFor();
  const [added] = await received("/order/*/addon");
  // On another device.
  await fetch(`${address}${added!.path}`, {
    method: added!.method,
    headers: { "content-type": "application/json" },
    body: JSON.stringify({ ...(added!.body as object), quantity: 2 }),
  });
  await switchOn({ path: "/order/*", method: "PUT", effect: "slow", delay: SLOW, times: 1 });
  await goOn(page);
  await leave(it);
  await news(it, "Your booking didn’t go through").getByText(FREE.name).waitFor();
  assert.equal(await countBookings(it), 0);
});

journey("The same stay reserved again, while its first order is confirmed: one booking", async (it) => {
  const { page, received, switchOn } = it;
  await openCheckout(it, FREE.slug);
  await switchOn({ path: CONFIRM, effect: "slow", delay: 4000, times: 1 });
  await goOn(page);
  await leave(it);
  await inSight(it, RESERVE).first().click();
  await inSight(it, "PAYMENT_TUNNEL_CONTINUE_BUTTON").waitFor();
  await inSight(it, "PAYMENT_TUNNEL_PERSONNALISATION_TERMS_AND_DATA_PRIVACY").click();
  await inSight(it, "PAYMENT_TUNNEL_CONTINUE_BUTTON").click();
  await reachConfirmation(page);
  await page.waitForTimeout(1000);
  assert.equal(await news(it).count(), 0);
  assert.equal(await countBookings(it), 1);
  assert.equal((await received(CONFIRM)).length, 1);

  await page.goBack();
  await page.waitForTimeout(500);
  assert.equal(await inSight(it, "PAYMENT_TUNNEL_CONTAINER").count(), 0, "No way leads back to the checkout");
});

journey("Paid without an account, reserved again with one: one charge", async (it) => {
  const { page, address, open, switchOn, switchesOff, expectErrors } = it;
  expectErrors(/stripe\/checkout/, /tunnel\/booking/);
  await open(`/hotel/${PAID.slug}`);
  await inSight(it, RESERVE).first().click();
  await page.getByTestId("PAYMENT_TUNNEL_CONTINUE_AS_GUEST_BTN").click();
  const form = page.getByRole("dialog");
  const field = (name: string) => form.getByTestId(`PAYMENT_TUNNEL_SIGNUP_BASE_FORM_${name}`);
  await field("FIRSTNAME_INPUT").fill("Jeanne");
  await field("LASTNAME_INPUT").fill("Doe");
  await field("EMAIL_INPUT").fill("jeanne@mail.example");
  await field("PHONE").fill("07400123456");
  await field("CONFIRM_BTN").click();
  await inSight(it, "PAYMENT_TUNNEL_CONTINUE_BUTTON").waitFor();
  await switchOn({ path: "/tunnel/booking/*", effect: "unreachable" });
  await switchOn({ path: PAY, effect: "lost" });
  await payByCard(it);
  await page.getByText("We can’t tell yet whether your payment went through").waitFor();

  await open("/profile/login");
  await logIn(page, "noor@zelmor.example");
  await page.getByTestId("PROFILE_LOGOUT_LINK").waitFor();
  // As soon as it can be found out, what became of the payment is told over whatever is open.
  await page.addLocatorHandler(news(it), () => button(it, "Close").click());
  await switchesOff();
  await page.goto(`${address}/hotel/${PAID.slug}`);
  await inSight(it, RESERVE).first().click();
  await reachConfirmation(page);
  assert.equal((await chargesOf(it)).length, 1);
});

journey(
  "Another hotel's checkout stays open, and charges nothing before the first stay is told",
  async (it) => {
    const { page, switchOn, switchesOff, expectErrors } = it;
    expectErrors(/stripe\/checkout/, /tunnel\/booking/);
    await openCheckout(it, PAID.slug);
    await switchOn({ path: "/tunnel/booking/*", effect: "unreachable" });
    await switchOn({ path: PAY, effect: "lost", times: 1 });
    await payByCard(it);
    await page.getByText("We can’t tell yet whether your payment went through").waitFor();

    await openCheckout(it, OTHER_PAID);
    await payByCard(it);
    await page.getByText(`your payment for ${PAID.name} (16 June) went through`).waitFor();
    // Until the look-up that follows has failed, too.
    await page.waitForTimeout(1000);
    await switchesOff();
    await button(it, "Pay now").click();
    await news(it).getByText(PAID.name).waitFor();
    await news(it).getByRole("button", { name: "Close" }).click();
    assert.equal((await chargesOf(it)).length, 1);
    await button(it, "Pay now").click();
    await reachConfirmation(page);
    assert.equal((await chargesOf(it)).length, 2);
  },
);

const WAYS_BACK: [string, (it: Journey) => Promise<unknown>][] = [
  ["its header", (it) => button(it, "Close").click()],
  ["the device's back button", ({ page }) => page.keyboard.press("Escape")],
];

for (const [way, close] of WAYS_BACK) {
  journey(`A confirmation opened over another hotel's checkout gives that back, by ${way}`, async (it) => {
    const { page, switchOn, switchesOff, expectErrors } = it;
    expectErrors(/confirm/, /tunnel\/booking/);
    await openCheckout(it, FREE.slug);
    await switchOn({ path: "/tunnel/booking/*", effect: "unreachable" });
    await switchOn({ path: CONFIRM, effect: "lost", times: 1 });
    await goOn(page);
    await button(it, "Check again").waitFor();

    await openCheckout(it, OTHER_PAID);
    await goOn(page);
    await page.getByLabel("Card number").selectOption("pm_good");
    await switchesOff();
    await it.comeBackAfter(0);
    await news(it).getByRole("button", { name: "View my reservation" }).click();
    await page.getByText(/^Reservation number ZE\d+$/).waitFor();
    await news(it).waitFor({ state: "detached" });
    await close(it);
    // As it was left, the card included.
    await button(it, "Pay now").click();
    await reachConfirmation(page);
    assert.equal((await chargesOf(it)).length, 1);
  });
}

journey(
  "A stay that turns out booked is read of before the checkout vendor opens a page for another",
  async (it) => {
    const { page, switchOn, switchesOff, expectErrors } = it;
    expectErrors(/stripe\/checkout/, /tunnel\/booking/);
    await openCheckout(it, PAID.slug);
    await switchOn({ path: "/tunnel/booking/*", effect: "unreachable" });
    await switchOn({ path: PAY, effect: "lost", times: 1 });
    await payByCard(it);
    await page.getByText("We can’t tell yet whether your payment went through").waitFor();

    await openCheckout(it, "ulmaine-house-singapore");
    await goOn(page);
    const payNow = button(it, "PayNow");
    await payNow.waitFor();
    // Until the look-up that came with the checkout has failed, too.
    await page.waitForTimeout(3000);
    await switchesOff();
    await payNow.click();
    await news(it).getByText(PAID.name).waitFor();
    await page.waitForTimeout(1000);
    assert.equal(await button(it, "Pay").count(), 0);
    await news(it).getByRole("button", { name: "Close" }).click();
    await payNow.click();
    await button(it, "Pay").click();
    await reachConfirmation(page);
    assert.equal((await chargesOf(it)).length, 2);
  },
);

journey("A payment that the server never takes keeps nobody from another hotel for long", async (it) => {
  const { page, switchOn, switchesOff, comeBackAfter, expectErrors } = it;
  expectErrors(/stripe\/checkout/);
  await openCheckout(it, PAID.slug);
  await switchOn({ path: PAY, effect: "fail" });
  await goOn(page);
  await button(it, "Wallet").click();
  await button(it, "Approve").click();
  await page.getByText("We can’t tell yet whether your payment went through").waitFor();

  await comeBackAfter(0.1);
  await openCheckout(it, "ulmaine-house-singapore");
  await goOn(page);
  await button(it, "PayNow").click();
  // The server may be at work on the first payment until then.
  await news(it, "Your booking didn’t go through").getByText(PAID.name).waitFor();
  await button(it, "Got it").click();
  await switchesOff();
  await button(it, "Pay").click();
  await reachConfirmation(page);
  await comeBackAfter(0);
  await page.waitForTimeout(1000);
  assert.equal((await chargesOf(it)).length, 1);
});

journey("A checkout that was finished under another screen leads to its confirmation", async (it) => {
  const { page, switchOn } = it;
  await openCheckout(it, FREE.slug);
  await switchOn({ path: CONFIRM, effect: "slow", delay: SLOW, times: 1 });
  await goOn(page);
  await sendLink(it, `zelmor://hotels/${PAID.slug}`);
  await news(it).getByRole("button", { name: "Close" }).click();
  await page.goBack();
  await reachConfirmation(page);
  await page.getByText(/^Reservation number ZE\d+$/).waitFor();
  await page.goBack();
  await page.waitForURL(`**/hotel/${FREE.slug}`);
});

journey(
  "Back from a booking that was cancelled before its confirmation opened: where the guest was",
  async (it) => {
    const { page, address, received, switchOn } = it;
    await openCheckout(it, FREE.slug);
    await switchOn({ path: CONFIRM, effect: "slow", delay: SLOW, times: 1 });
    await goOn(page);
    await isSent(it, CONFIRM);
    await leave(it);
    await news(it).waitFor();
    const [confirmed] = await received(CONFIRM);
    // On another device.
    await fetch(address + confirmed!.path.replace(/order\/(.+)\/confirm/, "bookings/$1/cancel"), {
      method: "PUT",
      headers: { "content-type": "application/json" },
      body: JSON.stringify({ reasonCode: "OTHER", origin: 8 }),
    });
    await news(it).getByRole("button", { name: "View my reservation" }).click();
    await page.getByText("Cancelled", { exact: true }).waitFor();
    await page.goBack();
    await page.waitForURL(`**/hotel/${FREE.slug}`);
    // The page that only led on closes by itself, and nothing more.
    await page.waitForTimeout(500);
    assert.match(page.url(), /\/hotel\//);
  },
);

journey("An order that nobody has paid isn't confirmed, and can be looked at again", async (it) => {
  const { page, open, address } = it;
  const ordered = page.waitForResponse((answer) => /\/order$/.test(new URL(answer.url()).pathname));
  await openCheckout(it, FREE.slug);
  const { bookingUuid } = (await (await ordered).json()) as { bookingUuid: string };
  // As a checkout leaves it that took the order for booked.
  const kept = JSON.stringify([{ bookingUuid, since: it.now().getTime() }]);
  await page.evaluate((value) => localStorage.setItem("fast/told_bookings", value), kept);
  await open(`/confirm?bookingUuid=${bookingUuid}&offerType=zelmor`);
  await page.getByText("We can’t tell yet whether your booking went through").waitFor();
  assert.equal(await page.getByText(CONFIRMED).count(), 0);
  assert.deepEqual(await listPurchases(it), []);

  const headers = { "content-type": "application/json" };
  await fetch(`${address}/website/order/${bookingUuid}/confirm`, { method: "POST", headers, body: "{}" });
  await button(it, "Check again").click();
  await page.getByText(CONFIRMED).waitFor();
});

journey("The countdown ends with its own offer alone; the list of bookings shows the new one", async (it) => {
  const { page, journal, switchOn } = it;
  const countdown = async () => (await journal("live-activity")).map(({ name }) => name);
  await setFlags(page, { live_activity_panier_abandonne: "on" });
  await openCheckout(it, FREE.slug);
  await switchOn({ path: CONFIRM, effect: "slow", delay: SLOW, times: 1 });
  await goOn(page);
  await sendLink(it, "zelmor://account/bookings");
  await page.getByText("No upcoming reservations").waitFor();
  await news(it).getByRole("button", { name: "Close" }).click();
  await eventually(async () => assert.equal((await countdown()).at(-1), "end"));
  await page.getByText(FREE.name).filter({ visible: true }).first().waitFor();
});

journey(
  "A gateway's error hides a booking: it is looked for again before anything is sent again",
  async (it) => {
    const { page, received, switchOn, expectErrors } = it;
    expectErrors(/confirm/);
    await openCheckout(it, FREE.slug);
    await switchOn({ path: CONFIRM, effect: "fail", status: 504, doneAfter: 4000 });
    await goOn(page);
    await button(it, "Check again").click();
    await reachConfirmation(page);
    assert.equal(await countBookings(it), 1);
    assert.equal((await received(CONFIRM)).length, 1);
  },
);
