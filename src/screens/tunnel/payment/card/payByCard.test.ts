import { ParentOfferType } from "@/api/schemas/enums";
import type { StripeCheckoutResult } from "@/api/schemas/payments";
import type { Approval, PaymentState } from "@/platform/card-payments";
import { useOpenOrdersStore } from "@/stores/useOpenOrdersStore";

import { getFailureText } from "../failureText";
import { createPayments } from "../record/createPayments";
import type { AttemptEnd } from "../record/outcome";
import { FinalRefusal, PaymentRefusal } from "../record/PaymentRefusal";
import { payByCard, payWithWallet } from "./payByCard";

const PAID: StripeCheckoutResult = { requiresAction: false, paymentGatewayClientSecret: "" };
const CHECK: StripeCheckoutResult = { requiresAction: true, paymentGatewayClientSecret: "secret" };
const EMPTY = {} as StripeCheckoutResult;
const APPROVED: Approval = { kind: "approved", paymentIntentId: "pi" };
const FAILED: Approval = { kind: "failed", reason: "" };
const THROUGH: PaymentState = { kind: "approved", paymentIntentId: "pi" };

/** A vendor that answers as told; what the server was sent. */
function start(approval: Approval, found: PaymentState | Error = { kind: "needsCard" }) {
  const sent: unknown[] = [];
  const answers: StripeCheckoutResult[] = [];
  const vendor = {
    createPaymentMethod: async () => "pm",
    approve: async () => approval,
    approveWithWallet: async () => approval,
    readPayment: async () => {
      if (found instanceof Error) throw found;
      return found;
    },
  };
  const checkout = async (data: unknown) => {
    sent.push(data);
    return answers.shift() ?? PAID;
  };
  const finish = (send: () => Promise<AttemptEnd>) => send();
  return { vendor, checkout, attempt: { finish }, sent, answers };
}

const FIRST = { paymentMethodId: "pm" };
const LAST = { paymentMethodId: "pm", paymentIntentId: "pi" };

test.each<[string, StripeCheckoutResult[], Approval, PaymentState | Error | undefined, unknown, unknown[]]>([
  ["is paid at once", [PAID], APPROVED, undefined, "paid", [FIRST]],
  ["is refused", [{ ...PAID, error: "no" }], APPROVED, undefined, PaymentRefusal, [FIRST]],
  ["gets an empty answer", [EMPTY], APPROVED, undefined, Error, [FIRST]],
  ["is approved by its bank", [CHECK], APPROVED, undefined, "paid", [FIRST, LAST]],
  [
    "is refused after the check",
    [CHECK, { ...PAID, error: "no" }],
    APPROVED,
    undefined,
    PaymentRefusal,
    [FIRST, LAST],
  ],
  ["is to be checked again", [CHECK, CHECK], APPROVED, undefined, PaymentRefusal, [FIRST, LAST]],
  ["gets an empty answer after the check", [CHECK, EMPTY], APPROVED, undefined, Error, [FIRST, LAST]],
  ["has its check closed", [CHECK], { kind: "closed" }, THROUGH, "closed", [FIRST]],
  ["was approved though the check failed", [CHECK], FAILED, THROUGH, "paid", [FIRST, LAST]],
  ["fails its check", [CHECK], FAILED, undefined, PaymentRefusal, [FIRST]],
  ["can't be asked about", [CHECK], FAILED, new Error("offline"), Error, [FIRST]],
])("a card that %s", async (_, answers, approval, found, end, calls) => {
  const { vendor, checkout, attempt, sent, answers: next } = start(approval, found);
  next.push(...answers);
  const payment = payByCard(vendor, checkout, attempt);
  if (typeof end === "string") expect(await payment).toBe(end);
  else await expect(payment).rejects.toBeInstanceOf(end);
  expect(sent).toEqual(calls);
});

