import { Platform } from "react-native";

import { phone } from "./checkoutVendor";
import { asks, drawForm, happens, listReturnUrls, pass, press, REDIRECT, REFUSED } from "./vendorForm";

const IS_ANDROID = Platform.OS === "android";
const WALLET = IS_ANDROID ? "Google Pay" : "Apple Pay";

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

test("an empty sheet is closed after a bank's page that came to nothing, an open page stays", async () => {
  await drawForm();
  await press("iDEAL");
  await asks(phone.submit, REDIRECT);
  await happens(phone.leave);
  await happens(phone.comeBack);
  await pass(2500);
  expect(phone.page?.step).toBe(IS_ANDROID ? undefined : "redirect");
  await press("PayNow");
  expect(phone.openings).toHaveLength(2);
});
