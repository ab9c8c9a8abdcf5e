import assert from "node:assert/strict";

import type { Page } from "playwright-core";

import { SEED_PASSWORD } from "../backend/seed";

import { accountOf } from "./accountOf";
import { eventually } from "./eventually";
import { journey, type Journey } from "./journey";
import { logIn } from "./logIn";

const button = (page: Page, name: string | RegExp) =>
  page.getByRole("button", { name, exact: true }).filter({ visible: true });
const press = (page: Page, name: string | RegExp, nth = 0) => button(page, name).nth(nth).click();
const fields = (page: Page) => page.getByRole("textbox").filter({ visible: true });

/** To the details by way of the profile, which is then beneath them. */
async function openDetails({ page, open }: Journey, account: string) {
  await open("/profile/login");
  await logIn(page, `${account}@zelmor.example`);
  await page.getByTestId("PROFILE_LOGOUT_LINK").waitFor();
  await page.getByText("Personal information").last().click();
  await page.getByText("Update your information.").waitFor();
}

journey("Name, phone number and password change in their place", async (it) => {
  const { page, received, switchOn, expectErrors } = it;
  await openDetails(it, "rita.restricted");

  await press(page, "Edit", 0);
  await fields(page).first().fill("R1ta");
  await page.getByText("First name invalid").waitFor();
  assert.equal(await button(page, "Save").isDisabled(), true);
  await press(page, "Close");
  await page.getByText("Rita Moreno").waitFor();
  await press(page, "Edit", 0);
  await fields(page).first().fill(" Margarita ");
  await press(page, "Save");
  await page.getByText("Margarita Moreno").waitFor();

  // A Spanish number on a British phone.
  await press(page, "Edit", 1);
  await fields(page).first().fill("612345671");
  await press(page, "Save");
  await page.getByText("612 34 56 71").waitFor();
  assert.equal(
    ((await received("/website/users/*")).at(-1)!.body as { phoneNumber: string }).phoneNumber,
    "+34612345671",
  );

  expectErrors(/400|ERR_/);
  await press(page, "Edit", 2);
  await fields(page).first().fill("Wrong2026");
  await fields(page).last().fill("Evening2026");
  await press(page, "Save");
  await page.getByText("The old password is wrong.").waitFor();
  await press(page, "OK");
  await fields(page).first().fill(SEED_PASSWORD);
  // It is changed, though nobody hears of it.
  await switchOn({ path: "/users/*", method: "put", effect: "lost", times: 1 });
  await press(page, "Save");
  await page.getByText("Password changed").waitFor();
  await press(page, "OK");
  assert.deepEqual(
    [await fields(page).first().inputValue(), await fields(page).last().inputValue()],
    ["", ""],
  );
});

journey("Two details saved shortly after each other are both kept", async (it) => {
  const { page, switchOn, received } = it;
  // As on phones: this browser's cache would hold one request back until another to the same address is answered.
  await page.route("**/cache-off", (route) => route.continue());
  await openDetails(it, "noor");
  await switchOn({ path: "/users/*", method: "put", effect: "slow", delay: 3000, times: 1 });
  await press(page, "Edit", 0);
  await fields(page).first().fill("Norah");
  await press(page, "Save");
  await eventually(async () => assert.equal((await received("/users/*")).at(-1)?.method, "PUT"));
  await press(page, "Close", -1);
  await press(page, "Edit", 1);
  await fields(page).first().fill("612345671");
  await press(page, "Save");
  await page.getByText("Norah Haddad").waitFor();
  await page.getByText("6 12 34 56 71").waitFor();
  const { firstName, internationalPhoneNumberE164Format } = await accountOf(it, "noor@zelmor.example");
  assert.deepEqual([firstName, internationalPhoneNumberE164Format], ["Norah", "+33612345671"]);
});

const DELETE = "Delete my personal data";

journey("An account with a stay ahead, or with restrictions, is not deleted", async (it) => {
  const { page, switchOn, switchesOff, expectErrors } = it;
  expectErrors(/403|503/);
  await openDetails(it, "camille");
  await press(page, DELETE);
  await page.getByText("you must cancel your future reservations").waitFor();
  await page.getByText("Back", { exact: true }).filter({ visible: true }).click();
  await page.getByTestId("PROFILE_LOGOUT_LINK").click();

  await openDetails(it, "rita.restricted");
  await switchOn({ path: "/users/active-orders", effect: "fail", status: 503 });
  await press(page, DELETE);
  await page.getByText("An error has occurred").waitFor();
  await press(page, "OK");
  await switchesOff();
  await press(page, DELETE);
  await page.getByText("Are you sure?").waitFor();
  await press(page, DELETE, -1);
  await page.getByText("Account deletion not available at the moment").waitFor();
  await press(page, "Continue");
  await page.getByText("Rita Moreno").waitFor();
});

journey("A link followed during the deletion isn't covered by its sheet", async (it) => {
  const { page, switchOn, expectErrors } = it;
  expectErrors(/ERR_/);
  const question = page.getByRole("dialog").getByText("Are you sure?");
  const followLink = () =>
    page.evaluate(() => {
      const detail = "zelmor://hotels/rumorelle-opera-paris";
      dispatchEvent(new CustomEvent("app-link", { detail }));
    });
  await openDetails(it, "noor");
  await switchOn({ path: "/users/active-orders", effect: "slow", delay: 2000, times: 1 });
  await press(page, DELETE);
  await followLink();
  await page.waitForURL(/\/hotel\//);
  await page.waitForTimeout(2500);
  assert.equal(await question.count(), 0, "asked too late");
  await page.goBack();

  await switchOn({ path: "/users/*/anonymized", effect: "slow", delay: 5000 });
  await press(page, DELETE);
  await question.waitFor();
  await press(page, DELETE, -1);
  await followLink();
  await page.waitForURL(/\/hotel\//);
  await question.waitFor({ state: "detached" });
  await page.getByRole("dialog").getByText("Your request has been received").waitFor();
});

journey("A deleted account leaves the guest signed out on the profile", async (it) => {
  const { page, journal, switchOn, expectErrors } = it;
  expectErrors(/400|ERR_/);
  await openDetails(it, "noor");
  await switchOn({ path: "/users/*/anonymized", effect: "lost", times: 1 });
  await press(page, DELETE);
  await page.getByText("Are you sure?").waitFor();
  await press(page, DELETE, -1);
  await page.getByRole("dialog").getByText("Unable to connect to the Internet.").waitFor();
  await press(page, "Continue");
  await press(page, DELETE);
  await page.getByText("Are you sure?").waitFor();
  await button(page, DELETE).last().dblclick();
  await page.getByText("Your request has been received").first().waitFor();
  await press(page, "Close", -1);
  await page.getByTestId("PROFILE_LOGIN_ENTRY_BTN").waitFor();
  await page.waitForTimeout(500);
  assert.equal(new URL(page.url()).pathname, "/profile");
  const events = (await journal("product-analytics")).map(({ name }) => name);
  assert.equal(events.filter((name) => name === "account_request_deletion").length, 1);
});

journey("A session that has run out shows its own alert alone, and leaves the details", async (it) => {
  const { page, address, expectErrors } = it;
  expectErrors(/401/);
  await openDetails(it, "noor");
  await fetch(`${address}/_dev/end-sessions`, { method: "POST" });
  await press(page, DELETE);
  await page.getByText("You have been disconnected").waitFor();
  assert.equal(await page.getByText("An error has occurred").count(), 1, "the title of that alert");
  await press(page, "Got it");
  await page.getByTestId("PROFILE_LOGIN_ENTRY_BTN").waitFor();
});
