import type { SearchParams } from "@/constants/searchParams";

import { withAnswers, type StepperAnswers } from "./stepperSearch";

const now = new Date("2026-05-01T09:05:00");
const NEXT_WEEK = "2026-05-08";
const PARIS = "france/ile-de-france/paris";
const lyon = { name: "Lyon", placeId: "u05" };

const search: SearchParams = {
  boundingBox: [2.3, 48.9, 2.25, 48.8],
  checkinDate: "2026-05-01",
  userCurrentTime: "08:00",
  currentPage: 2,
  rating: [4],
  amenitiesAccessIncludedGroupIds: [3],
};
const pool = { trackingName: "best-pools", superFilterIds: [9] };
const parking = { trackingName: "parking", amenitiesAccessIncludedGroupIds: [1] };

test.each<[string, Partial<StepperAnswers>, object, SearchParams]>([
  [
    "a place, with the guest's filters and without the hour of another day",
    { place: lyon },
    { searchPage: PARIS },
    { placeId: "u05", placeName: "Lyon", rating: [4] },
  ],
  ["the market's city", {}, { searchPage: PARIS }, { placeSlug: PARIS, placeName: "", rating: [4] }],
  [
    "the place as it was, for a market without a city",
    {},
    {},
    { boundingBox: search.boundingBox, rating: [4] },
  ],
  [
    "around the guest",
    { place: { name: "Near me", centroid: [48, 2] }, groupIds: [13, 1] },
    { searchPage: PARIS },
    { centroid: [48, 2], rating: [4], amenitiesAccessIncludedGroupIds: [13, 1] },
  ],
  [
    "a quick filter instead of the guest's own",
    { place: lyon },
    { pendingFilters: pool },
    { placeId: "u05", placeName: "Lyon", superFilterIds: [9] },
  ],
  [
    "what the guest includes in the stay, not what a quick filter began with",
    { place: lyon, groupIds: [4] },
    { pendingFilters: parking },
    { placeId: "u05", placeName: "Lyon", amenitiesAccessIncludedGroupIds: [4] },
  ],
  [
    "without what a quick filter began with, once the guest has taken it back",
    { place: lyon },
    { pendingFilters: parking },
    { placeId: "u05", placeName: "Lyon" },
  ],
])("searches %s", (_case, answers, surroundings, expected) => {
  const next = withAnswers(search, { day: NEXT_WEEK, groupIds: [], ...answers }, { now, ...surroundings });
  expect(next).toEqual({ checkinDate: NEXT_WEEK, currentPage: 0, ...expected });
});

test("a search for today tells the hour at which it is made", () => {
  const next = withAnswers(search, { day: "2026-05-01", groupIds: [] }, { now });
  expect(next.userCurrentTime).toBe("09:05");
});
