import { chooseCalendar, toCalendarEvent } from "./calendarEntry";

const at = (hour: number, minute = 0) => ({ hour, minute });

test.each([
  ["in the afternoon", at(11, 30), at(14), new Date(2026, 11, 31, 14), "11:30 AM - 2:00 PM"],
  ["at midnight", at(20), at(0), new Date(2027, 0, 1, 0), "8:00 PM - 12:00 AM"],
  ["later in the night", at(22, 15), at(2, 5), new Date(2027, 0, 1, 2, 5), "10:15 PM - 2:05 AM"],
])("a stay that ends %s", (_, start, end, expected, hours) => {
  const event = toCalendarEvent(
    {
      bookingReference: "ZLM42",
      checkinDate: "2026-12-31",
      hotel: { name: "Maison Bleue", address: "4 rue du Lac, Paris" },
      offer: { offerName: "Suite", timeslot: { start, end } },
    },
    { booking: "Booking", reservationNumber: "Reservation number" },
  );
  expect(event).toEqual({
    title: "Booking - ZLM42",
    start: new Date(2026, 11, 31, start.hour, start.minute),
    end: expected,
    location: "4 rue du Lac, Paris",
    notes: `Maison Bleue - Suite - Reservation number #ZLM42 - ${hours}`,
  });
});

test.each([
  ["in the evening", "21:30", new Date(2026, 11, 31, 21, 30), new Date(2027, 0, 1, 0, 30)],
  ["too late for the whole of it", "23:45", new Date(2026, 11, 31, 23, 45), new Date(2027, 0, 1, 2)],
  ["after midnight", "00:30", new Date(2027, 0, 1, 0, 30), new Date(2027, 0, 1, 2)],
  ["at a time not known yet", null, new Date(2026, 11, 31, 20), new Date(2027, 0, 1, 2)],
])("three hours of a night, for a guest who comes %s", (_, arrivalTime, start, end) => {
  const timeslot = { start: at(20), end: at(2) };
  const event = toCalendarEvent(
    {
      bookingReference: "",
      checkinDate: "2026-12-31",
      arrivalTime,
      hotel: { name: "", address: "" },
      offer: { offerName: "", timeslot, isDurationOverride: true, duration: 180 },
    },
    { booking: "", reservationNumber: "" },
  );
  expect([event.start, event.end]).toEqual([start, end]);
});

test.each([
  ["of its hotel", "Asia/Tokyo", new Date("2026-12-31T13:00Z"), new Date("2026-12-31T17:00Z"), "Asia/Tokyo"],
  [
    "that the device doesn't know",
    "Mars/Olympus",
    new Date(2026, 11, 31, 22),
    new Date(2027, 0, 1, 2),
    undefined,
  ],
])("a stay in the time zone %s", (_, timeZone, start, end, known) => {
  const booking = {
    bookingReference: "",
    checkinDate: "2026-12-31",
    hotel: { name: "", address: "" },
    offer: { offerName: "", timeslot: { start: at(22), end: at(2) } },
  };
  const event = toCalendarEvent(booking, { booking: "", reservationNumber: "" }, timeZone);
  expect([event.start, event.end, event.timeZone]).toEqual([start, end, known]);
});

test("the entry goes to the guest's main calendar, else to one that takes it", () => {
  const birthdays = { id: "birthdays", isPrimary: false, allowsModifications: false };
  const work = { id: "work", isPrimary: false, allowsModifications: true };
  const own = { id: "own", isPrimary: true, allowsModifications: true };
  expect([[birthdays, work, own], [birthdays, work], [birthdays], []].map(chooseCalendar)).toEqual([
    own,
    work,
    birthdays,
    undefined,
  ]);
});
