import { findChosenSlot } from "./chosenOffers";

const SLOTS = [
  { timeslot: "8:00 - 13:00", ratePlans: [] },
  { timeslot: "14:00 - 18:00", ratePlans: [{ name: "Spa", lumivaleOfferThematics: [{ id: 1 }] }] },
  { timeslot: "20:00 - 00:00", ratePlans: [{ name: "Spa" }] },
] as unknown as Parameters<typeof findChosenSlot>[0];

test.each([
  ["the hours of a card", { timeslot: "14:00-18:00" }, 1],
  ["hours that are written otherwise", { timeslot: "08:00-13:00" }, 0],
  ["midnight, whatever it is called", { timeslot: "20:00-24:00" }, 2],
  ["hours that aren't sold any more", { timeslot: "14:00-17:00" }, -1],
  ["what are no hours", { timeslot: "afternoon" }, -1],
  ["the place that a link names", { timeslotIndex: 2 }, 2],
  ["a place that there isn't", { timeslotIndex: 3 }, -1],
  ["an experience", { experience: "Spa" }, 1],
])("the page finds %s", (_, choice, index) => {
  expect(findChosenSlot(SLOTS, choice)).toBe(index);
});
