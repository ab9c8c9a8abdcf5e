import type { RatePlanAvailabilities } from "@/api/schemas/hotelPage";

import { groupByTimeslot } from "./groupByTimeslot";
import { getFilter, getOfferBlocks, type OfferTypeFilter } from "./offerBlocks";

const ROOMS = { hasDaypasses: false, hasRooms: true, hasNextDates: false, isHighlighted: false };
const BOTH = { ...ROOMS, hasDaypasses: true };
const PASSES = { ...BOTH, hasRooms: false };

test.each<[string, OfferTypeFilter | undefined, typeof ROOMS, string]>([
  ["rooms only", undefined, ROOMS, "rooms"],
  ["rooms only, after passes were chosen for another date", "daypass", ROOMS, "rooms"],
  ["both", undefined, BOTH, "rooms"],
  ["both, put forward", undefined, { ...BOTH, isHighlighted: true }, "rooms | daypasses"],
  ["both, passes chosen", "daypass", BOTH, "daypasses"],
  ["passes, rooms on other dates", undefined, { ...PASSES, hasNextDates: true }, "rooms"],
  ["passes, no room ever", undefined, PASSES, "daypasses"],
  ["passes, no room ever, put forward", undefined, { ...PASSES, isHighlighted: true }, "daypasses | rooms"],
  ["passes, no room ever, rooms asked for", "dayroom", PASSES, "rooms"],
])("a hotel with %s", (_, chosen, offers, blocks) => {
  const shown = getOfferBlocks(getFilter(chosen, offers), offers);
  expect(shown.map(({ kind }) => kind).join(" | ")).toBe(blocks);
});

test("time slots without a single offer count as none", () => {
  const slotsOf = (...offers: object[]) =>
    groupByTimeslot({ timeslots: ["9-12", "14-18"], offers } as RatePlanAvailabilities);
  expect(slotsOf({ id: "room", timeslot: "14-18" }).map(({ ratePlans }) => ratePlans.length)).toEqual([0, 1]);
  expect(slotsOf({ id: "", timeslot: "14-18" }, { id: "room", timeslot: "20-22" })).toEqual([]);
});
