import assert from "node:assert/strict";

import { someOffer } from "../backend/testing/someOffer";
import { bookStay } from "./bookStay";
import { eventually } from "./eventually";
import { journey, type Journey } from "./journey";
import { pressTwice } from "./pressTwice";
import { expectOnePurchase, listPurchases } from "./purchases";
import { requestStay } from "./requestStay";
import { signIn } from "./signIn";

/** Nothing to pay online. */
const HOTEL = "le-clos-ondaval-paris";

const RESERVE = "HOTEL_VIEW_OFFERS_ZELMOR_OFFERS_TIME_SLOT_OFFERS_ROOM_OFFERS_BOOKED_BTN";
const CONTINUE = "PAYMENT_TUNNEL_CONTINUE_BUTTON";
const TERMS = "PAYMENT_TUNNEL_PERSONNALISATION_TERMS_AND_DATA_PRIVACY";
const BACK_TO_HOTEL = "CONFIRMATION_BOOKING_GO_BACK_TO_HOTEL_PAGE";

const READ = "/tunnel/booking/*";
const title = ({ page }: Journey) =>
  page.getByRole("heading", { name: "Your daytime reservation is confirmed!" });
const number = ({ page }: Journey) => page.getByText(/^Reservation number ZE\d+$/);

/** From the hotel's page to the last press. */
async function prepare(it: Journey) {
  const { page, open } = it;
  await signIn(it, "noor@zelmor.example");
  await open(`/hotel/${HOTEL}`);
  await page.getByTestId(RESERVE).first().click();
  await page.getByTestId(TERMS).click();
}

journey("A booking is confirmed, and told to each service once", async (it) => {
  const { page, journal, received, switchOn, switchesOff, expectErrors } = it;
  expectErrors(/confirmation\/sms/);
  await prepare(it);
  await page.getByTestId(CONTINUE).click();
  await title(it).waitFor();
  await number(it).waitFor();
  await expectOnePurchase(it);

  const text = page.getByRole("button", { name: "Text me my confirmation" });
  const sent = page.getByText("The confirmation SMS has been sent");
  await switchOn({ path: "/bookings/*/confirmation/sms", effect: "fail", status: 503 });
  await text.click();
  await page.getByText("An error has occurred").waitFor();
  await page.getByRole("button", { name: "Continue" }).last().click();
  assert.equal(await sent.count(), 0);
  await switchesOff();
  await pressTwice(text);
  await sent.waitFor();
  assert.ok(await text.isDisabled());
  assert.equal((await received("/bookings/*/confirmation/sms")).length, 2, "a failed one and one more");

  await page.getByRole("button", { name: "Add to my calendar" }).click();
  await eventually(async () => assert.equal((await journal("calendar")).length, 1));

  await page.reload();
  await title(it).waitFor();
  await page.waitForTimeout(500);
  assert.deepEqual(await listPurchases(it), []);
  await page.getByRole("button", { name: "Close", exact: true }).click();
  await page.waitForURL((url) => url.pathname === "/");
});

journey("A booking that can't be loaded or drawn shows its number, and comes at the next try", async (it) => {
  const { page, received, switchOn, switchesOff, expectErrors } = it;
  expectErrors(/tunnel\/booking/, /TypeError/);
  await prepare(it);
  await switchOn({ path: READ, method: "GET", effect: "fail", status: 503 });
  await page.getByTestId(CONTINUE).click();
  await page.getByText("The details can’t be loaded at the moment.").waitFor();
  await title(it).waitFor();
  await number(it).waitFor();
  assert.deepEqual(await listPurchases(it), []);

  await switchesOff();
  const damaged = { bookingUuid: "b", marking: "confirmed", offer: null };
  await switchOn({ path: READ, method: "GET", effect: "answer", body: damaged });
  const { length: readings } = await received(READ);
  await page.getByRole("button", { name: "Try again" }).click();
  await eventually(async () => assert.ok((await received(READ)).length > readings));
  await number(it).waitFor();

  await switchesOff();
  await page.getByRole("button", { name: "Try again" }).click();
  await page.getByTestId(BACK_TO_HOTEL).click();
  await page.waitForURL(new RegExp(`/hotel/${HOTEL}`));
});

