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
