import type { TunnelBookingDTO } from "@/api/schemas/booking";

import { createOrderConfirmation } from "../checkout/orderConfirmation";
import { Step } from "../stepper/steps";
import { findMissing, submitWishes, type WishesDraft } from "./submitWishes";

const draft: WishesDraft = {
  arrivalTime: undefined,
  request: { isComplete: true },
  hasAcceptedTerms: true,
  wantsNewsletter: false,
};
const plain = { isArrivalTimeRequired: false, offer: {} } as TunnelBookingDTO;
const sliding = { ...plain, offer: { isDurationOverride: true, duration: 180 } } as TunnelBookingDTO;

test.each([
  ["terms", { hasAcceptedTerms: false, request: { isComplete: false } }, sliding, "14:00"],
  ["arrivalTime", {}, { ...plain, isArrivalTimeRequired: true }, "14:00"],
  ["arrivalTime", { request: { isComplete: false } }, sliding, "14:00"],
  ["arrivalTime", { arrivalTime: "13:00" }, plain, "14:00"],
  ["request", { request: { isComplete: false } }, plain, "14:00"],
  [undefined, { arrivalTime: "14:00" }, sliding, "14:00"],
  [undefined, {}, sliding, undefined],
])("missing: %s", (missing, changes, booking, hour) => {
  const hours = hour ? [{ value: hour, label: hour }] : [];
  expect(findMissing({ ...draft, ...changes }, booking, hours)).toBe(missing);
});

const failure = (response?: object) => Object.assign(new Error("failed"), { isAxiosError: true, response });
const refusal = (code?: string) =>
  failure({ status: 422, data: { detail: "no", errors: code ? [{ code }] : undefined } });

function order(type: "none" | "adyen", customerVerificationRequested = false, marking = "created") {
  return { onlinePayment: { type }, customerVerificationRequested, marking } as TunnelBookingDTO;
}

function server(saved: TunnelBookingDTO) {
  return {
    saveDetails: jest.fn(async () => saved),
    requestPayment: jest.fn(async () => saved),
    confirm: jest.fn(async () => saved),
  };
}

test.each([
  ["a payment", order("adyen", true), Step.PAYMENT, 1, 0],
  ["a code by SMS", order("none", true), Step.SMS_VALIDATION, 0, 0],
  ["nothing more", order("none"), Step.CONFIRMATION, 0, 1],
])("an order that needs %s", async (_, saved, step, payments, confirmations) => {
  const api = server(saved);
  const outcome = await submitWishes(
    draft,
    api,
    createOrderConfirmation(async () => saved),
  );
  expect(outcome).toMatchObject({ kind: "next", step });
  expect(api.requestPayment).toHaveBeenCalledTimes(payments);
  expect(api.confirm).toHaveBeenCalledTimes(confirmations);
});

test.each([
  ["saveDetails", refusal(), "failed"],
  ["requestPayment", refusal("14004"), "paymentRefused"],
  ["requestPayment", failure(), "paymentRefused"],
  ["confirm", refusal("17001"), "gone"],
  ["confirm", refusal(), "gone"],
  ["confirm", refusal("17002"), "next"],
  ["confirm", failure(), "unsure"],
  ["confirm", failure({ status: 504 }), "unsure"],
] as const)("%s fails with %o: %s", async (call, error, kind) => {
  const saved = order(call === "requestPayment" ? "adyen" : "none");
  const api = { ...server(saved), [call]: () => Promise.reject(error) };
  const outcome = await submitWishes(
    draft,
    api,
    createOrderConfirmation(async () => saved),
  );
  expect(outcome.kind).toBe(kind);
});

test.each([
  ["confirmed", 0],
  ["created", 1],
])("after a lost answer an order that turns out %s is confirmed %i more times", async (marking, times) => {
  const api = server(order("none"));
  const readOrder = jest.fn(async () => order("none", false, marking));
  const confirmation = createOrderConfirmation(readOrder);
  api.confirm.mockRejectedValueOnce(failure());
  await submitWishes(draft, api, confirmation);
  readOrder.mockRejectedValueOnce(failure());
  expect((await submitWishes(draft, api, confirmation)).kind).toBe("unsure");

  api.confirm.mockClear();
  const outcome = await submitWishes(draft, api, confirmation);
  expect(outcome).toMatchObject({ kind: "next", step: Step.CONFIRMATION });
  expect(api.confirm).toHaveBeenCalledTimes(times);
});
