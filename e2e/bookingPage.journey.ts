import assert from "node:assert/strict";

import type { Page } from "playwright-core";

import { someOffer } from "../backend/testing/someOffer";
import { bookStay } from "./bookStay";
import { eventually } from "./eventually";
import { journey, type Journey } from "./journey";
import { pressTwice } from "./pressTwice";

const RESEND = "/bookings/*/confirmation-email";
const SHARE = "/bookings/*/share";

const button = (page: Page, name: string) => page.getByRole("button", { name, exact: true });
const field = (page: Page, name: string) => page.getByRole("textbox", { name, exact: true });
const bodies = async ({ received }: Journey, path: string) => (await received(path)).map(({ body }) => body);

async function openBooking(it: Journey) {
  const offer = someOffer({
    now: it.now(),
    hotel: ({ feesCollector, isOnRequest }) => !feesCollector && !isOnRequest,
    policy: ({ paymentType }) => paymentType === "at-the-hotel",
  });
  const booking = await bookStay(it, offer);
  await it.open(`/reservation/details?bookingUuid=${booking.bookingUuid}`);
  return booking;
}

async function closeFailure(page: Page) {
  await page.getByRole("heading", { name: "An error has occurred" }).waitFor();
  await button(page, "Continue").click();
}

journey("A guest is led to the hotel, notes the stay, and gets the confirmation again", async (it) => {
  const { page, journal, switchOn, switchesOff, expectErrors } = it;
  expectErrors(/500/);
  const { hotel, bookingReference } = await openBooking(it);

  await button(page, "Directions").click();
  const app = page.context().waitForEvent("page");
  await button(page, "Google Maps").click();
  await (await app).close();
  const [opened] = await journal("linking");
  const { searchParams } = new URL((opened?.payload as { address: string }).address);
  assert.equal(searchParams.get("query"), hotel.address);

  await button(page, "Add to my calendar").dblclick();
  await page.getByRole("heading", { name: "Added to your calendar" }).waitFor();
  await button(page, "OK").click();
  const entries = await journal("calendar");
  assert.deepEqual(
    entries.map(({ payload }) => (payload as { title: string }).title),
    [`Booking - ${bookingReference}`],
  );

  await switchOn({ path: RESEND, effect: "fail" });
  await button(page, "Resend the confirmation email").click();
  await field(page, "Email").fill(" Anne@Mail.example");
  await button(page, "Send").dblclick();
  await closeFailure(page);
  await switchesOff();
  await button(page, "Resend the confirmation email").click();
  await pressTwice(button(page, "Send"));
  await page.getByRole("heading", { name: "Email sent" }).waitFor();
  assert.deepEqual(await bodies(it, RESEND), Array(2).fill({ email: "anne@mail.example" }));
});

journey("An e-card survives a failure, and is sent once", async (it) => {
  const { page, switchOn, switchesOff, expectErrors } = it;
  expectErrors(/500/, /400/);
  await openBooking(it);
  const banner = button(page, "Share your Zelmor experience");
  const share = button(page, "Share my reservation");
  await banner.click();
  await share.click();
  await page.getByText("Please fill in this field").first().waitFor();
  await field(page, "First name").fill("Anne");
  await field(page, "Last name").fill("Lou");
  await field(page, "Email").fill("anne@mail.example");
  await field(page, "Your first name").fill("Noor");
  await page.getByRole("checkbox", { name: "Send without a picture" }).click();

  await switchOn({ path: SHARE, effect: "fail" });
  await share.click();
  await closeFailure(page);
  await switchesOff();
  const refused = {
    path: SHARE,
    effect: "refuse",
    detail: "error.booking.max_share_count_exceeded",
  } as const;
  await switchOn(refused);
  await share.click();
  await page.getByText("You have already shared your confirmation.").waitFor();
  await switchesOff();

  await button(page, "Close").click();
  await banner.click();
  await switchOn({ ...refused, delay: 1500, times: 1 });
  await share.click();
  await button(page, "Close").click();
  const news = page.getByRole("dialog", { name: "You have already shared your confirmation." });
  await news.getByRole("button", { name: "Continue" }).click();
  await banner.click();
  await page.getByRole("radio").nth(1).click();
  await share.dblclick();
  await page.getByText("successfuly sent to Anne").waitFor();
  const card = {
    toFirstname: "Anne",
    toLastname: "Lou",
    toEmail: "anne@mail.example",
    fromFirstname: "Noor",
    message: "",
    showPrice: false,
  };
  await eventually(async () =>
    assert.deepEqual(await bodies(it, SHARE), [card, card, card, { ...card, templateId: 8 }]),
  );

  await button(page, "Close").click();
  await banner.click();
  assert.equal(await field(page, "First name").inputValue(), "");
});
