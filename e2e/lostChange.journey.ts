import assert from "node:assert/strict";

import type { Page } from "playwright-core";

import { eventually } from "./eventually";
import { journey } from "./journey";
import { openPaidThere } from "./openPaidThere";

const button = (page: Page, name: string | RegExp) => page.getByRole("button", { name, exact: true });
const sheetButton = (page: Page, name: string | RegExp) =>
  page.getByRole("dialog").getByRole("button", { name, exact: true });

/** What a guest can change of a booking, up to the press that sends it. */
const CHANGES = {
  date: {
    path: "/bookings/*/change-date",
    async send(page: Page) {
      await button(page, "Change the date").click();
      await sheetButton(page, "Confirm").click();
      const days = page.getByTestId(/^MAP_SEARCH_DATE_CALENDAR_DAY_/);
      await days
        .and(page.getByRole("button", { disabled: false }))
        .nth(3)
        .click();
      await button(page, /^Validate/).click();
    },
  },
  cancellation: {
    path: "/bookings/*/cancel",
    async send(page: Page) {
      await button(page, "Cancel my reservation").click();
      await page.getByTestId("CANCEL_FORM_REASON_OTHER").click();
      await page.getByTestId("CANCEL_FORM_SUBMIT_BTN").click();
      await page.getByTestId("CANCEL_FORM_CONFIRM_BTN").click();
    },
  },
};

const MOVED = "The date of your reservation has been changed";

journey("A change that was made while the line was down is told as made", async (it) => {
  const { page, switchOn, received, expectErrors } = it;
  expectErrors(/ERR_/);
  await openPaidThere(it);
  const { path, send } = CHANGES.date;
  await switchOn({ path, effect: "lost", delay: 600 });
  await send(page);
  await eventually(async () => assert.equal((await received(path)).length, 1));
  await page.context().setOffline(true);
  await page.waitForTimeout(1500);
  await page.context().setOffline(false);
  await page.getByRole("heading", { name: MOVED }).waitFor();
  assert.equal((await received(path)).length, 1);
});

journey("While nobody can tell whether a booking was cancelled, the guest can check again", async (it) => {
  const { page, switchOn, switchesOff, received, expectErrors } = it;
  expectErrors(/ERR_/, /503/);
  const { bookingUuid } = await openPaidThere(it);
  const { path, send } = CHANGES.cancellation;
  await button(page, "Cancel my reservation").waitFor();
  await switchOn({ path, effect: "lost" });
  await switchOn({ path: `/tunnel/booking/${bookingUuid}`, effect: "fail", status: 503 });
  await send(page);
  await page
    .getByRole("heading", { name: "We can’t tell yet whether your reservation was cancelled" })
    .waitFor();
  await switchesOff();
  await button(page, "Check again").click();
  await page.getByRole("dialog", { name: "Cancelled" }).waitFor();
  assert.equal((await received(path)).length, 1, "it had been cancelled the first time");
});

journey(
  "A refused change says why, also while it takes long, and one that was made is told wherever the guest is",
  async (it) => {
    const { page, switchOn, switchesOff, expectErrors } = it;
    expectErrors(/400/);
    await openPaidThere(it);
    for (const { path, send } of Object.values(CHANGES)) {
      await switchOn({ path, effect: "refuse", code: "13004", delay: 4500 });
      await send(page);
      const pressed = page.locator("[role=button][aria-busy=true]");
      const place = await pressed.boundingBox();
      await page.getByText("We’re checking whether this went through").waitFor();
      assert.deepEqual(await pressed.boundingBox(), place, "nothing moves under the guest's finger");
      await page.getByRole("heading", { name: /^A reservation is not possible for this date/ }).waitFor();
      await button(page, "Continue").click();
      await page.reload();
    }
    await switchesOff();

    await switchOn({ path: CHANGES.date.path, effect: "slow" });
    await CHANGES.date.send(page);
    await sheetButton(page, "Close").click();
    await button(page, "See the hotel").click();
    await page.waitForURL(/\/hotel\//);
    await page.getByRole("heading", { name: MOVED }).waitFor();
    await button(page, "Continue").click();
    assert.match(page.url(), /\/hotel\//);
  },
);
