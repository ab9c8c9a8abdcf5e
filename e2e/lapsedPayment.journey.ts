/** What is over by the hotel's clock is neither paid nor booked any more; what was paid in time stands. */
import assert from "node:assert/strict";

import { journey, type Journey } from "./journey";
import {
  BOOKING_CALL,
  CARD_CALL,
  GUARANTEE_HOTEL,
  UNCLEAR,
  assertPaidOnce,
  button,
  chargesOf,
  chooseCard,
  goOn,
  openCardEntry,
  openCardForm,
  openCheckout,
  openMethods,
} from "./openPayment";

const OVER = "The provider indicates that this offer is no longer available.";

/** Each with the step that is left open, and the press that would pay. */
const LEFT_OPEN: [string, (it: Journey) => Promise<() => Promise<void>>][] = [
  [
    "The card form",
    async (it) => {
      await openCardForm(it, "good");
      return () => button(it, "Pay now").click();
    },
  ],
  [
    "The card's own page",
    async (it) => {
      await openCheckout(it, GUARANTEE_HOTEL);
      await goOn(it.page);
      const entry = await openCardEntry(it);
      return () => entry.getByText("Use a card that works").click();
    },
  ],
  [
    "The vendor's page",
    async (it) => {
      await openMethods(it);
      await it.page.getByTestId("PAYMENT_TUNNEL_PAYMENT_BYCARD").click();
      return () => button(it, "Pay").click();
    },
  ],
];

for (const [step, open] of LEFT_OPEN) {
  journey(`${step}, left open until the hours are over, sells them no more`, async (it) => {
    const pay = await open(it);
    await it.comeBackAfter(14);
    await pay();
    await it.page.getByRole("dialog", { name: OVER }).waitFor();
    await button(it, "Return to the hotel").click();
    await it.page.waitForURL(/\/hotel\//);
    assert.equal((await chargesOf(it)).length, 0);
    assert.equal((await it.received()).filter(({ path }) => path.endsWith("/checkout")).length, 0);
  });
}

journey("An arrival that is over by the time of the payment is chosen anew", async (it) => {
  const { page } = it;
  await openCheckout(it, "hotel-grevillane-london");
  const chooseArrival = async (hour: string) => {
    await page.getByTestId("PAYMENT_TUNNEL_PERSONNALISATION_TIME_ARRIVAL_DROPDOWN").click();
    await button(it, hour).click();
  };
  await chooseArrival("10:00 AM");
  await goOn(page);
  await chooseCard(it, "good");
  await it.comeBackAfter(3);
  await button(it, "Pay now").click();
  await page.getByText("Choose an arrival time to confirm your booking.").waitFor();
  assert.equal((await chargesOf(it)).length, 0);
  await chooseArrival("12:00 PM");
  await goOn(page);
  await chooseCard(it, "good");
  await button(it, "Pay now").click();
  await assertPaidOnce(it);
});

journey("What was paid in time stands, though its hours are over when the guest asks", async (it) => {
  const { page, switchOn, switchesOff, expectErrors } = it;
  expectErrors(/stripe\/checkout/, /tunnel\/booking/);
  await openCardForm(it, "good");
  await switchOn({ path: CARD_CALL, effect: "lost" });
  await switchOn({ path: BOOKING_CALL, effect: "unreachable" });
  await button(it, "Pay now").click();
  await page.getByText(UNCLEAR).waitFor();
  await it.comeBackAfter(14);
  await page.getByText("EDIT").click();
  await switchesOff();
  await goOn(page);
  await assertPaidOnce(it);
});
