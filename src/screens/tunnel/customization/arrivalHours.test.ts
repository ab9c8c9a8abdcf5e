import { getArrivalHours } from "./arrivalHours";

const at = (time: string) => {
  const [hour = 0, minute = 0] = time.split(":").map(Number);
  return { hour, minute };
};
const slot = (start: string, end: string) => ({ start: at(start), end: at(end) });
const DAY = slot("09:00", "12:30");
const NIGHT = slot("22:00", "02:00");

test.each([
  ["before the day", DAY, "2026-06-15T23:59", "09:00 10:00 11:00 12:00", false],
  ["in the running hour", DAY, "2026-06-16T10:59", "10:00 11:00 12:00", false],
  ["in the last half hour", DAY, "2026-06-16T12:29", "12:00", false],
  ["after the slot", DAY, "2026-06-16T12:30", "", true],
  ["on the next day", DAY, "2026-06-17T07:00", "", true],
  ["after midnight", NIGHT, "2026-06-17T00:30", "00:00 01:00", false],
  ["after the night", NIGHT, "2026-06-17T02:00", "", true],
  ["without a slot", null, "2026-06-17T02:00", "", false],
  ["by an unknown clock", DAY, undefined, "09:00 10:00 11:00 12:00", false],
])("the hours that are left %s", (_, timeslot, clock, hours, isOver) => {
  const left = getArrivalHours({ checkinDate: "2026-06-16", offer: { timeslot } }, clock);
  expect([left.choices.map(({ value }) => value).join(" "), left.isOver]).toEqual([hours, isOver]);
});

test.each([
  ["before an hour begins", DAY, "2026-06-16T09:59", undefined, "10:00 11:00 12:00"],
  ["once it has begun", DAY, "2026-06-16T10:00", undefined, "11:00 12:00"],
  ["in the hour that the guest chose", DAY, "2026-06-16T10:59", "10:00", "10:00 11:00 12:00"],
  ["after the hour that the guest chose", DAY, "2026-06-16T11:00", "10:00", "12:00"],
  ["in the last hour", DAY, "2026-06-16T12:10", undefined, "12:00"],
  ["after midnight", NIGHT, "2026-06-17T00:30", undefined, "01:00"],
  ["by an unknown clock", DAY, undefined, undefined, "09:00 10:00 11:00 12:00"],
])("a sliding stay can begin, %s", (_, timeslot, clock, chosen, hours) => {
  const offer = { timeslot, isDurationOverride: true, duration: 180 };
  const { choices } = getArrivalHours({ checkinDate: "2026-06-16", offer }, clock, chosen);
  expect(choices.map(({ value }) => value).join(" ")).toBe(hours);
});
