import { waitFor } from "@testing-library/react";
import { AxiosError } from "axios";

import { getBooking } from "@/api/bookings/getBooking";
import { createCustomerOrder } from "@/api/orders/createCustomerOrder";
import { createGuestOrder } from "@/api/orders/createGuestOrder";
import { getTemporaryOrder2 } from "@/api/orders/getTemporaryOrder2";
import type { TunnelBookingDTO } from "@/api/schemas/booking";
import { ParentOfferType } from "@/api/schemas/enums";
import { crashReporter } from "@/platform/crash-reporter";
import { useOffersReloadStore } from "@/stores/useOffersReloadStore";
import { useTunnelStore, type TunnelContext } from "@/stores/useTunnelStore";

import { payments } from "../payment/record/payments";
import { getView, type Surroundings } from "./checkoutState";
import { createCheckout, type Guest } from "./createCheckout";

jest.mock("@/api/bookings/getBooking");
jest.mock("@/api/orders/createCustomerOrder");
jest.mock("@/api/orders/createGuestOrder");
jest.mock("@/api/orders/getTemporaryOrder2");

const offer = (id: string) =>
  ({ hotel: { id }, ratePlan: { id }, checkinDate: new Date(2026, 5, 1) }) as unknown as TunnelContext;
const booking = (bookingUuid: string) => ({ bookingUuid, offer: {} }) as TunnelBookingDTO;
const settled = () => new Promise((resolve) => setTimeout(resolve));

const refusal = (status: number, data: object | null, headers = {}) => {
  const error = new AxiosError("Refused", undefined, { headers } as never);
  error.response = { status, data } as never;
  return error;
};

/** The orders asked for, by offer, to be answered when the test wants it. */
const orders: Record<string, { answer: (uuid: string) => void; refuse: (error: unknown) => void }> = {};

const signedIn: Surroundings = { isFocused: true, token: "token" };
const signedOut: Surroundings = { isFocused: true, token: null };
const elsewhere = { isFocused: false, token: "token" };
const held = () => {
  const { context, booking: heldBooking } = useTunnelStore.getState();
  return [context?.ratePlan.id, heldBooking?.bookingUuid];
};

const closeAll: (() => void)[] = [];
afterEach(() => closeAll.splice(0).forEach((close) => close()));

function open(id: string, surroundings: Surroundings = signedIn) {
  const context = offer(id);
  useTunnelStore.getState().setContext(context);
  const checkout = createCheckout(context);
  const close = checkout.open();
  closeAll.push(close);
  checkout.follow(surroundings);
  return { checkout, close };
}

beforeEach(() => {
  jest.spyOn(crashReporter, "captureException").mockImplementation();
  jest.spyOn(console, "error").mockImplementation();
  useTunnelStore.getState().reset();
  jest.mocked(createCustomerOrder).mockImplementation(
    ({ data }) =>
      new Promise((resolve, reject) => {
        orders[data.ratePlanUuid] = { answer: (uuid) => resolve(booking(uuid)), refuse: reject };
      }),
  );
  jest.mocked(getTemporaryOrder2).mockResolvedValue(booking("preview"));
});

test("an order that is answered after the guest has left lands in no other checkout", async () => {
  const first = open("A");
  first.close();
  const second = open("B");
  orders.A!.answer("order of A");
  await settled();
  expect(held()).toEqual(["B", undefined]);
  expect(getView(second.checkout.getState())).toBe("loading");

  orders.B!.answer("order of B");
  await settled();
  first.checkout.setBooking(booking("order of A"));
  second.checkout.setBooking(booking("order of A"));
  expect(held()).toEqual(["B", "order of B"]);
});

test("a checkout under another one waits, and has its own offer and order back afterwards", async () => {
  const first = open("A");
  first.checkout.follow(elsewhere);
  const second = open("B");
  orders.A!.answer("order of A");
  orders.B!.answer("order of B");
  await settled();
  expect(held()).toEqual(["B", "order of B"]);

  second.checkout.follow(elsewhere);
  second.close();
  first.checkout.follow(signedIn);
  expect(held()).toEqual(["A", "order of A"]);
});

