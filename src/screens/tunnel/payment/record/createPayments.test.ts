import { ParentOfferType } from "@/api/schemas/enums";

import { createPayments, type AttemptEnd, type Order } from "./createPayments";
import { PaymentRefusal, PaymentUnclear, ServerRefusal } from "./PaymentRefusal";

const LOST = Object.assign(new Error("Network Error"), { isAxiosError: true });
const answered = (status: number) => Object.assign(new Error(), { isAxiosError: true, response: { status } });

const ORDER: Order = { bookingUuid: "new", offerType: ParentOfferType.ZELMOR };
const EARLIER: Order = { bookingUuid: "earlier", offerType: ParentOfferType.LUMIVALE };
const REQUESTED = "customer-payment-requested";

/** A server with one booking of each name, and a device that remembers. */
function start(open: Order[] = []) {
  const markings: Record<string, string | Error | undefined> = { new: REQUESTED, earlier: REQUESTED };
  const hotels: Record<string, number> = { new: 1, earlier: 1 };
  let kept = open;
  const launch = () =>
    createPayments({
      readBooking: async (uuid) => {
        const marking = markings[uuid];
        if (marking instanceof Error) throw marking;
        return marking === undefined
          ? undefined
          : ({ marking, checkinDate: "2030-05-01", hotel: { id: hotels[uuid]! } } as never);
      },
      record: {
        list: () => kept,
        keep: (order) => (kept = [...kept.filter((other) => other !== order), order]),
        drop: (uuid) => (kept = kept.filter(({ bookingUuid }) => bookingUuid !== uuid)),
      },
    });
  return { markings, hotels, launch, payments: launch(), listKept: () => kept };
}

const paid = async (): Promise<AttemptEnd> => "paid";

test("is remembered before it begins, until its confirmation is seen", async () => {
  const { payments, listKept } = start();
  await payments.pay(ORDER, async () => {
    expect(listKept()).toEqual([ORDER]);
    return "paid";
  });
  expect(payments.getPayment("new")).toEqual({ isPaying: false, booked: ORDER });
  expect(listKept()).toEqual([ORDER]);
  payments.close("new");
  expect(listKept()).toEqual([]);
});

test("a second tap, and a press after the payment, charge nothing", async () => {
  const { payments } = start();
  const charge = jest.fn(paid);
  await Promise.all([payments.pay(ORDER, charge), payments.pay(ORDER, charge)]);
  await payments.pay(ORDER, charge);
  expect(charge).toHaveBeenCalledTimes(1);
});

interface Expected {
  charged: number;
  booked?: string;
  failure?: typeof PaymentRefusal | typeof PaymentUnclear;
}

/** What an attempt that failed leads to at the next press, after a restart too. */
test.each<[string, string | Error | undefined, Expected]>([
  ["stands", "confirmed", { charged: 0, booked: "earlier" }],
  ["waits for its hotel", "hotel-confirmation-requested", { charged: 0, booked: "earlier" }],
  ["is authorized", "customer-payment-authorized", { charged: 0, failure: PaymentRefusal }],
  ["can't be read", LOST, { charged: 0, failure: PaymentUnclear }],
  ["is shown to nobody", answered(410), { charged: 1, booked: "new" }],
  ["is unpaid", REQUESTED, { charged: 1, booked: "new" }],
  ["is cancelled", "cancelled", { charged: 1, booked: "new" }],
  ["is gone", undefined, { charged: 1, booked: "new" }],
])("an earlier payment whose booking %s", async (_, marking, expected) => {
  const { markings, launch, listKept } = start([EARLIER]);
  markings.earlier = marking;
  const payments = launch();
  const charge = jest.fn(paid);
  await payments.pay(ORDER, charge);
  const { booked, failure } = payments.getPayment("new");
  expect(charge).toHaveBeenCalledTimes(expected.charged);
  expect(booked?.bookingUuid).toBe(expected.booked);
  if (expected.failure) expect(failure).toBeInstanceOf(expected.failure);
  const isForgotten = marking === "cancelled" || marking === undefined;
  expect(listKept().includes(EARLIER)).toBe(!isForgotten);
});

