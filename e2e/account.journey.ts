/*
 * Plays through registration and password resets against the local server. Screens are driven
 * through the page, while reset links are taken from the server's outbox and opened by their path
 * or as an app link. What the screen can't tell, such as whether a login or an order was sent
 * twice, is checked by counting the requests received. The helpers build on one another:
 * sendPassword only submits the form, choosePassword also expects success and a signed-in guest.
 */
import assert from "node:assert/strict";

import type { Page } from "playwright-core";

import { eventually } from "./eventually";
import { journey, type Journey } from "./journey";
import { logIn } from "./logIn";
import { RESERVE } from "./openPayment";
import { pressTwice } from "./pressTwice";

const EMAIL = "PAYMENT_TUNNEL_SIGNUP_BASE_FORM_EMAIL_INPUT";
/**
 * Serves both for new accounts and as the new password in the resets.
 */
const PASSWORD = "Daytime1";

async function fillRegistration(page: Page, email: string) {
  await page.getByTestId("PAYMENT_TUNNEL_SIGNUP_BASE_FORM_FIRSTNAME_INPUT").fill("Noa");
  await page.getByTestId("PAYMENT_TUNNEL_SIGNUP_BASE_FORM_LASTNAME_INPUT").fill("O'Neil-Roy");
  await page.getByTestId(EMAIL).fill(email);
  // A French number on a British phone.
  await page.locator("input[autocomplete=tel]").pressSequentially("+33612345678");
  await page.getByTestId("PROFILE_REGISTER_PASSWORD_INPUT").fill(PASSWORD);
}

const SUBMIT = "PROFILE_REGISTER_SUBMIT_BTN";
/**
 * Pressed twice on purpose: the counts of registrations below hold only if the second press sends
 * nothing more.
 */
const submit = (page: Page) => pressTwice(page.getByTestId(SUBMIT));
const isSignedIn = (page: Page) => page.getByTestId("PROFILE_LOGOUT_LINK").waitFor();
/**
 * Gives the phone number of each registration sent, so one list shows both how many there were and
 * in what form the number arrived.
 */
const registrations = async ({ received }: Journey) =>
  (await received("/website/users"))
    .filter(({ method }) => method.toUpperCase() === "POST")
    .map(({ body }) => (body as { phoneNumber: string }).phoneNumber);

journey("A guest creates an account and is signed in", async (it) => {
  const { page, open } = it;
  await open("/profile");
  await page.getByTestId("PROFILE_REGISTER_ENTRY_BTN").click();
  // This address is already taken, so the first attempt must be refused.
  await fillRegistration(page, "camille@zelmor.example");
  it.expectErrors(/users/);
  await submit(page);
  await page.getByText("This email address is not available.").waitFor();
  // Retried until the layout has settled. The button's lower edge is y + height, which may not
  // exceed the height of the viewport.
  await eventually(async () => {
    const { y, height } = (await page.getByTestId(SUBMIT).boundingBox())!;
    assert.ok(y + height <= page.viewportSize()!.height, "the text and the button under it are in sight");
  });
  await page.getByTestId(EMAIL).fill("Noa.New@Mail.Example");
  await submit(page);
  await isSignedIn(page);
  // One refused and one accepted registration; two presses each time would give four if the second
  // press counted.
  assert.deepEqual(await registrations(it), ["+33612345678", "+33612345678"]);
});

journey(
  "A login that fails after the registration is made up for by the next press, as the form is by then",
  async (it) => {
    const { page, open, switchOn, switchesOff, expectErrors, journal } = it;
    expectErrors(/login/);
    await open("/profile/register");
    // Only the login fails, so the account exists by the time the guest sees the error.
    await switchOn({ path: "/login", effect: "fail", status: 503 });
    await fillRegistration(page, "noa.later@mail.example");
    await submit(page);
    await page.getByText("An error has occurred").waitFor();
    await switchesOff();
    // Name and password are changed after the account was created. The next press has to bring the
    // account in line with the form, which the button labelled with the new name confirms, and yet
    // not register a second time.
    await page.getByTestId("PAYMENT_TUNNEL_SIGNUP_BASE_FORM_FIRSTNAME_INPUT").fill("Noah");
    await page.getByTestId("PROFILE_REGISTER_PASSWORD_INPUT").fill("Evening1");
    await submit(page);
    await isSignedIn(page);
    await page.getByRole("button", { name: "Noah" }).waitFor();
    assert.equal((await registrations(it)).length, 1);
    const attempts = (await journal("app-analytics"))
      .filter(({ name }) => name === "profile_createAccount_attempt")
      .map(({ payload }) => payload as { phoneNumber: string; statusCode?: number });
    // The number filled in as +33612345678, in its national form: 0 takes the place of +33 and the
    // digits stand in pairs. Analytics is expected to get this form, while the server gets the
    // international one.
    const typed = "06 12 34 56 78";
    assert.deepEqual(
      attempts.map(({ phoneNumber, statusCode }) => [phoneNumber, statusCode]),
      [
        [typed, undefined],
        [typed, 503],
      ],
    );
  },
);

/**
 * Asks the server directly, past the app, so the page stays as it is and keeps its session.
 */
const askForLink = (address: string, emailAddress: string) =>
  fetch(`${address}/website/users/password-reset`, {
    method: "POST",
    headers: { "content-type": "application/json" },
    body: JSON.stringify({ emailAddress }),
  });

/** Of the newest link, without its host. */
async function resetAddress(address: string): Promise<string> {
  // The newest message is the last one. With an empty outbox, or a message without a link, this
  // throws and the journey fails.
  const outbox = (await (await fetch(`${address}/_dev/outbox`)).json()) as { text: string }[];
  // The link runs up to the next white space. With the path /a/b and the query c=d, the result is
  // /a/b?c=d, which fits whatever host the page is served from.
  const { pathname, search } = new URL(/http\S+/.exec(outbox.at(-1)!.text)![0]);
  return pathname + search;
}

