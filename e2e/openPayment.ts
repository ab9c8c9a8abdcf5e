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
