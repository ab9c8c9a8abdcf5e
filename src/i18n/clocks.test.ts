import { readClockIn } from "./clocks";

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
