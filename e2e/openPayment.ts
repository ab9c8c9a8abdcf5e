import assert from "node:assert/strict";

import type { FrameLocator, Page } from "playwright-core";

import type { Charge } from "../backend/orders/charges";

import { eventually } from "./eventually";
import type { Journey } from "./journey";
import { signIn } from "./signIn";

export const RESERVE = "HOTEL_VIEW_OFFERS_ZELMOR_OFFERS_TIME_SLOT_OFFERS_ROOM_OFFERS_BOOKED_BTN";

/** A signed-in guest chooses the first offer of a hotel. */
export async function reserve(it: Journey, hotel: string): Promise<void> {
  if (!it.page.url().startsWith(it.address)) await signIn(it, "noor@zelmor.example");
  await it.open(`/hotel/${hotel}`);
  await it.page.getByTestId(RESERVE).first().click();
}

/** … and comes to the customisation step. */
export async function openCheckout(it: Journey, hotel: string): Promise<void> {
  await reserve(it, hotel);
  await it.page.getByTestId("PAYMENT_TUNNEL_CONTINUE_BUTTON").waitFor();
}

export async function goOn(page: Page): Promise<void> {
  await page.getByTestId("PAYMENT_TUNNEL_PERSONNALISATION_TERMS_AND_DATA_PRIVACY").click();
  await page.getByTestId("PAYMENT_TUNNEL_CONTINUE_BUTTON").click();
}

/** On which a card is entered. Its sheet takes clicks once it has come, which Playwright doesn't see through a frame. */
export async function cardPage(page: Page): Promise<FrameLocator> {
  await page.getByRole("dialog").last().getByRole("button").first().click({ trial: true });
  return page.frameLocator("iframe").last();
}

/** The back end has the request, and is in no hurry to answer. */
export const isSent = ({ received }: Journey, path: string): Promise<void> =>
  eventually(async () => assert.notEqual((await received(path)).length, 0));

/** The confirmation has replaced the checkout. */
export async function reachConfirmation(page: Page): Promise<void> {
  await page.waitForURL(/\/confirm\?/);
}

export async function chargesOf({ address }: Journey): Promise<Charge[]> {
  const answer = await fetch(`${address}/_dev/charges`);
  return (await answer.json()) as Charge[];
}

export const UNCLEAR = "We can’t tell yet whether your payment went through";

/** The whole price prepaid by card, in one time slot. */
export const CARD_HOTEL = "bastivere-paris";
export const CARD_CALL = "/order/*/stripe/checkout";

/** Also the whole price prepaid by card, to another account of the vendor. */
export const OTHER_CARD_HOTEL = "maison-zephirine-paris";
export const BOOKING_CALL = "/tunnel/booking/*";

export const button = ({ page }: Journey, name: string) =>
  page.getByRole("button", { name, exact: true }).filter({ visible: true });

export async function chooseCard(it: Journey, card: "good" | "action" | "declined") {
  await it.page.getByLabel("Card number").selectOption(`pm_${card}`);
}

export async function openCardForm(it: Journey, card: "good" | "action" | "declined") {
  await openCheckout(it, CARD_HOTEL);
  await goOn(it.page);
  await chooseCard(it, card);
}

export async function assertPaidOnce(it: Journey) {
  await reachConfirmation(it.page);
  assert.equal((await chargesOf(it)).length, 1);
}

/** The alert over whatever is open. */
export const findNews = ({ page }: Journey) =>
  page.getByRole("dialog", { name: "Your daytime reservation is confirmed!" }).waitFor();

/** A card held by the hotel, in one time slot. */
export const GUARANTEE_HOTEL = "hotel-kilnmoor-paris";

export async function openCardEntry(it: Journey) {
  await button(it, "Pay now using credit card").click();
  return cardPage(it.page);
}

/** Fees prepaid through the checkout vendor, which has a QR code and redirects here. */
export const VENDOR_HOTEL = "ulmaine-house-singapore";

export async function openMethods(it: Journey) {
  await openCheckout(it, VENDOR_HOTEL);
  await goOn(it.page);
  await button(it, "PayNow").waitFor();
}
