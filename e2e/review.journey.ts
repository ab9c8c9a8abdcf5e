import assert from "node:assert/strict";

import type { Page } from "playwright-core";

import { journey, type Journey } from "./journey";
import { logIn } from "./logIn";

const reviewButtons = (page: Page) => page.getByRole("button", { name: "Leave a review" });
const publish = (page: Page) => page.getByRole("button", { name: "Publish my review" });
const thanks = (page: Page) => page.getByText("Thank you for your review!");

async function openHistory({ page, open }: Pick<Journey, "page" | "open">) {
  await open("/profile/login");
  await logIn(page, "camille@zelmor.example");
  await page.getByTestId("PROFILE_LOGOUT_LINK").waitFor();
  await page.getByTestId("BOTTOM_TAB_LABEL-Reservations").click();
  // The seeded guest has three stays to review on the first page.
  await reviewButtons(page).nth(2).waitFor();
}

/** The hotel as a whole, the five questions about the stay, and the one about the brand where it is asked. */
async function answer(page: Page, ratings: number[]) {
  for (const [index, rating] of ratings.entries()) {
    const question = page.getByRole("radiogroup").nth(index);
    await question.getByRole("radio", { name: String(rating), exact: true }).click();
  }
}

journey("A review that failed half-way is finished, and the next one asks less", async (it) => {
  const { page, switchOn, switchesOff, received, expectErrors } = it;
  expectErrors(/500/);
  await openHistory(it);
  await reviewButtons(page).first().dblclick();
  await answer(page, [9, 5, 4, 5, 4]);
  assert.ok(await publish(page).isDisabled(), "a question is still open");
  await answer(page, [9, 5, 4, 5, 4, 5, 10]);
  const comment = page.getByRole("textbox", { name: "Your comment" });
  await comment.fill("A".repeat(401));
  await page.getByText("Contact customer service").waitFor();
  await comment.fill("Quiet, and so close to the station.");
  await page.getByRole("checkbox", { name: "Show my first name" }).click();
  await page.getByText("Anonymous").waitFor();

  await switchOn({ path: "/reviews/*/promoter-score", effect: "fail" });
  await publish(page).dblclick();
  await page.getByText("An error has occurred").waitFor();
  await page.getByRole("button", { name: "Continue" }).click();
  assert.equal(await comment.inputValue(), "Quiet, and so close to the station.");
  await switchesOff();
  await publish(page).dblclick();
  await thanks(page).waitFor();
  const sent = (await received("/reviews/*")).filter(({ method }) => method === "POST");
  const reviews = sent.filter(({ path }) => !path.endsWith("promoter-score"));
  assert.deepEqual(
    reviews.map(({ body }) => (body as { guestFirstName: string }).guestFirstName),
    [""],
  );
  assert.equal(sent.length, 3, "the score is sent twice, the review once");

  // Beside the dialog, once it has come: no way out leads back to the form.
  await page.waitForTimeout(400);
  await page.mouse.click(10, 10);
  await thanks(page).waitFor({ state: "detached" });
  await page.waitForURL(/\/reservations$/);
  await reviewButtons(page).nth(2).waitFor({ state: "detached" });

  await switchOn({ path: "/tags/truspilot/invitation-links", effect: "slow", delay: 10_000 });
  await reviewButtons(page).first().click();
  await answer(page, [10, 5, 5, 5, 5, 5]);
  assert.equal(await page.getByText("Your experience with Zelmor").count(), 0);
  await publish(page).click();
  await thanks(page).waitFor();
  assert.equal(await page.getByRole("button", { name: "Trustpilot" }).count(), 0);
});

journey(
  "A link opens a review whose answer is lost, and the guest goes on to the review platform",
  async (it) => {
    const { page, address, switchOn, journal, expectErrors } = it;
    expectErrors(/ERR_/);
    await openHistory(it);
    await reviewButtons(page).first().click();
    await publish(page).waitFor();
    const { searchParams } = new URL(page.url());
    await page.goto(`${address}/account/bookings-review?reviewUuid=${searchParams.get("reviewUuid")}`);
    await answer(page, [8, 5, 4, 5, 4, 5]);
    await switchOn({ path: "/reviews/*", method: "POST", effect: "lost", times: 1 });
    await publish(page).click();
    await page.getByRole("button", { name: "Write a review on Trustpilot" }).click();
    await page.waitForURL(/\/reservations$/);
    const opened = (await journal("linking")).map(({ payload }) => (payload as { address: string }).address);
    assert.match(opened.join(), /review-invitation$/);
  },
);

journey("A link to a review that isn't there leads to the bookings and says so", async (it) => {
  const { page, open, expectErrors } = it;
  expectErrors(/404/);
  await open("/account/bookings-review?reviewUuid=gone");
  await page.getByText("An error has occurred").waitFor();
  await page.waitForURL(/\/reservations$/);
});
