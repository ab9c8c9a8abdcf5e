import { getBookingStatus } from "./bookingMarkings";

test.each([
  ["hotel-confirmation-requested", "reservation.marking.hotel_confirmation_requested"],
  ["confirmed-duplicate", "reservation.marking.confirmed"],
  ["cancelled-fastcom", "reservation.marking.cancelled"],
  ["cancelled-by-a-later-server", "reservation.marking.cancelled"],
  ["created", undefined],
  ["abandoned", "tunnel.confirmation.failed.title"],
  ["booked-out", "tunnel.confirmation.failed.title"],
])("a booking marked %s reads %s", (marking, status) => expect(getBookingStatus({ marking })).toBe(status));