test.each<[string, Approval, StripeCheckoutResult, unknown, unknown[]]>([
  ["pays", APPROVED, PAID, "paid", [{ paymentIntentId: "pi" }]],
  ["is closed", { kind: "closed" }, PAID, "closed", []],
  ["gets an empty answer", APPROVED, EMPTY, Error, [{ paymentIntentId: "pi" }]],
  [
    "is refused by the server",
    APPROVED,
    { ...PAID, error: "no" },
    PaymentRefusal,
    [{ paymentIntentId: "pi" }],
  ],
])("a wallet that %s", async (_, approval, answer, end, calls) => {
  const { vendor, checkout, attempt, sent, answers } = start(approval);
  answers.push(answer);
  const purchase = { name: "Day room", amount: "90.00" };
  const payment = payWithWallet(vendor, checkout, { clientSecret: "secret", purchase }, attempt);
  if (typeof end === "string") expect(await payment).toBe(end);
  else await expect(payment).rejects.toBeInstanceOf(end);
  expect(sent).toEqual(calls);
});

/** Only a payment of which nothing can come any more is over, whatever its booking answers. */
test.each<[string, PaymentState["kind"], boolean, boolean]>([
  ["needs another card", "needsCard", true, false],
  ["is cancelled", "cancelled", true, true],
  ["still waits for the bank", "open", false, false],
])("after a failure, a payment that %s", async (_, kind, isCardOver, isWalletOver) => {
  const { vendor, checkout, attempt, answers } = start(FAILED, { kind } as PaymentState);
  answers.push(CHECK);
  const purchase = { name: "Day room", amount: "90.00" };
  const ends = await Promise.allSettled([
    payByCard(vendor, checkout, attempt),
    payWithWallet(vendor, checkout, { clientSecret: "secret", purchase }, attempt),
  ]);
  const failures = ends.map((end) => end.status === "rejected" && (end.reason as unknown));
  expect(failures).toEqual([expect.any(PaymentRefusal), expect.any(PaymentRefusal)]);
  expect(failures.map((failure) => failure instanceof FinalRefusal)).toEqual([isCardOver, isWalletOver]);
});

test.each<[string, StripeCheckoutResult[], RegExp]>([
  ["by the server, in words of its own", [{ ...PAID, error: "Insufficient funds." }], /^The card has been/],
  [
    "by the server, for a reason that has a text",
    [{ ...PAID, error: "errors.tunnel.payment_issue" }],
    /^A problem/,
  ],
  ["by its bank", [CHECK], /^The card has been declined/],
])("a card that is refused %s", async (_, answers, text) => {
  const { vendor, checkout, attempt, answers: next } = start(FAILED);
  next.push(...answers);
  const failure: unknown = await payByCard(vendor, checkout, attempt).catch((error: unknown) => error);
  expect(getFailureText(failure)).toMatch(text);
});

/** The server then says no to a payment that it has taken. */
test.each<[string, PaymentState, number | undefined, string]>([
  ["has told the server of it first", THROUGH, 5000, "booked"],
  ["holds it, though the server never takes it", THROUGH, undefined, "failed"],
  ["has lost it, since the card was declined in the end", { kind: "needsCard" }, undefined, "failed"],
])("a refusal of an approved card whose vendor %s", async (_, found, bookedAfter, kind) => {
  jest.useFakeTimers();
  useOpenOrdersStore.setState({ payments: [] });
  const { vendor, checkout, answers } = start(APPROVED, found);
  answers.push(CHECK, { ...PAID, error: "This payment has already succeeded." });
  let marking = "customer-payment-requested";
  const payments = createPayments({
    readBooking: async () => ({ marking, checkinDate: "", hotel: {} }) as never,
    findUnsent: async () => undefined,
    watchHours: () => () => undefined,
    onEnd: () => undefined,
  });
  if (bookedAfter) setTimeout(() => (marking = "confirmed"), bookedAfter);
  const end = jest.fn();
  const order = { bookingUuid: "b", offerType: ParentOfferType.ZELMOR };
  void payments.pay(order, (attempt) => payByCard(vendor, checkout, attempt)).then(end);
  await jest.advanceTimersByTimeAsync(1000);
  expect(end).toHaveBeenCalledTimes(found === THROUGH ? 0 : 1);
  await jest.advanceTimersByTimeAsync(25_000);
  expect(end.mock.calls).toMatchObject([[{ kind }]]);
  expect(payments.isOpen("b")).toBe(kind === "booked");
  jest.useRealTimers();
});
