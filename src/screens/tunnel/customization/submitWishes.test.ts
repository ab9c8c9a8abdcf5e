import type { TunnelBookingDTO } from "@/api/schemas/booking";
import { ParentOfferType } from "@/api/schemas/enums";

import type { Outcome as Attempted } from "../payment/record/outcome";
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

const total = (amount: number) => ({ total: { customerPrice: { amount, currency: "EUR" } } });
const seen = { bookingUuid: "own", breakdown: total(90) } as TunnelBookingDTO;

function order(type: "none" | "adyen", customerVerificationRequested = false) {
  return { ...seen, onlinePayment: { type }, customerVerificationRequested } as TunnelBookingDTO;
}

const bookedAs = (bookingUuid: string): Attempted => ({
  kind: "booked",
  order: { bookingUuid, offerType: ParentOfferType.ZELMOR },
});
const failed = (failure: unknown): Attempted => ({ kind: "failed", failure });
const HELD_UP: Attempted = { kind: "heldUp" };

function server(saved: TunnelBookingDTO, answers: { earlier?: Attempted; end?: Attempted } = {}) {
  const { earlier = { kind: "clear" }, end = bookedAs("own") } = answers;
  return {
    findBooked: jest.fn(async () => earlier),
    saveDetails: jest.fn(async () => saved),
    requestPayment: jest.fn(async () => saved),
    confirm: jest.fn(async () => end),
  };
}

test.each([
  ["a payment", order("adyen", true), Step.PAYMENT, 1, 0],
  ["a code by SMS", order("none", true), Step.SMS_VALIDATION, 0, 0],
  ["nothing more", order("none"), Step.CONFIRMATION, 0, 1],
])("an order that needs %s", async (_, saved, step, payments, confirmations) => {
  const api = server(saved);
  expect(await submitWishes(draft, seen, api)).toMatchObject({ kind: "next", step });
  expect(api.requestPayment).toHaveBeenCalledTimes(payments);
  expect(api.confirm).toHaveBeenCalledTimes(confirmations);
});

test.each([
  ["saveDetails", refusal(), "failed"],
  ["requestPayment", refusal("14004"), "paymentRefused"],
  ["requestPayment", failure(), "paymentRefused"],
] as const)("%s fails with %o: %s", async (call, error, kind) => {
  const saved = order(call === "requestPayment" ? "adyen" : "none");
  const api = { ...server(saved), [call]: () => Promise.reject(error) };
  expect((await submitWishes(draft, seen, api)).kind).toBe(kind);
});

test.each<[string, Attempted, string]>([
  ["is refused with a code", failed(refusal("17001")), "gone"],
  ["is refused", failed(refusal()), "gone"],
  ["gets no answer", failed(failure()), "unsure"],
  ["ends at a gateway", failed(failure({ status: 504 })), "unsure"],
  ["finds its stay booked", bookedAs("earlier"), "told"],
  ["finds another stay booked", HELD_UP, "told"],
])("a confirmation that %s", async (_, end, kind) => {
  expect((await submitWishes(draft, seen, server(order("none"), { end }))).kind).toBe(kind);
});

test.each<[string, Attempted, string]>([
  ["booked", bookedAs("own"), "next"],
  ["booked by another order", bookedAs("earlier"), "told"],
  ["unclear", failed(new Error()), "unsure"],
  ["held up by another one", HELD_UP, "told"],
])("nothing is sent for a stay that is %s", async (_, earlier, kind) => {
  const api = server(order("none"), { earlier });
  expect((await submitWishes(draft, seen, api)).kind).toBe(kind);
  expect(api.saveDetails).not.toHaveBeenCalled();
  expect(api.confirm).not.toHaveBeenCalled();
});

test("an order that costs something else than the guest has seen goes no further", async () => {
  const saved = { ...order("none"), breakdown: total(100) } as TunnelBookingDTO;
  const api = server(saved);
  expect(await submitWishes(draft, seen, api)).toEqual({ kind: "repriced", order: saved });
  expect(api.confirm).not.toHaveBeenCalled();
  expect((await submitWishes(draft, saved, api)).kind).toBe("next");
});
