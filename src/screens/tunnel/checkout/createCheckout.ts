import { createStore } from "zustand";

import { getBooking as readBooking } from "@/api/bookings/getBooking";
import { applyPromotionCode } from "@/api/orders/applyPromotionCode";
import { createCustomerOrder } from "@/api/orders/createCustomerOrder";
import { createGuestOrder } from "@/api/orders/createGuestOrder";
import { getTemporaryOrder2 } from "@/api/orders/getTemporaryOrder2";
import { setAddonBooking } from "@/api/orders/setAddonBooking";
import type { TunnelBookingDTO } from "@/api/schemas/booking";
import { RESERVATION_ORIGIN_MOBILE_API } from "@/constants/reservationOrigin";
import { captureSentryError } from "@/errors/captureSentryError";
import { getFailureKind } from "@/errors/getFailureKind";
import { toISODate } from "@/i18n/dates";
import { queryClient, tryAgain } from "@/queries";
import { getTemporaryBookingQueryKey } from "@/queries/temporaryBookingKey";
import { withdrawAbandonedCart } from "@/services/abandoned-cart/cartActivity";
import { getOfferKey } from "@/services/abandoned-cart/storedActivity";
import { isTokenRefused } from "@/services/auth/isTokenRefused";
import { isOfferLost } from "@/services/offers/isOfferLost";
import { useOffersReloadStore } from "@/stores/useOffersReloadStore";
import { useTunnelStore, type TunnelContext } from "@/stores/useTunnelStore";

import type { Step } from "../stepper/steps";
import { createBookingWatch, sendCheckoutUpdate } from "./checkoutEvents";
import {
  dropGuestOrder,
  getBooking,
  NEW_CHECKOUT,
  orderAsGuest,
  proceed,
  receive,
  refuse,
  updateOrder,
  type CheckoutRequest,
  type Surroundings,
  type Wishes,
} from "./checkoutState";
import { heldOffers } from "./heldOffers";
import { createOrderChanges } from "./orderChanges";
import { reportOrderRefusal } from "./orderRefusal";
import { tellAddonFailure } from "./tellAddonFailure";

/** Who orders without an account. */
export interface Guest {
  guestFirstName: string;
  guestLastName: string;
  /** E.164 */
  guestPhoneNumber: string;
  /** The anonymous customer's `accountId`. */
  customerUuid: string;
}

const mayAskAgain = tryAgain(3);

/** An answer without a booking is a failure, whatever its status says. */
function assertBooking(answer: TunnelBookingDTO | null | undefined): TunnelBookingDTO {
  if (!answer?.offer) throw new Error("The answer holds no booking");
  return answer;
}

/**
 * One opening of the checkout: sends what its state asks for, and keeps `useTunnelStore` on its own offer and booking
 * while the screen has the focus. What is answered after `close` changes nothing.
 */
