import { bookingCheckoutIso, getStayBounds, getStayHours } from "./stayHours";

const at = (hour: number, minute = 0) => ({ hour, minute });
const DAY = { start: at(9), end: at(20) };
const NIGHT = { start: at(20), end: at(2) };
const HOURS = { isDurationOverride: true, duration: 180 };

test.each([
  ["its slot", { timeslot: DAY }, "10:00", at(9), at(20)],
  ["a night's slot", { timeslot: NIGHT }, null, at(20), at(26)],
  ["three hours from nine", { timeslot: DAY, ...HOURS }, "09:00", at(9), at(12)],
  ["what is left of three hours", { timeslot: DAY, ...HOURS }, "18:30", at(18, 30), at(20)],
  ["three hours of a night", { timeslot: NIGHT, ...HOURS }, "21:30", at(21, 30), at(24, 30)],
  ["hours after midnight", { timeslot: NIGHT, ...HOURS }, "00:30", at(24, 30), at(26)],
  ["the slot, while the arrival isn't known", { timeslot: DAY, ...HOURS }, undefined, at(9), at(20)],
])("a stay lasts %s", (_, offer, arrivalTime, start, end) => {
  expect(getStayHours({ offer, arrivalTime })).toEqual({ start, end });
});

test.each([
  ["on one day", { timeslot: DAY }, null, "2025-03-14 9:00 AM - 2025-03-14 8:00 PM"],
  ["into the next day", { timeslot: NIGHT, ...HOURS }, "21:30", "2025-03-14 9:30 PM - 2025-03-15 12:30 AM"],
  ["after midnight", { timeslot: NIGHT, ...HOURS }, "00:00", "2025-03-15 12:00 AM - 2025-03-15 2:00 AM"],
  ["at hours unknown", null, null, "2025-03-14  - 2025-03-14 "],
])("a guest reads of a stay %s", (_, offer, arrivalTime, expected) => {
  const { start, end } = getStayBounds({ checkinDate: "2025-03-14T00:00:00+01:00", offer, arrivalTime });
  expect([start, end].map(({ day, time = "" }) => `${day} ${time}`).join(" - ")).toBe(expected);
});

test.each([
  ["a slot", "2025-03-14", { timeslot: { start: at(11), end: at(17, 30) } }, new Date(2025, 2, 14, 17, 30)],
  ["a night's slot", "2025-03-14", { timeslot: NIGHT }, new Date(2025, 2, 15, 2)],
  ["hours of its own", "2025-03-14", { timeslot: DAY, ...HOURS }, new Date(2025, 2, 14, 13)],
  ["no slot", "2025-03-14", {}, new Date(2025, 2, 14, 23, 59)],
  ["a day with a time", "2025-03-14T22:00:00+00:00", null, new Date(2025, 2, 14, 23, 59)],
])("a stay with %s ends", (_, checkinDate, offer, expected) => {
  expect(bookingCheckoutIso({ checkinDate, offer, arrivalTime: "10:00" })).toBe(expected.toISOString());
});
