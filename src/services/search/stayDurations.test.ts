import {
  formatStayDuration,
  getSlidingDuration,
  getSlidingStay,
  getSlots,
  getStayDurations,
  minutesToTime,
} from "./stayDurations";

test.each([
  [0, "0h", "00:00"],
  [45, "0h45", "00:45"],
  [185, "3h05", "03:05"],
  [605, "10h05", "10:05"],
  [1530, "25h30", "01:30"],
])("%i minutes read %s as a duration and %s as a time", (minutes, duration, time) => {
  expect(formatStayDuration(minutes)).toBe(duration);
  expect(minutesToTime(minutes)).toBe(time);
});

test("the durations of all slots come once each, sorted as numbers", () => {
  const slot = (duration?: number[]) => ({ startHour: "09:00", endHour: "18:00", duration });
  expect(getStayDurations([slot([180, 60]), slot([240, 120, 60]), slot()])).toEqual([60, 120, 180, 240]);
});

test.each([
  ["labels", ["09:00 - 18:00"], 0],
  ["nothing", null, 0],
  ["a text", "09:00 - 18:00", 0],
  [
    "lists and numbers",
    [[], 9, {}, { startHour: 9, endHour: 18 }, { startHour: "09:00", endHour: "18:00" }],
    1,
  ],
])("of %s, only slots with hours count", (_, timeslots, count) => {
  expect(getSlots(timeslots as never)).toHaveLength(count);
});

test.each([
  [{ isDurationOverride: true, duration: 240 }, 240],
  [{ isDurationOverride: false, duration: 240 }, null],
  [{ isDurationOverride: true }, null],
])("the sliding duration of %j is %s", (offer, duration) => {
  expect(getSlidingDuration(offer)).toBe(duration);
});

test.each([
  [
    "cut at the slot's end",
    "11:00",
    "09:30",
    { arrival: 570, slotEnd: 660, stayDuration: 90, checkout: 660 },
  ],
  ["past midnight", "02:00", "22:00", { arrival: 1320, slotEnd: 1560, stayDuration: 180, checkout: 1500 }],
  [
    "a slot of a whole day",
    "10:00",
    "10:00",
    { arrival: 600, slotEnd: 2040, stayDuration: 180, checkout: 780 },
  ],
])("a stay of three hours: %s", (_, end, arrival, stay) => {
  const [hour, minute] = end.split(":").map(Number) as [number, number];
  expect(getSlidingStay({ end: { hour, minute } }, arrival, 180)).toEqual(stay);
});