export function createCheckout(context: TunnelContext) {
  const store = createStore(() => NEW_CHECKOUT);
  const checkinDate = toISODate(context.checkinDate);
  const { ratePlan, ratePlanPolicyUuid, quantity, addons } = context;
  const choice = { ratePlanUuid: ratePlan.id, ratePlanPolicyUuid, checkinDate, quantity, addons };
  const order = { ...choice, origin: RESERVATION_ORIGIN_MOBILE_API };
  let surroundings: Surroundings = { isFocused: false, token: undefined };

  const isAwaited = (request: CheckoutRequest) => store.getState().awaited === request;

  function hold(): void {
    if (!surroundings.isFocused) return;
    const held = useTunnelStore.getState();
    const booking = getBooking(store.getState());
    if (held.context !== context || held.booking !== booking) held.holdCheckout(context, booking);
  }

  function goOn(): void {
    const before = store.getState().awaited;
    store.setState(proceed(store.getState(), surroundings), true);
    hold();
    const { awaited } = store.getState();
    if (awaited === before || !awaited) return;
    if (awaited.kind === "preview") void preview(awaited);
    if (awaited.kind === "customerOrder") void orderAsCustomer(awaited);
  }

  async function preview(request: CheckoutRequest): Promise<void> {
    try {
      const booking = await queryClient.fetchQuery({
        queryKey: getTemporaryBookingQueryKey(context, checkinDate),
        queryFn: async () => assertBooking(await getTemporaryOrder2({ params: choice })),
        retry: (failures, error) =>
          mayAskAgain(failures, error) && isAwaited(request) && getFailureKind(error) !== "refused",
      });
      store.setState(receive(store.getState(), request, booking), true);
    } catch (error) {
      withdraw(error);
      store.setState(refuse(store.getState(), request, { error }), true);
    }
    goOn();
  }

  async function orderAsCustomer(request: CheckoutRequest & { kind: "customerOrder" }): Promise<void> {
    try {
      take(request, assertBooking(await createCustomerOrder({ data: order, apiToken: request.token })));
    } catch (error) {
      if (isAwaited(request)) reportOrderRefusal(error);
      // The end of a session is told where it is noticed; the checkout goes on without it.
      const failure = isTokenRefused(error, request.token) ? undefined : { error };
      if (failure) withdraw(error);
      store.setState(refuse(store.getState(), request, failure), true);
    }
    goOn();
  }

  function take(request: CheckoutRequest, booking: TunnelBookingDTO): void {
    if (!isAwaited(request)) return;
    store.setState(receive(store.getState(), request, booking), true);
    heldOffers.keep(booking.bookingUuid, { withdraw, release });
    hold();
    sendCheckoutUpdate(booking, "identification");
  }

  /** What the hotel's page beneath offers has changed, whichever way leads back to it. */
  const reloadOffers = () => useOffersReloadStore.getState().requestOffersReload(context.hotel.id);

  /** Nobody promises the offer any longer: neither that page nor the lock screen, also when the guest comes back here. */
  function release(): void {
    if (store.getState().isReleased) return;
    reloadOffers();
    store.setState({ isReleased: true });
    void withdrawAbandonedCart(getOfferKey(context));
  }

  /** Takes what was refused, at whichever step. */
  function withdraw(error: unknown): void {
    if (isOfferLost(error)) release();
    else if (getFailureKind(error) === "refused") reloadOffers();
  }

  function setBooking(booking: TunnelBookingDTO): void {
    store.setState(updateOrder(store.getState(), booking), true);
    hold();
  }

  const getBookingUuid = () => store.getState().order?.bookingUuid ?? "";
  const readOrder = () => readBooking({ bookingUUID: getBookingUuid() });

  return {
    context,
    /** Extras and codes of the order. */
    changes: createOrderChanges(
      {
        setAddon: (addonId, quantity) =>
          setAddonBooking({ bookingUuid: getBookingUuid(), data: { addonId, quantity } }),
        applyCode: (promoCode) => applyPromotionCode({ bookingUuid: getBookingUuid(), data: { promoCode } }),
        readOrder,
      },
      { onOrder: setBooking, onAddonFailure: tellAddonFailure },
    ),
    /** "yyyy-MM-dd" */
    checkinDate,
    getState: store.getState,
    subscribe: store.subscribe,
    getInitialState: store.getInitialState,

    /** Returns what ends it. */
    open(): () => void {
      const stopHolding = useTunnelStore.subscribe((held) => {
        // Signing out empties the store of what the account booked; an open checkout still needs it. Another checkout's
        // offer stays until this one has the focus again: two that both insisted would never end.
        if (held.context === context) hold();
      });
      const watch = createBookingWatch(context);
      const stopWatching = store.subscribe((state, before) => {
        const booking = getBooking(state);
        if (booking && booking !== getBooking(before)) watch(booking);
      });
      return () => {
        stopHolding();
        stopWatching();
        surroundings = { isFocused: false, token: undefined };
        store.setState({ awaited: undefined, askedFor: undefined });
      };
    },

    follow(now: Surroundings): void {
      surroundings = now;
      goOn();
    },

    /** After a failure that may pass: asks once more for what the checkout needs. */
    tryAgain(): void {
      store.setState({ askedFor: undefined });
      goOn();
    },

    /** Rejects when there is no order; resolves without one when it isn't wanted any more or is there already. */
    async orderAsGuest(guest: Guest): Promise<void> {
      const before = store.getState();
      const asked = orderAsGuest(before);
      if (asked === before) return;
      store.setState(asked, true);
      const request = asked.awaited!;
      try {
        take(request, assertBooking(await createGuestOrder({ data: { ...order, ...guest } })));
      } catch (error) {
        captureSentryError(error, "Error while creating guest customer booking");
        // Another order may have got the offer since.
        if (!store.getState().order) withdraw(error);
        if (!isAwaited(request)) return;
        reportOrderRefusal(error);
        store.setState(refuse(store.getState(), request), true);
        throw error;
      } finally {
        goOn();
      }
    },

    /** The guest has closed the form: its late answer leads nowhere, and they can still log in. */
    dropGuestOrder(): void {
      store.setState(dropGuestOrder(store.getState()), true);
      goOn();
    },

    withdraw,
    release,

    /** The order, as a later step's answer describes it. An answer that comes after the guest has left is harmless. */
    setBooking,

    /** The guest is on this checkout's screen. */
    isOpen: () => surroundings.isFocused,

    setStep(step: Step): void {
      store.setState({ step });
    },

    setWishes(changes: Partial<Wishes>): void {
      store.setState(({ wishes }) => ({ wishes: { ...wishes, ...changes } }));
    },
  };
}

export type Checkout = ReturnType<typeof createCheckout>;
