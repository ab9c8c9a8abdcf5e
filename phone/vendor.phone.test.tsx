import { Platform } from "react-native";

import { phone } from "./checkoutVendor";
import { asks, drawForm, happens, listReturnUrls, PAID, pass, press, REDIRECT, REFUSED } from "./vendorForm";

const IS_ANDROID = Platform.OS === "android";
const WALLET = IS_ANDROID ? "Google Pay" : "Apple Pay";
/** So long a bank may still tell of a payment that its guest has left. */
const BANK_TIME = 22_000;

test.each(["Credit card", WALLET])("the bank's page opens although %s was closed before", async (first) => {
  await drawForm();
  await press(first);
  await happens(phone.close);
  await press("iDEAL");
  await asks(phone.submit, REDIRECT);
  expect(phone.page).toEqual({ part: "AdyenInstant", method: "ideal", step: "redirect" });
  await happens(phone.close);
  expect(phone.page).toBeUndefined();
  await press("Credit card");
  await pass(BANK_TIME);
  expect(phone.page).toMatchObject({ method: "scheme" });
});

test("a checkout that lies under another one hears nothing of its payment", async () => {
  await drawForm();
  await press("Credit card");
  await happens(phone.close);
  await drawForm();
  await press("Credit card");
  await asks(phone.submit, REFUSED);
  await pass(5000);
  expect(listReturnUrls()).toHaveLength(1);
});

test.each(["Credit card", WALLET, "PayNow"])(
  "%s opens once, however often the guest taps",
  async (method) => {
    await drawForm();
    await press(method);
    await press(method);
    expect(phone.openings).toHaveLength(1);
    await happens(phone.close);
    await press(method);
    expect(phone.openings).toHaveLength(2);
  },
);

test("no page stays over the screen that follows the checkout", async () => {
  const { leave } = await drawForm();
  await press("PayNow");
  await leave();
  await pass(100);
  expect(phone.page).toBeUndefined();
});

test("a step that the server asks for after the guest has left opens nothing", async () => {
  const { leave } = await drawForm();
  await press("iDEAL");
  await asks(phone.submit, new Promise((resolve) => setTimeout(() => resolve(REDIRECT), 1000)));
  await leave();
  await pass(1500);
  expect(phone.page).toBeUndefined();
});

test.each([
  ["accepts a payment", PAID, undefined],
  ["refuses one", REFUSED, undefined],
  ["asks for a step", REDIRECT, "redirect"],
])("the server %s while the phone is locked", async (_, answer, step) => {
  const { leave } = await drawForm();
  await press("GrabPay");
  await happens(phone.leave);
  await asks(phone.submit, answer);
  // Its confirmation takes the checkout's place at once.
  if (answer === PAID) await leave();
  await happens(phone.comeBack);
  await pass(3000);
  expect(phone.page?.step).toBe(step);
  expect(phone.page === undefined).toBe(step === undefined);
});

test("a method that was tapped before the phone was locked opens afterwards", async () => {
  await drawForm();
  const pressed = press("PayNow");
  phone.leave();
  await pressed;
  expect(phone.openings).toEqual([]);
  await happens(phone.comeBack);
  expect(phone.openings).toEqual(["AdyenInstant paynow"]);
});

test("what a left payment leads to does nothing to the page of the next one", async () => {
  const { leave } = await drawForm();
  await press("iDEAL");
  await asks(phone.submit, REFUSED);
  await leave();
  await drawForm();
  await press("PayNow");
  await pass(5000);
  expect(phone.page).toEqual({ part: "AdyenInstant", method: "paynow" });
});

test.each(["iDEAL", ...(IS_ANDROID ? ["Google Pay"] : [])])(
  "an empty sheet is closed after a bank's page of %s that came to nothing, an open page stays",
  async (method) => {
    await drawForm();
    await press(method);
    await asks(phone.submit, REDIRECT);
    await happens(phone.leave);
    await happens(phone.comeBack);
    await pass(2500);
    expect(phone.page?.step).toBe(IS_ANDROID ? undefined : "redirect");
    await press("PayNow");
    await pass(BANK_TIME);
    expect(phone.openings).toHaveLength(2);
  },
);

test.each(["PayNow", "Credit card", WALLET])(
  "%s opens after a payment that was given up in the bank's app",
  async (method) => {
    await drawForm();
    await press("iDEAL");
    await asks(phone.submit, REDIRECT);
    await happens(phone.enterBankApp);
    await happens(phone.comeBack);
    await pass(2500);
    await press(method);
    await pass(BANK_TIME);
    expect(phone.openings).toHaveLength(2);
  },
);
