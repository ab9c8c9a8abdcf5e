/**
 * What one opening of the checkout knows, and what follows from it. An opening is about one offer from its first draw to
 * its last; another offer has an opening of its own. Plain functions: `createCheckout` sends the requests.
 */
import type { TunnelBookingDTO } from "@/api/schemas/booking";

import { NO_REQUEST, type RequestDraft } from "../customization/request/requestDraft";
import { getNextStep, Step } from "../stepper/steps";

export type CheckoutRequest =
  /** What an order would look like, for guests whom nobody knows yet. */
  { kind: "preview" } | { kind: "customerOrder"; token: string } | { kind: "guestOrder" };

/** What the guest tells the hotel. Each time it is sent, it takes the place of what the hotel knew. */
export interface Wishes {
  /** "HH:mm" */
  arrivalTime?: string;
  request: RequestDraft;
}

export interface CheckoutState {
  step: Step;
  /** They outlive their step: the guest may come back to it. */
  wishes: Wishes;
  /** Once it is there it stays: neither a new session nor the end of one changes it, since its calls need no token. */
  order?: TunnelBookingDTO;
  preview?: TunnelBookingDTO;
  /** The one request whose answer counts. */
  awaited?: CheckoutRequest;
  /** For whom the server was last asked: a token, or null for nobody. Each is asked for once. */
  askedFor?: string | null;
  /** Why there is neither order nor preview. */
  failure?: { error: unknown };
  /** The offer is gone or booked: nobody is told any more that it is held for them. */
  isReleased?: boolean;
}

export interface Surroundings {
  /** Another screen may lie above this one, with a checkout of its own. */
  isFocused: boolean;
  /** Of the signed-in guest; null when nobody is, nothing while that isn't known yet. */
  token: string | null | undefined;
}

export const NEW_CHECKOUT: CheckoutState = { step: Step.HOTEL, wishes: { request: NO_REQUEST } };

const isOrder = (request: CheckoutRequest | undefined) => !!request && request.kind !== "preview";

/** What the surroundings lead to. When `awaited` has changed, that request is to be sent. */
export function proceed(state: CheckoutState, { isFocused, token }: Surroundings): CheckoutState {
  // An order under way is waited for, whoever signs in or out meanwhile: two would be one too many.
  if (!isFocused || token === undefined || state.order || isOrder(state.awaited)) return state;
  if (state.askedFor === token) return state;
  const next: CheckoutState = { ...state, askedFor: token, failure: undefined };
  if (token) return { ...next, awaited: { kind: "customerOrder", token } };
  return {
    ...next,
    step: getNextStep(Step.HOTEL, { isAuth: false }),
    awaited: state.preview ? undefined : { kind: "preview" },
  };
}

/** A guest without an account orders. The state stays the same while another order is under way or there is one. */
export function orderAsGuest(state: CheckoutState): CheckoutState {
  return state.order || isOrder(state.awaited) ? state : { ...state, awaited: { kind: "guestOrder" } };
}

/** Who closes the form wants no order any more. */
export const dropGuestOrder = (state: CheckoutState): CheckoutState =>
  state.awaited?.kind === "guestOrder" ? { ...state, awaited: undefined } : state;

/** An answer to anything but the awaited request comes too late. */
export function receive(
  state: CheckoutState,
  request: CheckoutRequest,
  booking: TunnelBookingDTO,
): CheckoutState {
  if (state.awaited !== request) return state;
  const next: CheckoutState = { ...state, awaited: undefined, failure: undefined, isReleased: false };
  if (request.kind === "preview") return { ...next, preview: booking };
  return { ...next, preview: undefined, order: booking, step: getNextStep(Step.AUTHENTICATION, {}) };
}

/** `failure` is what the whole checkout fails with; without it the guest can go on where they are. */
export function refuse(
  state: CheckoutState,
  request: CheckoutRequest,
  failure?: CheckoutState["failure"],
): CheckoutState {
  return state.awaited === request ? { ...state, awaited: undefined, failure } : state;
}

/** The order as a later step's answer describes it. Never another order. */
export function updateOrder(state: CheckoutState, order: TunnelBookingDTO): CheckoutState {
  return state.order?.bookingUuid === order.bookingUuid ? { ...state, order } : state;
}

export const getBooking = ({ order, preview }: CheckoutState): TunnelBookingDTO | undefined =>
  order ?? preview;

/** What the screen shows. */
export function getView(state: CheckoutState): "failure" | "loading" | "steps" {
  if (state.failure) return "failure";
  // A guest's form stays while its order is made: a refusal leads back to it.
  return getBooking(state) && state.awaited?.kind !== "customerOrder" ? "steps" : "loading";
}