journey("A confirmation that never comes keeps its number, and its purchase is told later", async (it) => {
  const { page, open, switchOn, switchesOff, expectErrors } = it;
  expectErrors(/tunnel\/booking/);
  await prepare(it);
  await switchOn({ path: READ, method: "GET", effect: "fail", status: 503 });
  await page.getByTestId(CONTINUE).click();
  await number(it).waitFor();
  const confirmation = new URL(page.url());
  await page.reload();
  await number(it).waitFor();
  await page.getByRole("button", { name: "Try again" }).waitFor();

  await switchesOff();
  await open();
  await expectOnePurchase(it);

  const bookingUuid = confirmation.searchParams.get("bookingUuid")!;
  await fetch(`${it.address}/website/bookings/${bookingUuid}/cancel`, {
    method: "PUT",
    headers: { "content-type": "application/json" },
    body: JSON.stringify({ reasonCode: "OTHER", origin: 8 }),
  });
  await open(confirmation.pathname + confirmation.search);
  await page.getByText("Cancelled", { exact: true }).waitFor();
  assert.equal(await title(it).count(), 0);
  assert.equal(await page.getByText("To be paid at the hotel").count(), 0);
  assert.deepEqual(await listPurchases(it), []);
});

journey("A link to the confirmation of a booking made elsewhere tells nobody of a purchase", async (it) => {
  const offer = someOffer({
    now: it.now(),
    hotel: ({ feesCollector, isOnRequest }) => !feesCollector && !isOnRequest,
    policy: ({ paymentType }) => paymentType === "at-the-hotel",
  });
  const { bookingUuid, bookingReference } = await bookStay(it, offer);
  await it.open(`/confirm?bookingUuid=${bookingUuid}`);
  await it.page.waitForURL(/\/reservation\/details/);
  await it.page.getByText(bookingReference).first().waitFor();
  assert.equal(await title(it).count(), 0);
  assert.deepEqual(await listPurchases(it), []);
});

journey("A new booking is cancelled from its confirmation; a failure says so first", async (it) => {
  const { page, received, switchOn, switchesOff, expectErrors } = it;
  expectErrors(/cancel/);
  await prepare(it);
  await page.getByTestId(CONTINUE).click();
  await page.getByRole("button", { name: "Cancel my reservation" }).click();
  const form = page.getByRole("dialog");
  await form.getByTestId("CANCEL_FORM_REASON_OTHER").click();
  const cancel = async () => {
    await form.getByTestId("CANCEL_FORM_SUBMIT_BTN").dblclick();
    await page.getByTestId("CANCEL_FORM_CONFIRM_BTN").dblclick();
  };
  await switchOn({ path: "/bookings/*/cancel", effect: "fail", status: 503 });
  await cancel();
  await page.getByText("An error has occurred").waitFor();
  await page.getByRole("button", { name: "Continue" }).last().click();
  await switchesOff();

  // Done, but the answer gets lost.
  await switchOn({ path: "/bookings/*/cancel", effect: "lost" });
  await cancel();
  await page.waitForURL((url) => url.pathname === "/");
  await page.getByRole("dialog", { name: "Cancelled" }).waitFor();
  assert.equal((await received()).filter(({ path }) => path.endsWith("/cancel")).length, 2);
});

