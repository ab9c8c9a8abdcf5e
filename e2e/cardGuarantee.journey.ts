/** A card that the hotel holds is entered on a page of its own, and books once. */
import assert from "node:assert/strict";

import { journey } from "./journey";
import {
  BOOKING_CALL,
  GUARANTEE_HOTEL,
  UNCLEAR,
  assertPaidOnce,
  button,
  chargesOf,
  goOn,
  openCardEntry,
  openCheckout,
  reachConfirmation,
} from "./openPayment";

journey("A stored card books once, though page and app both tell of it", async (it) => {
  const { page, received } = it;
  await openCheckout(it, GUARANTEE_HOTEL);
  await goOn(page);
  await button(it, "Pay now using credit card").waitFor();
  const rest = page.getByText("Payment managed by the hotel");
  assert.equal(await rest.count(), 0, "All is paid now: a second sum would read like more to pay");
  await (await openCardEntry(it)).getByText("Use a card that is refused").click();
  await button(it, "Close").click();
  await page.getByText("This card was refused.").waitFor();
  await (await openCardEntry(it)).getByText("Use a card that works").click();
  await assertPaidOnce(it);
  assert.equal((await received()).filter(({ path }) => path.includes("/pci/checkout")).length, 1);
});

journey("A link waits until the card's page is closed, and never hides the confirmation", async (it) => {
  const { page } = it;
  const follow = async (link: string) => {
    await page.evaluate((detail) => void dispatchEvent(new CustomEvent("app-link", { detail })), link);
    await page.waitForTimeout(1000);
  };
  for (const [link, address] of [
    ["zelmor://search/deutschland/berlin", /\/$/],
    ["zelmor://favorites", /\/favorites$/],
  ] as const) {
    await openCheckout(it, GUARANTEE_HOTEL);
    await goOn(page);
    const entry = await openCardEntry(it);
    await follow(link);
    await entry.getByText("Use a card that works").waitFor();
    await button(it, "Close").click();
    await page.waitForURL(address);
    assert.equal(await page.getByRole("tab", { name: "Search", includeHidden: true }).count(), 1);
  }

  await openCheckout(it, GUARANTEE_HOTEL);
  await goOn(page);
  const entry = await openCardEntry(it);
  await follow("zelmor://account/bookings");
  await entry.getByText("Use a card that works").click();
  await reachConfirmation(page);
  await page.waitForTimeout(1500);
  await reachConfirmation(page);
});

journey("Nobody but the card's own page can say that it is stored", async (it) => {
  const { page, received, switchOn } = it;
  await openCheckout(it, GUARANTEE_HOTEL);
  await goOn(page);
  const stored = JSON.stringify({ error: "false", pciToken: "tok_foreign" });
  const foreign = `<script>parent.postMessage(${JSON.stringify(stored)}, "*")</script>`;
  await switchOn({
    path: "/bookings/*/pci/request-card-entry-form-url",
    effect: "answer",
    body: { cardEntryFormUrl: `data:text/html,${encodeURIComponent(foreign)}` },
  });
  await openCardEntry(it);
  await page.evaluate((message) => window.postMessage(message, "*"), stored);
  await page.waitForTimeout(1000);
  assert.equal((await received()).filter(({ path }) => path.includes("/pci/checkout")).length, 0);
  assert.equal((await chargesOf(it)).length, 0);
});

journey("A card whose token gets lost is sent again, not asked for again", async (it) => {
  const { page, switchOn, switchesOff, expectErrors } = it;
  expectErrors(/pci\/checkout/, /tunnel\/booking/);
  await openCheckout(it, GUARANTEE_HOTEL);
  await goOn(page);
  const entry = await openCardEntry(it);
  await switchOn({ path: "/order/*/pci/checkout", effect: "unreachable" });
  await entry.getByText("Use a card that works").click();
  await page.getByText(UNCLEAR).waitFor();
  await switchesOff();
  await button(it, "Pay now using credit card").click();
  await assertPaidOnce(it);
});

journey("Looking at the card's page is no payment", async (it) => {
  const { page, switchOn, expectErrors } = it;
  expectErrors(/tunnel\/booking/);
  await openCheckout(it, GUARANTEE_HOTEL);
  await goOn(page);
  await openCardEntry(it);
  await button(it, "Close").click();
  await switchOn({ path: BOOKING_CALL, effect: "unreachable" });
  await (await openCardEntry(it)).getByText("Use a card that works").click();
  await assertPaidOnce(it);
});
