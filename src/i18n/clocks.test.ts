import { findMomentIn, readClockIn } from "./clocks";

const now = new Date("2026-06-15T22:05:00Z");

afterEach(() => jest.restoreAllMocks());

test.each([
  ["Europe/Paris", "2026-06-16T00:05"],
  ["America/New_York", "2026-06-15T18:05"],
  ["Asia/Kolkata", "2026-06-16T03:35"],
  ["Mars/Olympus", undefined],
  ["", undefined],
])("in %s it is %s", (timeZone, clock) => {
  expect(readClockIn(timeZone, now)).toBe(clock);
});

test.each([
  ["Europe/Paris", "2026-06-16T14:00Z", "2026-06-16T12:00Z"],
  ["America/New_York", "2026-06-16T23:30Z", "2026-06-17T03:30Z"],
  ["on the day of longer nights", "2026-10-25T14:00Z", "2026-10-25T13:00Z", "Europe/Paris"],
  ["just before clocks go back", "2026-10-25T00:30Z", "2026-10-24T22:30Z", "Europe/Paris"],
  ["just after they went forward", "2026-03-29T03:30Z", "2026-03-29T01:30Z", "Europe/Paris"],
])("%s: %s is %s", (place, hour, moment, timeZone = place) => {
  expect(findMomentIn(timeZone, new Date(hour))).toEqual(new Date(moment));
});

test("no moment is found in a zone that the device doesn't know", () => {
  expect(["Mars/Olympus", undefined].map((zone) => findMomentIn(zone, now))).toEqual([undefined, undefined]);
});

/** Each has a zone of its own, for which it is asked once. */
test.each([
  ["06/16/2026, 12:05 AM", "Europe/Rome", "2026-06-16T00:05"],
  ["06/16/2026, 12:05\u202fPM", "Europe/Madrid", "2026-06-16T12:05"],
  ["06/16/2026, 24:05", "Europe/Berlin", "2026-06-16T00:05"],
  ["16.06.26", "Europe/Vienna", undefined],
])("an engine that writes %s", (text, timeZone, clock) => {
  const engine = jest.spyOn(Intl, "DateTimeFormat").mockReturnValue({ format: () => text } as never);
  expect([readClockIn(timeZone, now), readClockIn(timeZone, now)]).toEqual([clock, clock]);
  expect(engine).toHaveBeenCalledTimes(1);
});
