/** Sent as `origin` with every order, cancellation and change of date: they come from the phone app. */
export const RESERVATION_ORIGIN_MOBILE_API = 8;
