import type { TunnelBookingDTO } from "@/api/schemas/booking";

import { findNextStay } from "./findNextStay";

const TODAY = "2026-03-10";

const stay = (bookingUuid: string, checkinDate: string, marking = "confirmed", hour?: number) =>
  ({
    bookingUuid,
    checkinDate,
    marking,
    offer: { timeslot: hour === undefined ? null : { start: { hour, minute: 0 } } },
  }) as unknown as TunnelBookingDTO;

test.each([
  [
    "the earlier of two",
    [stay("a", "2026-03-12"), stay("b", "2026-03-11", "hotel-confirmation-requested")],
    "b",
  ],
  ["the earlier of one day", [stay("a", TODAY, "confirmed", 14), stay("b", TODAY, "confirmed", 9)], "b"],
  ["neither cancelled nor refused", [stay("a", TODAY, "cancelled"), stay("b", TODAY, "refused")], undefined],
  ["none of yesterday", [stay("a", "2026-03-09")], undefined],
  ["nor one without a day", [stay("a", null as never)], undefined],
])("the next stay is %s", (_case, bookings, expected) => {
  expect(findNextStay(bookings, TODAY)?.bookingUuid).toBe(expected);
});
