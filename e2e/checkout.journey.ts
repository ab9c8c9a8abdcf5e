import assert from "node:assert/strict";

import type { Page } from "playwright-core";

import { SEED_PASSWORD } from "../backend/seed";
import { journey, type Journey } from "./journey";
import { signIn } from "./signIn";

const ROOMS = "pomelo-inn-bercy-paris";
const OTHER_ROOMS = "rumorelle-opera-paris";
const PASSES = "hotel-opaline-row-paris";

const RESERVE = "HOTEL_VIEW_OFFERS_ZELMOR_OFFERS_TIME_SLOT_OFFERS_ROOM_OFFERS_BOOKED_BTN";
const PASS = "HOTEL_VIEW_OFFERS_DAYPASS_OFFERS_RESERVE_BUTTON";
const FIELD = "PAYMENT_TUNNEL_SIGNUP_BASE_FORM_";

const inSight = (page: Page, testId: string) => page.getByTestId(testId).filter({ visible: true });
const checkout = (page: Page) => inSight(page, "PAYMENT_TUNNEL_CONTAINER");
const hotelName = (page: Page, name: string) => checkout(page).getByText(name, { exact: true }).waitFor();
const errorView = (page: Page) => page.getByRole("heading", { name: "You cannot proceed your booking" });

async function reserve({ page, open }: Journey, slug = ROOMS) {
  await open(`/hotel/${slug}`);
  await inSight(page, RESERVE).first().click();
}

/** The button of the step that follows the identification. */
const isIdentified = (page: Page) => inSight(page, "PAYMENT_TUNNEL_CONTINUE_BUTTON").waitFor();

/** How many orders were asked for. */
const countOrders = async ({ received }: Journey) =>
  (await received("/order")).length + (await received("/order/guest")).length;

async function hasOneOrder(it: Journey) {
  await isIdentified(it.page);
  assert.equal(await countOrders(it), 1);
}

async function fillIn(page: Page, form = page.locator("body")) {
  await form.getByTestId(`${FIELD}FIRSTNAME_INPUT`).fill("Jeanne");
  await form.getByTestId(`${FIELD}LASTNAME_INPUT`).fill("Doe");
  await form.getByTestId(`${FIELD}EMAIL_INPUT`).fill("Jeanne@mail.example");
  await form.getByTestId(`${FIELD}PHONE`).fill("07400123456");
}

journey("A signed-in guest gets one order, with its price line by line", async (it) => {
  const { page } = it;
  await signIn(it, "camille@zelmor.example");
  await reserve(it);
  await hasOneOrder(it);
  await checkout(page).getByRole("button", { expanded: false }).first().click();
  await page.getByText("To be paid now").waitFor();
  await page.getByText("Close details").click();
  await page.getByText("What are my booking conditions?").click();
  await page.getByRole("heading", { name: "Specific Conditions" }).waitFor();
});

journey("A guest logs in over the price of the offer", async (it) => {
  const { page, received } = it;
  await reserve(it);
  await checkout(page).getByRole("button", { name: "Log in" }).click();
  const form = page.getByRole("dialog");
  await form.getByTestId("profile-login-username-testid_INPUT").fill("noor@zelmor.example");
  await form.getByRole("textbox", { name: "Password" }).fill(SEED_PASSWORD);
  await form.getByRole("button", { name: "Login" }).dblclick();
  await hasOneOrder(it);
  assert.equal((await received("/order/preview")).length, 1);
});

journey("An account whose first login fails is created once, and the next press signs in", async (it) => {
  const { page, switchOn, expectErrors, received, journal } = it;
  expectErrors(/login/);
  await reserve(it);
  await fillIn(page);
  await page.getByTestId(`${FIELD}PASSWORD_INPUT`).fill("Daytime1");
  await switchOn({ path: "/login", effect: "fail", status: 503, times: 1 });
  const signUp = page.getByTestId(`${FIELD}CONFIRM_BTN`);
  await signUp.click();
  await page.getByText("An error has occurred").waitFor();
  await signUp.click();
  const news = page.getByRole("dialog", { name: "Your account has been created" });
  await news.getByRole("button", { name: "Continue" }).click();
  await hasOneOrder(it);
  assert.equal((await received("/users")).length, 1);
  const told = (await journal("product-analytics")).filter(({ name }) => name === "completed_registration");
  assert.equal(told.length, 1);
});

journey("A guest without an account is told why an order is refused, and orders again", async (it) => {
  const { page, switchOn, switchesOff, expectErrors } = it;
  expectErrors(/order\/guest/);
  await reserve(it);
  await page.getByTestId("PAYMENT_TUNNEL_CONTINUE_AS_GUEST_BTN").click();
  const form = page.getByRole("dialog");
  await fillIn(page, form);
  const detail = "error.booking.unavailableRoom";
  await switchOn({ path: "/order/guest", effect: "refuse", detail });
  await form.getByTestId(`${FIELD}CONFIRM_BTN`).click();
  await page.getByText("Sorry, the offer Classic Room is unavailable at this date.").waitFor();
  await page.getByRole("button", { name: "Continue" }).last().click();
  await switchesOff();
  await form.getByTestId(`${FIELD}CONFIRM_BTN`).dblclick();
  await isIdentified(page);
  assert.equal(await countOrders(it), 2);
});