test("signing out empties the store, but not the checkout that is in use", async () => {
  const { checkout } = open("A");
  orders.A!.answer("order");
  await settled();
  useTunnelStore.getState().forgetBooking();
  checkout.follow(signedOut);
  await settled();
  expect(held()).toEqual(["A", "order"]);
  expect(getTemporaryOrder2).not.toHaveBeenCalled();
});

test.each([
  ["the end of this session is told elsewhere", { Authorization: "Basic token" }, null, "steps"],
  ["one that says why is an error like others", { Authorization: "Basic token" }, { detail: "x" }, "failure"],
])("a 401: %s", async (_, headers, data, view) => {
  const { checkout } = open("A");
  orders.A!.refuse(refusal(401, data, headers));
  await settled();
  if (!data) checkout.follow(signedOut);
  await settled();
  expect(getView(checkout.getState())).toBe(view);
});

test.each([
  [4, "fails", 500],
  [1, "is refused", 409],
  [1, "gets no answer in all its time", undefined],
])("a preview is asked for %i times when it %s", async (times, _, status) => {
  const failure = status ? refusal(status, {}) : Object.assign(new AxiosError(), { isOverdue: true });
  jest.mocked(getTemporaryOrder2).mockReset().mockRejectedValue(failure);
  const { checkout } = open("A", signedOut);
  await waitFor(() => expect(getView(checkout.getState())).toBe("failure"));
  expect(getTemporaryOrder2).toHaveBeenCalledTimes(times);

  // An answer without a booking is none.
  jest.mocked(createCustomerOrder).mockResolvedValue(null as never);
  checkout.follow(signedIn);
  await settled();
  expect(getView(checkout.getState())).toBe("failure");
});

test("a refused guest order rejects, and leaves the form to its guest", async () => {
  const { checkout, close } = open("A", signedOut);
  await settled();
  jest.mocked(createGuestOrder).mockRejectedValue(refusal(409, { detail: "x" }));
  await expect(checkout.orderAsGuest({} as Guest)).rejects.toBeTruthy();
  expect(getView(checkout.getState())).toBe("steps");

  const late = checkout.orderAsGuest({} as Guest);
  close();
  await expect(late).resolves.toBeUndefined();
});

const refuseWith = (code: string) => () => Promise.reject(refusal(409, { errors: [{ code }] }));

test.each<[string, () => Promise<unknown>, boolean, boolean]>([
  ["booked, though nobody can read it yet", async () => undefined, true, true],
  ["refused as sold out", refuseWith("17003"), true, true],
  ["refused for another reason", refuseWith("17001"), false, true],
  ["unanswered", () => Promise.reject(new AxiosError("Network Error")), false, false],
])("after the guest has left, an order is %s", async (name, confirm, isReleased, areOffersOld) => {
  jest.mocked(getBooking).mockRejectedValue(refusal(403, {}));
  const { checkout, close } = open(name);
  orders[name]!.answer(name);
  await settled();
  close();
  // It would hold up the next one.
  closeAll.push(() => payments.forget(name));
  await payments.confirm({ bookingUuid: name, offerType: ParentOfferType.ZELMOR }, confirm);
  expect(checkout.getState().isReleased).toBe(isReleased);
  expect(useOffersReloadStore.getState().hotelIds.includes(name as never)).toBe(areOffersOld);
});

test("the late refusal of a guest's order that was given up says nothing of the next one's offer", async () => {
  const { checkout } = open("A", signedOut);
  await settled();
  let refuseGuest = (_error: unknown) => {};
  jest.mocked(createGuestOrder).mockReturnValue(new Promise((_, reject) => (refuseGuest = reject)));
  const ordered = checkout.orderAsGuest({} as Guest);
  checkout.dropGuestOrder();
  checkout.follow(signedIn);
  orders.A!.answer("order");
  await settled();
  refuseGuest(refusal(409, { errors: [{ code: "13007" }] }));
  await ordered;
  expect(checkout.getState().isReleased).toBe(false);
});