/**
 * Reads the outbox at each call, so without a new request in between it opens the same link again.
 */
const openResetLink = async ({ address, open }: Journey) => open(await resetAddress(address));

async function sendPassword({ page }: Journey) {
  // Playwright refuses to fill when several elements match, and screens beneath may have text
  // boxes too; hence the filter.
  await page.getByRole("textbox").filter({ visible: true }).fill(PASSWORD);
  await page.getByRole("button", { name: "Change password" }).click();
}

async function choosePassword(it: Journey, email: string) {
  const { page } = it;
  await sendPassword(it);
  const alert = page.getByRole("dialog", { name: "Password changed" });
  await alert.getByText(email, { exact: true }).waitFor();
  await alert.getByRole("button").click();
  await isSignedIn(page);
}

journey("The link of a reset e-mail signs in, but never over another account's session", async (it) => {
  const { page, open, address, received } = it;
  // The number of logins is what tells the cases apart: choosePassword ends with a signed-in guest
  // whether or not the session was replaced.
  const logins = async () => (await received("/website/login")).length;
  await open("/profile/forgotPassword");
  // Typed with spaces and capitals; the confirmation must show the address trimmed and in lower
  // case.
  await page.getByRole("textbox").filter({ visible: true }).fill(" Camille@Zelmor.example ");
  await page.getByRole("button", { name: "Send" }).click();
  await page.getByText("We just sent you an email camille@zelmor.example").waitFor();
  await openResetLink(it);
  await choosePassword(it, "camille@zelmor.example");
  assert.equal(await logins(), 1);

  // Anybody can have a link for their own account sent, and pass it on.
  for (const [emailAddress, expected] of [
    ["noor@zelmor.example", 1],
    ["camille@zelmor.example", 2],
  ] as const) {
    // The first link belongs to another account than the one signed in, so the count stays at 1.
    // The second is for the same account and signs in again, which makes 2.
    await askForLink(address, emailAddress);
    await openResetLink(it);
    await choosePassword(it, emailAddress);
    assert.equal(await logins(), expected, emailAddress);
  }
});

journey(
  "A refused password can be replaced, a reset whose answer was lost leads to the login, and a link that has served to a new one",
  async (it) => {
    const { page, address, switchOn, expectErrors } = it;
    expectErrors(/400|ERR_/);
    const close = () => page.getByRole("dialog").getByRole("button").first().click();
    await askForLink(address, "noor@zelmor.example");
    await openResetLink(it);
    const detail = "You have used this password before.";
    // Limited to one answer, so that the next attempt from the same form gets past it.
    await switchOn({ path: "/users/reset-password/*", effect: "refuse", detail, times: 1 });
    await sendPassword(it);
    await page.getByText(detail).waitFor();
    await close();
    await switchOn({ path: "/users/reset-password/*", effect: "lost", times: 1 });
    await sendPassword(it);
    await page.getByText("We're not sure your new password was saved.").waitFor();
    await close();
    // Logging in with the new password shows that the reset took effect although its answer never
    // arrived.
    await logIn(page, "noor@zelmor.example", PASSWORD);
    await isSignedIn(page);

    // No further e-mail was asked for, so this is the link that has already been used.
    await openResetLink(it);
    await sendPassword(it);
    await page.getByText("This link is no longer valid.").waitFor();
    await page.getByRole("button", { name: "Request a new email" }).click();
    await page.getByText("you will receive a link").waitFor();
  },
);

journey("A password forgotten in the checkout costs the guest nothing of it", async (it) => {
  const { page, open, address, received } = it;
  const inSight = (testId: string) => page.getByTestId(testId).filter({ visible: true });
  await open("/hotel/bastivere-paris");
  await page.getByTestId(RESERVE).first().click();
  await page.getByRole("button", { name: "Log in" }).click();
  await page.getByRole("dialog").getByText("Forgot your password?").click();
  await page.getByRole("dialog").getByRole("textbox").fill("noor@zelmor.example");
  await page.getByRole("button", { name: "Send" }).click();
  await page.getByText("We just sent you an email").waitFor();

  // The scheme ends in one slash and the address begins with one, which together make the usual
  // two.
  const link = `zelmor:/${await resetAddress(address)}`;
  // Opens the link inside the running app, which keeps the checkout beneath. The login dialog must
  // be gone before the next step, or its text box and buttons would be in the way.
  const follow = async () => {
    await page.evaluate((detail) => void dispatchEvent(new CustomEvent("app-link", { detail })), link);
    await page.waitForURL(/resetPassword/);
    await page.getByRole("dialog").waitFor({ state: "detached" });
  };
  // Followed twice: closing the reset screen has to lead back to the checkout, and so does
  // changing the password.
  await follow();
  await page.getByRole("button", { name: "Close" }).filter({ visible: true }).click();
  await inSight("PAYMENT_TUNNEL_CONTAINER").waitFor();
  await follow();
  await sendPassword(it);
  await page.getByRole("dialog", { name: "Password changed" }).getByRole("button").click();
  await inSight("PAYMENT_TUNNEL_CONTINUE_BUTTON").waitFor();
  // Still the order from before the detour, so the checkout was kept and not opened anew.
  assert.equal((await received("/order")).length, 1);
  await page.getByRole("button", { name: "Back to the hotel page" }).filter({ visible: true }).click();
  await inSight("HOTEL_VIEW_SCROLL_VIEW").waitFor();
});