journey("Who closes the guest's form wants no order, and can log in", async (it) => {
  const { page, switchOn } = it;
  await reserve(it);
  await page.getByTestId("PAYMENT_TUNNEL_CONTINUE_AS_GUEST_BTN").click();
  const form = page.getByRole("dialog");
  await fillIn(page, form);
  await switchOn({ path: "/order/guest", effect: "slow", delay: 2000 });
  const asked = page.waitForRequest(/order\/guest/);
  const answered = page.waitForResponse(/order\/guest/);
  await form.getByTestId(`${FIELD}CONFIRM_BTN`).click();
  await asked;
  await form.getByRole("button", { name: "Close" }).click();
  await checkout(page).getByRole("button", { name: "Log in" }).click();
  await answered;
  await form.getByTestId("profile-login-username-testid_INPUT").fill("noor@zelmor.example");
  await form.getByRole("textbox", { name: "Password" }).fill(SEED_PASSWORD);
  await form.getByRole("button", { name: "Login" }).click();
  await isIdentified(page);
  assert.equal((await it.received("/order")).length, 1);
});

journey(
  "Each checkout keeps its own offer and order, whatever is opened over it or answered late",
  async (it) => {
    const { page, switchOn, switchesOff } = it;
    const openOther = () =>
      page.evaluate(
        (detail) => void dispatchEvent(new CustomEvent("app-link", { detail })),
        `zelmor://hotels/${OTHER_ROOMS}`,
      );
    await signIn(it, "camille@zelmor.example");
    await reserve(it);
    await hasOneOrder(it);

    await openOther();
    await page.getByRole("heading", { name: "Rumorelle Opéra" }).first().waitFor();
    await switchOn({ path: "/order", effect: "slow", delay: 3000 });
    await inSight(page, RESERVE).first().click();
    await page.waitForURL(/offerType/);
    await page.getByRole("progressbar").filter({ visible: true }).waitFor();
    // Left before its order is answered.
    await page.goBack();
    await switchesOff();
    await inSight(page, RESERVE).first().click();
    await hotelName(page, "Rumorelle Opéra");
    await page.waitForTimeout(3000);
    await hotelName(page, "Rumorelle Opéra");

    await page.getByRole("button", { name: "Back to the hotel page" }).click();
    await page.goBack();
    await hotelName(page, "Pomelo Inn Bercy");
    await isIdentified(page);
    assert.equal(await countOrders(it), 3, "The first checkout orders nothing anew");
  },
);

journey("An order that got no answer is asked for again from where the guest stands", async (it) => {
  const { page, switchOn, expectErrors } = it;
  expectErrors(/order/);
  await signIn(it, "camille@zelmor.example");
  await switchOn({ path: "/order", effect: "lost", times: 1 });
  await reserve(it);
  await page.getByRole("alert").getByText("Unable to connect to the Internet.").waitFor();
  await page.getByRole("button", { name: "Try again" }).click();
  await checkout(page).waitFor();
});

journey("Each refusal has its view, and the way back leads to the hotel", async (it) => {
  const { page, switchOn, switchesOff, expectErrors } = it;
  expectErrors(/order/);
  await signIn(it, "ben.busy@zelmor.example");
  await reserve(it);
  await errorView(page).waitFor();
  await page.getByRole("button", { name: "Return to the hotel" }).click();

  await switchOn({ path: "/order", effect: "refuse", code: "13007" });
  await inSight(page, RESERVE).first().click();
  await page.getByText("The provider indicates that this offer is no longer available.").waitFor();
  await page.getByRole("button", { name: "Continue" }).click();
  await errorView(page).waitFor();
  await page.getByRole("button", { name: "Return to the hotel" }).click();

  await switchesOff();
  await switchOn({ path: "/order", effect: "lost", times: 1 });
  await inSight(page, RESERVE).first().click();
  await page.getByRole("alert").getByText("Unable to connect to the Internet.").waitFor();
  await page.getByRole("button", { name: "Return to the hotel" }).click();

  await switchOn({ path: "/order", effect: "fail", status: 401, body: null, times: 1 });
  await inSight(page, RESERVE).first().click();
  await page.getByText("You have been disconnected. Please reconnect again").waitFor();
  await page.getByRole("button", { name: "Got it" }).click();
  await checkout(page).getByRole("button", { name: "Log in" }).waitFor();
});

journey("Who books a day pass learns once that it holds no room", async (it) => {
  const { page, open } = it;
  await open(`/hotel/${PASSES}`);
  for (const isFirst of [true, false]) {
    await inSight(page, PASS).first().click();
    await page.getByTestId("HOTEL_VIEW_OFFERS_DAYPASS_DETAILS_RESERVE_BUTTON").click();
    await checkout(page).getByText("No room included").waitFor();
    if (isFirst) await page.getByTestId("daypass-no-room-modal-keep").click();
    await page.waitForTimeout(500);
    assert.equal(await page.getByTestId("daypass-no-room-modal").count(), 0);
    await page.getByText("Back to the hotel page").click();
  }
});