test("an order that isn't shown still holds up its own payment", async () => {
  const { markings, launch } = start([ORDER]);
  markings.new = answered(403);
  const payments = launch();
  const charge = jest.fn(paid);
  expect(await payments.pay(ORDER, charge)).toEqual({ failure: expect.any(PaymentUnclear) });
  expect(charge).not.toHaveBeenCalled();
});

/** Whether another stay has to wait until somebody can tell. */
test.each<[string, () => Promise<AttemptEnd>, boolean]>([
  ["the server refused the card", () => Promise.reject(new ServerRefusal()), false],
  ["the card couldn't be read", async () => ({ failure: new Error(), isUnsent: true }), false],
  ["the answer was lost", () => Promise.reject(LOST), true],
  ["the vendor said no", () => Promise.reject(new PaymentRefusal()), true],
])("an order that can't be read after %s", async (_, attempt, isOpen) => {
  const { markings, payments } = start();
  markings.new = LOST;
  const outcome = await payments.pay(ORDER, attempt);
  expect(outcome?.failure instanceof PaymentUnclear).toBe(isOpen);
  expect(payments.isOpen("new")).toBe(isOpen);
});

test("a look before a vendor's page opens is no payment", async () => {
  const { payments, listKept } = start();
  expect(await payments.check(ORDER)).toBe(true);
  expect(listKept()).toEqual([]);
});

test("what a vendor has confirmed is sent though nothing can be read", async () => {
  const { markings, payments } = start([EARLIER]);
  Object.assign(markings, { new: LOST, earlier: LOST });
  expect(await payments.finish(ORDER, paid)).toEqual({ booked: ORDER });
});

test("money held for another stay doesn't keep the guest from booking this one", async () => {
  const { markings, hotels, payments } = start([EARLIER]);
  markings.earlier = "customer-payment-authorized";
  hotels.earlier = 2;
  await payments.pay(ORDER, paid);
  expect(payments.getPayment("new").booked).toEqual(ORDER);
});

test.each([
  ["lost", LOST],
  ["a refusal", new PaymentRefusal()],
])("an answer that is %s, of a booking that stands, was a success", async (_, failure) => {
  const { markings, payments } = start();
  await payments.pay(ORDER, async () => {
    markings.new = "confirmed-awaiting-payment-capture";
    throw failure;
  });
  expect(payments.getPayment("new").booked).toEqual(ORDER);
});

/** What the vendor has confirmed, and how its last call ended: whether the next press pays anew. */
test.each([
  ["no answer", LOST, REQUESTED, "sent again"],
  ["a fault of the server", answered(500), REQUESTED, "sent again"],
  ["a refusal, and the booking can't be read", answered(409), LOST, "sent again"],
  ["a refusal, and the money is held", answered(409), "customer-payment-authorized", "sent again"],
  ["a refusal, and the booking is unpaid", answered(409), REQUESTED, "paid anew"],
  ["a refusal in a good answer", new ServerRefusal("no"), REQUESTED, "paid anew"],
])("after %s", async (_, failure, marking, next) => {
  const { markings, payments } = start();
  const send = jest.fn<Promise<AttemptEnd>, []>().mockRejectedValueOnce(failure).mockResolvedValue("paid");
  await payments.pay(ORDER, async ({ finish }) => {
    markings.new = marking;
    return finish(send);
  });
  expect(payments.getPayment("new").booked).toBeUndefined();

  markings.new = marking === LOST ? REQUESTED : marking;
  const payAnew = jest.fn(paid);
  await payments.pay(ORDER, payAnew);
  expect([send.mock.calls.length, payAnew.mock.calls.length]).toEqual(
    next === "sent again" ? [2, 0] : [1, 1],
  );
  expect(payments.getPayment("new").booked).toEqual(ORDER);
});

test("a new checkout waits for the payment that still runs in the one before", async () => {
  const { markings, payments } = start();
  let answer = (_end: AttemptEnd) => {};
  const first = payments.pay(EARLIER, () => new Promise((resolve) => (answer = resolve)));
  await new Promise(process.nextTick);
  const charge = jest.fn(paid);
  const second = payments.pay(ORDER, charge);
  markings.earlier = "confirmed";
  answer("paid");
  await Promise.all([first, second]);
  expect(charge).not.toHaveBeenCalled();
  expect(payments.getPayment("new").booked).toEqual(EARLIER);
});
