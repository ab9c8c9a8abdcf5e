import { TUNNEL_BOOKING_MARKINGS } from "@/api/schemas/enums";

import { getBookingStatus, getStanding, isAwaitingHotel } from "./bookingMarkings";

test.each([
  ["hotel-confirmation-requested", "reservation.marking.hotel_confirmation_requested"],
  ["confirmed-duplicate", "reservation.marking.confirmed"],
  ["cancelled-fastcom", "reservation.marking.cancelled"],
  ["cancelled-by-a-later-server", "reservation.marking.cancelled"],
  ["created", undefined],
  ["abandoned", "tunnel.confirmation.failed.title"],
  ["booked-out", "tunnel.confirmation.failed.title"],
])("a booking marked %s reads %s", (marking, status) => expect(getBookingStatus({ marking })).toBe(status));

test.each([
  ["created", true],
  ["hotel-confirmation-requested", true],
  ["confirmed-awaiting-payment-capture", false],
  ["confirmed", false],
])("a stay on request that is marked %s waits for its hotel: %s", (marking, isWaiting) => {
  expect(isAwaitingHotel({ marking, offer: { isOnRequest: true } })).toBe(isWaiting);
  expect(isAwaitingHotel({ marking, offer: { isOnRequest: false } })).toBe(false);
});

test("how an order stands is known of every marking but those of a later server", () => {
  const markings = [...TUNNEL_BOOKING_MARKINGS, "cancelled-by-a-later-server", "payment-captured"];
  expect(markings.filter((marking) => getStanding(marking) === "hidden")).toEqual(["payment-captured"]);
});
