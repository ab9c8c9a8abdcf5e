import * as kit from "@stripe/stripe-react-native";

import { Platform } from "react-native";

import { settings } from "@/settings";

import { cardPayments } from "./index.native";

jest.mock("@stripe/stripe-react-native", () => ({
  ...jest.requireActual("@/../phone/kits/@stripe/stripe-react-native"),
  confirmPayment: jest.fn(),
  isPlatformPaySupported: jest.fn(async () => true),
  retrievePaymentIntent: jest.fn(),
}));

const answer = (call: unknown, value: unknown) =>
  (call as jest.Mock<Promise<unknown>>).mockResolvedValue(value);

test.each([
  [{ paymentIntent: { id: "pi" } }, { kind: "approved", paymentIntentId: "pi" }],
  [{ paymentIntent: {} }, { kind: "failed", reason: "No answer" }],
  [{ error: { code: "Canceled", message: "" } }, { kind: "closed" }],
  [{ error: { code: "Failed", message: "why" } }, { kind: "failed", reason: "why" }],
])("the bank's check ends with %j", async (given, expected) => {
  answer(kit.confirmPayment, given);
  expect(await cardPayments.approve("secret")).toEqual(expected);
});

test.each([
  ["Succeeded", { kind: "approved", paymentIntentId: "pi" }],
  ["Processing", { kind: "approved", paymentIntentId: "pi" }],
  ["RequiresConfirmation", { kind: "approved", paymentIntentId: "pi" }],
  ["RequiresCapture", { kind: "approved", paymentIntentId: "pi" }],
  ["RequiresPaymentMethod", { kind: "needsCard" }],
  ["RequiresAction", { kind: "open" }],
  ["Canceled", { kind: "cancelled" }],
])("a payment that is %s reads %j", async (status, expected) => {
  answer(kit.retrievePaymentIntent, { paymentIntent: { id: "pi", status } });
  expect(await cardPayments.readPayment("secret")).toEqual(expected);
});

test("a payment that can't be read isn't taken for unpaid", async () => {
  answer(kit.retrievePaymentIntent, { error: { code: "Unknown" } });
  await expect(cardPayments.readPayment("secret")).rejects.toThrow();
});

test.each([
  ["ios", "", false],
  ["ios", "merchant.example", true],
  ["android", "", true],
] as const)("on %s, with the merchant's id %j, there is a wallet: %s", async (system, id, expected) => {
  jest.replaceProperty(Platform, "OS", system);
  jest.replaceProperty(settings, "appleMerchantId", id);
  expect(await cardPayments.isWalletSupported()).toBe(expected);
  jest.restoreAllMocks();
});
