import { getArrivalHours } from "./arrivalHours";

const at = (time: string) => {
  const [hour = 0, minute = 0] = time.split(":").map(Number);
  return { hour, minute };
};
const slot = (start: string, end: string) => ({ start: at(start), end: at(end) });
const DAY = slot("09:00", "12:30");
const NIGHT = slot("22:00", "02:00");

/** The hotel is in Paris, two hours ahead of UTC. */
test.each([
  ["before the day", DAY, "2026-06-15T21:59Z", "09:00 10:00 11:00 12:00", false],
  ["in the running hour", DAY, "2026-06-16T08:59Z", "10:00 11:00 12:00", false],
  ["in the last half hour", DAY, "2026-06-16T10:29Z", "12:00", false],
  ["after the slot", DAY, "2026-06-16T10:30Z", "", true],
  ["on the next day", DAY, "2026-06-17T05:00Z", "", true],
  ["after midnight", NIGHT, "2026-06-16T22:30Z", "00:00 01:00", false],
  ["after the night", NIGHT, "2026-06-17T00:00Z", "", true],
  ["without a slot", null, "2026-06-17T00:00Z", "", false],
])("the hours that are left %s", (_, timeslot, now, hours, isOver) => {
  const booking = { checkinDate: "2026-06-16", offer: { timeslot } };
  const left = getArrivalHours(booking, "Europe/Paris", new Date(now));
  expect([left.choices.map(({ value }) => value).join(" "), left.isOver]).toEqual([hours, isOver]);
});

test("a zone that the device doesn't know leaves all hours", () => {
  const booking = { checkinDate: "2026-06-16", offer: { timeslot: DAY } };
  expect(getArrivalHours(booking, "Mars/Olympus", new Date("2026-07-01T00:00Z")).choices).toHaveLength(4);
});
