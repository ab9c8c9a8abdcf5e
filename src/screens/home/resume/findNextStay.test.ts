import type { TunnelBookingDTO } from "@/api/schemas/booking";

import { findNextStay } from "./findNextStay";

const TODAY = "2026-03-10";
const YESTERDAY = "2026-03-09";
const MORNING = new Date(2026, 2, 10, 8);

const stay = (bookingUuid: string, checkinDate: string, more: object = {}, [start, end] = [0, 0]) =>
  ({
    bookingUuid,
    checkinDate,
    marking: "confirmed",
    isPassed: false,
    offer: { timeslot: end ? { start: { hour: start, minute: 0 }, end: { hour: end, minute: 0 } } : null },
    ...more,
  }) as unknown as TunnelBookingDTO;
const NIGHT = { start: { hour: 20, minute: 0 }, end: { hour: 2, minute: 0 } };
const AFTER_MIDNIGHT = {
  arrivalTime: "00:00",
  offer: { timeslot: NIGHT, isDurationOverride: true, duration: 120 },
};
const AWAITED = { marking: "hotel-confirmation-requested" };

test.each([
  ["the earlier of two", [stay("a", "2026-03-12"), stay("b", "2026-03-11", AWAITED)], "b"],
  ["the earlier of one day", [stay("a", TODAY, {}, [14, 17]), stay("b", TODAY, {}, [9, 12])], "b"],
  ["the earlier of a night", [stay("a", TODAY, AFTER_MIDNIGHT), stay("b", TODAY, {}, [22, 2])], "b"],
  [
    "neither cancelled nor refused",
    [stay("a", TODAY, { marking: "cancelled" }), stay("b", TODAY, { marking: "refused" })],
    undefined,
  ],
  ["none that is over", [stay("a", TODAY, { isPassed: true }, [9, 20]), stay("b", "2026-03-12")], "b"],
  ["nor one without a day", [stay("a", null as never)], undefined],
])("the next stay is %s", (_case, bookings, expected) => {
  expect(findNextStay(bookings, +MORNING, +MORNING)?.bookingUuid).toBe(expected);
});

test.each([
  ["runs past midnight", stay("a", YESTERDAY, {}, [20, 2]), new Date(2026, 2, 10, 0, 30), "a"],
  ["has ended since", stay("a", YESTERDAY, {}, [20, 2]), new Date(2026, 2, 10, 2), undefined],
  ["had no hours, and was yesterday's", stay("a", YESTERDAY), MORNING, undefined],
])("of a list of yesterday, a stay that %s", (_case, booking, now, expected) => {
  expect(findNextStay([booking], +new Date(2026, 2, 9, 21), +now)?.bookingUuid).toBe(expected);
});

test("a stay that a phone a day ahead takes for over is not, by the word of the server", () => {
  const running = stay("a", YESTERDAY, {}, [11, 17]);
  expect(findNextStay([running], +MORNING, +MORNING + 60_000)).toBe(running);
});