journey("A new booking that was replaced meanwhile is neither cancelled nor called confirmed", async (it) => {
  const { page, address, expectErrors } = it;
  expectErrors(/cancel/);
  await prepare(it);
  await page.getByTestId(CONTINUE).click();
  await page.getByRole("button", { name: "Cancel my reservation" }).click();
  const bookingUuid = new URL(page.url()).searchParams.get("bookingUuid");
  await fetch(`${address}/website/bookings/${bookingUuid}/change-date`, {
    method: "PUT",
    headers: { "content-type": "application/json" },
    body: JSON.stringify({ changeDate: "2026-06-17", origin: 8 }),
  });
  await page.getByTestId("CANCEL_FORM_REASON_OTHER").click();
  await page.getByTestId("CANCEL_FORM_SUBMIT_BTN").click();
  await page.getByTestId("CANCEL_FORM_CONFIRM_BTN").click();
  await page.getByRole("heading", { name: "This reservation has been replaced by another one" }).waitFor();
  await page.waitForURL(/\/reservation\/details/);
  assert.equal(await title(it).count(), 0);
  await page.getByRole("button", { name: "View my reservations" }).click();
  await page.waitForURL(/\/reservations$/);
});

journey("A request reads as unanswered until the hotel agrees", async (it) => {
  const { page, open } = it;
  const { bookingUuid, accept } = await requestStay(it);
  await page.addInitScript((booked) => {
    // Only what was booked on this device is confirmed.
    localStorage.setItem("fast/told_bookings", JSON.stringify([booked]));
  }, bookingUuid);
  await open(`/confirm?bookingUuid=${bookingUuid}`);
  await page.getByRole("heading", { name: /pending confirmation/ }).waitFor();
  await page.getByText("The hotel hasn’t answered yet.").waitFor();
  const isInformed = page.getByText("The hotel is informed of your arrival.");
  assert.equal(await isInformed.count(), 0);

  await accept();
  await it.comeBackAfter(0);
  await title(it).waitFor();
  await isInformed.waitFor();
});

journey("A confirmation that lies open says no longer what isn't true any more", async (it) => {
  const { page, address } = it;
  await prepare(it);
  await page.getByTestId(CONTINUE).click();
  await number(it).waitFor();
  const bookingUuid = new URL(page.url()).searchParams.get("bookingUuid");
  // On another device.
  await fetch(`${address}/website/bookings/${bookingUuid}/cancel`, {
    method: "PUT",
    headers: { "content-type": "application/json" },
    body: JSON.stringify({ reasonCode: "OTHER", origin: 8 }),
  });
  await it.comeBackAfter(0);
  await page.getByText("Cancelled", { exact: true }).waitFor();
  assert.equal(await title(it).count(), 0);
});

journey("A guest says why, and may be called", async (it) => {
  const { page, received, journal, switchOn, expectErrors } = it;
  expectErrors(/customer-survey/);
  await prepare(it);
  await page.getByTestId(CONTINUE).click();
  const next = page.getByRole("button", { name: "Next" });
  await next.waitFor();
  assert.ok(await next.isDisabled());
  await page.getByRole("radio", { name: "Work" }).click();
  await page.getByRole("textbox", { name: "Tell us more" }).fill("Two calls");
  await pressTwice(next);
  await pressTwice(page.getByRole("button", { name: "Yes, with pleasure" }));
  await page.getByRole("button", { name: "Share my feedback" }).waitFor();
  const answers = (await received()).filter(({ path }) => path.endsWith("/customer-survey"));
  assert.deepEqual(
    answers.map(({ body }) => body),
    [{ segment: "work", comment: "Two calls" }, { isReachable: true }],
  );
  const told = (await journal("product-analytics")).filter(({ name }) => /booking_reason/.test(name));
  assert.equal(told.length, 1);

  // The second question is asked once on a device.
  await page.reload();
  const send = page.getByRole("button", { name: "Send" });
  await page.getByRole("radio", { name: "Work" }).click();

  // An answer that fails after the guest has gone on is no alert over the next page.
  await switchOn({ path: "*/customer-survey", effect: "fail", delay: 1000 });
  const failed = page.waitForResponse(/customer-survey/);
  await send.click();
  await page.getByRole("button", { name: "Close", exact: true }).click();
  await page.waitForURL((url) => url.pathname === "/");
  assert.equal((await failed).status(), 500);
  await page.waitForTimeout(500);
  assert.equal(await page.getByText("An error has occurred").count(), 0);
});
