import type { TunnelBookingDTO } from "@/api/schemas/booking";

import { Step } from "../stepper/steps";
import {
  dropGuestOrder,
  getBooking,
  getView,
  NEW_CHECKOUT,
  orderAsGuest,
  proceed,
  receive,
  refuse,
  updateOrder,
  type CheckoutRequest,
  type CheckoutState,
} from "./checkoutState";

const booking = (bookingUuid: string, fields = {}) => ({ bookingUuid, ...fields }) as TunnelBookingDTO;
const failure = { error: new Error("refused") };

/** What happens to a checkout, told in the order in which it happens. Answers are to the n-th request that was sent. */
type Event =
  | { focus: boolean }
  | { token: string | null }
  | "guest"
  | "close the guest's form"
  | { answer: number; with: string }
  | { refuse: number; isWhole?: boolean };

function play(events: Event[]) {
  let state: CheckoutState = NEW_CHECKOUT;
  let surroundings: Parameters<typeof proceed>[1] = { isFocused: true, token: undefined };
  const sent: CheckoutRequest[] = [];
  const go = (next: CheckoutState) => {
    if (next.awaited && next.awaited !== state.awaited) sent.push(next.awaited);
    state = next;
  };
  for (const event of events) {
    if (event === "guest") go(orderAsGuest(state));
    else if (event === "close the guest's form") go(dropGuestOrder(state));
    else if ("focus" in event) surroundings = { ...surroundings, isFocused: event.focus };
    else if ("token" in event) surroundings = { ...surroundings, token: event.token };
    else if ("answer" in event) go(receive(state, sent[event.answer]!, booking(event.with)));
    else go(refuse(state, sent[event.refuse]!, event.isWhole ? failure : undefined));
    go(proceed(state, surroundings));
  }
  return {
    sent: sent.map((request) => (request.kind === "customerOrder" ? request.token : request.kind)),
    holds: getBooking(state)?.bookingUuid,
    view: getView(state),
    step: state.step,
  };
}

const { HOTEL, AUTHENTICATION, CUSTOMIZATION } = Step;

test.each<[string, Event[], ReturnType<typeof play>]>([
  [
    "nobody knows yet who is signed in",
    [{ focus: true }],
    { sent: [], holds: undefined, view: "loading", step: HOTEL },
  ],
  [
    "a signed-in guest gets one order",
    [{ token: "t1" }, { answer: 0, with: "order" }, { focus: false }, { focus: true }],
    { sent: ["t1"], holds: "order", view: "steps", step: CUSTOMIZATION },
  ],
  [
    "a guest logs in over the preview",
    [{ token: null }, { answer: 0, with: "preview" }, { token: "t1" }],
    { sent: ["preview", "t1"], holds: "preview", view: "loading", step: AUTHENTICATION },
  ],
  [
    "a preview that comes after the order changes nothing",
    [{ token: null }, { token: "t1" }, { answer: 1, with: "order" }, { answer: 0, with: "preview" }],
    { sent: ["preview", "t1"], holds: "order", view: "steps", step: CUSTOMIZATION },
  ],
  [
    "a guest without an account orders once, however often they press",
    [
      { token: null },
      { answer: 0, with: "preview" },
      "guest",
      "guest",
      { answer: 1, with: "order" },
      "guest",
    ],
    { sent: ["preview", "guestOrder"], holds: "order", view: "steps", step: CUSTOMIZATION },
  ],
  [
    "a refused guest order leaves the form, and can be sent again",
    [{ token: null }, { answer: 0, with: "preview" }, "guest", { refuse: 1 }, "guest"],
    { sent: ["preview", "guestOrder", "guestOrder"], holds: "preview", view: "steps", step: AUTHENTICATION },
  ],
  [
    "somebody logs in while a guest's order is under way",
    [{ token: null }, { answer: 0, with: "preview" }, "guest", { token: "t1" }, { answer: 1, with: "order" }],
    { sent: ["preview", "guestOrder"], holds: "order", view: "steps", step: CUSTOMIZATION },
  ],
  [
    "a guest closes the form while its order is made, and logs in",
    [
      { token: null },
      { answer: 0, with: "preview" },
      "guest",
      "close the guest's form",
      { answer: 1, with: "guest's order" },
      { token: "t1" },
      "close the guest's form",
      { answer: 2, with: "order" },
    ],
    { sent: ["preview", "guestOrder", "t1"], holds: "order", view: "steps", step: CUSTOMIZATION },
  ],
  [
    "the session ends, and another begins, with an order there",
    [{ token: "t1" }, { answer: 0, with: "order" }, { token: null }, { token: "t2" }],
    { sent: ["t1"], holds: "order", view: "steps", step: CUSTOMIZATION },
  ],
  [
    "a token that the server refuses leads to the identification",
    [{ token: "t1" }, { refuse: 0 }, { token: null }, { answer: 1, with: "preview" }],
    { sent: ["t1", "preview"], holds: "preview", view: "steps", step: AUTHENTICATION },
  ],
  [
    "nothing is asked for under another screen",
    [{ focus: false }, { token: "t1" }, { token: null }],
    { sent: [], holds: undefined, view: "loading", step: HOTEL },
  ],
  [
    "a refused order isn't asked for again",
    [{ token: "t1" }, { refuse: 0, isWhole: true }, { focus: false }, { focus: true }],
    { sent: ["t1"], holds: undefined, view: "failure", step: HOTEL },
  ],
  [
    "a failed preview doesn't stand in the way of an order",
    [{ token: null }, { refuse: 0, isWhole: true }, { token: "t1" }, { answer: 1, with: "order" }],
    { sent: ["preview", "t1"], holds: "order", view: "steps", step: CUSTOMIZATION },
  ],
])("%s", (_, events, outcome) => {
  expect(play(events)).toEqual(outcome);
});

test("later answers change the order, but never for another one", () => {
  const state: CheckoutState = { ...NEW_CHECKOUT, step: CUSTOMIZATION, order: booking("order") };
  expect(updateOrder(state, booking("order", { arrivalTime: "14:00" })).order?.arrivalTime).toBe("14:00");
  expect(updateOrder(state, booking("of another hotel"))).toBe(state);
  expect(updateOrder(NEW_CHECKOUT, booking("order"))).toBe(NEW_CHECKOUT);
});
