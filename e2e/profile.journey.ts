import assert from "node:assert/strict";

import { journey } from "./journey";
import { logIn } from "./logIn";

const ENTRY = "PROFILE_LOGIN_ENTRY_BTN";
const SUBMIT = "PROFILE_LOGIN_SUBMIT_BTN";
const LOG_OUT = "PROFILE_LOGOUT_LINK";

journey("A guest logs in, is still in after a reload, and logs out", async ({ page, open, journal }) => {
  await open("/profile");
  await page.getByTestId(ENTRY).click();
  await logIn(page, "camille@zelmor.example");

  const account = page.getByRole("button", { name: "Camille" });
  await account.waitFor();
  assert.deepEqual(
    (await journal("app-analytics")).map(({ name }) => name).filter((name) => name.startsWith("profile_")),
    ["profile_login", "profile_login_attempt"],
  );

  await page.reload();
  await account.waitFor();
  // The page moves under the second tap.
  await page.getByTestId(LOG_OUT).dblclick({ delay: 60 });
  await page.getByTestId(ENTRY).waitFor();
  await page.getByRole("heading", { name: "Profile" }).waitFor();
  assert.equal(new URL(page.url()).pathname, "/profile");
  assert.equal(await page.getByText("Personal information").count(), 0);
  await page.reload();
  await page.getByTestId(ENTRY).waitFor();
});

journey(
  "A refused login says so, and the next try works",
  async ({ page, open, journal, expectErrors, switchOn, switchesOff }) => {
    expectErrors(/Failed to load resource.*\/login$/);
    await open("/profile/login");
    const submit = page.getByTestId(SUBMIT);
    const refusal = page.getByText("Invalid email and/or password");
    assert.equal(await submit.isDisabled(), true, "nothing to send yet");

    // By the keyboard alone: the e-mail's key leads to the password, the password's sends.
    await page.getByTestId("PROFILE_LOGIN_EMAIL_INPUT").fill("noor@zelmor.example");
    await page.keyboard.press("Enter");
    await page.keyboard.type("x");
    await page.keyboard.press("Enter");
    await refusal.waitFor();

    await switchOn({ path: "/login", effect: "unreachable" });
    await logIn(page, "noor@zelmor.example");
    const unreachable = page.getByRole("alert").getByText("Unable to connect to the Internet.");
    await unreachable.waitFor();
    assert.equal(await refusal.count(), 0);

    await switchesOff();
    await switchOn({ path: "/login", effect: "slow", delay: 800, times: 1 });
    await submit.click();
    await unreachable.waitFor({ state: "hidden" });
    assert.equal(await submit.isDisabled(), true, "one login at a time");
    await page.getByRole("button", { name: "Noor" }).waitFor();

    const attempts = (await journal("app-analytics")).filter(({ name }) => name === "profile_login_attempt");
    assert.deepEqual(
      attempts.map(({ payload }) => payload),
      [{ statusCode: 401 }, { statusCode: undefined }, { emailAddress: "noor@zelmor.example" }],
    );
  },
);

journey("Back leads to the profile when a link opened the login", async ({ page, open }) => {
  await open("/profile/login");
  await page.getByText("Back", { exact: true }).click();
  await page.getByTestId(ENTRY).click();
  await page.getByTestId(SUBMIT).waitFor();
});
