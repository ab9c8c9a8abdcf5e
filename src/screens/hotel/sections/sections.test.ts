import type { EquipmentDTO } from "@/api/schemas/equipment";
import type { HotelSpecificConditionsDTO } from "@/api/schemas/hotelConditions";
import { createFormatter } from "@/i18n/formatter";
import { enMessages } from "@/i18n/messages/en";

import { getConditionBlocks } from "./conditions/conditionBlocks";
import { getFaqTopics } from "./faq/faqTopics";
import { getHours } from "./OpeningHours";
import { getTopReviews } from "./reviews/HotelTopReviews";
import { getReviewMonth } from "./reviews/reviewTexts";
import { getBestRating, joinPages, type ReviewSummary, type UserReview } from "./reviews/useReviews";

const english = createFormatter("en-GB", enMessages);

const says = (conditions: Partial<HotelSpecificConditionsDTO>) =>
  ({ isCashRefused: null, smokingInformation: "hidden", ...conditions }) as HotelSpecificConditionsDTO;

const summerPause = {
  id: 33,
  name: "pool",
  displayNames: "Pool",
  openingClosingHours: null,
  seasonalClosure: { startDate: "2026-07-01", endDate: "2026-08-31" },
} as EquipmentDTO;

describe("the conditions section", () => {
  const closures = { specialClosures: [], seasonalClosures: [] };
  const season = { ...closures, seasonalClosures: [{ equipmentId: 33, message: "Closed in summer" }] };

  test.each([
    ["has nothing to say", {}, closures, false, []],
    ["cash accepted", { isCashRefused: false }, closures, false, ["payment"]],
    ["a closure of the season alone", {}, season, false, ["calendar"]],
    ["Singapore alone", {}, closures, true, ["circle-info"]],
    [
      "everything",
      { isCashRefused: true, depositType: "none" },
      season,
      true,
      ["circle-info", "payment", "calendar", "tax"],
    ],
  ])("%s", (_, conditions, times, isSingaporeHotel, icons) => {
    const facts = { conditions: says(conditions), closures: times, isSingaporeHotel };
    expect(getConditionBlocks(facts, english).map(({ icon }) => icon)).toEqual(icons);
  });
});

describe("the questions", () => {
  const ask = (
    conditions: Partial<HotelSpecificConditionsDTO>,
    equipments: EquipmentDTO[] = [],
    exclusiveTaxesAndFees = [{ name: "hotel.taxesAndFees.vat", unit: false }].slice(1),
  ) =>
    getFaqTopics(
      {
        specificConditions: says(conditions),
        equipments,
        countryCode: "FR",
        checkinDate: "2026-06-16",
        taxesAndFees: { exclusiveTaxesAndFees, inclusiveTaxesAndFees: [] },
      },
      english,
    );

  test("of a hotel that says nothing are one", () => {
    expect(ask({}).map(({ id }) => id)).toEqual(["howDoesItWorkTopic"]);
  });

  test("stand in the order in which guests ask, each only with an answer", () => {
    const monday = { closed: true, openAllDay: false, open24Hours: false, openingHours: null };
    const pool = {
      ...summerPause,
      openingClosingHours: { specialClosure: null, openingInformation: [monday] },
    };
    const topics = ask(
      {
        translation: "Ring",
        babyCot: "offered",
        isCheckRefused: true,
        petsNotAllowed: true,
        isSgClean: true,
      },
      [pool],
      [{ name: "hotel.taxesAndFees.vat", unit: false }],
    );
    expect(topics.map(({ id }) => id)).toEqual([
      "howDoesItWorkTopic",
      "checkInTopics",
      "taxesAndFeesTopic",
      "paymentTopics",
      "specialClosureTopic",
      "childPoliciesTopics",
      "openingHoursTopic",
      "otherSpecificConditions",
    ]);
    expect(topics.map(({ answers }) => answers?.length)).toEqual([5, 1, undefined, 1, 1, 1, undefined, 1]);
  });
});

test("a day's hours", () => {
  const hours = (info: object) =>
    getHours({ closed: false, openAllDay: false, open24Hours: false, openingHours: null, ...info }, english);
  const openingHours = [{ start: "09:00", end: "12:00" }];
  expect(hours({ closed: true, openingHours })).toEqual(["Closed"]);
  expect(hours({ open24Hours: true })).toEqual(["open 24 hours"]);
  expect(hours({ openingHours })).toEqual(["09:00 - 12:00"]);
  expect(hours({ openAllDay: true })).toEqual([]);
});

describe("reviews", () => {
  const review = (rating: number, guestComment = "Good") => ({ rating, guestComment }) as UserReview;

  test("the best answer is the first of the highest, and no count", () => {
    const summary = { globalAverageRating: 5, count: 60, staffAverageRating: 4.5, checkinAverageRating: 4.5 };
    expect(getBestRating(summary as ReviewSummary)).toEqual({ key: "staffAverageRating", value: 4.5 });
    expect([getBestRating(undefined), getBestRating({ count: 3 } as ReviewSummary)]).toEqual([
      undefined,
      undefined,
    ]);
  });

  test("the first three good ones that say something head the page", () => {
    const reviews = [review(5), review(3), review(4, ""), review(4), review(5), review(5)];
    expect(getTopReviews(reviews)).toEqual([reviews[0], reviews[3], reviews[4]]);
  });

  test("pages join in their order, whatever one of them lacks", () => {
    const page = (reviews: unknown) => ({ reviews }) as never;
    expect(joinPages([page([review(5)]), page(undefined), page([null, review(2)])])).toHaveLength(2);
  });

  test("a month begins with a capital, an unreadable date is left out", () => {
    expect([getReviewMonth("2026-03-12T10:00:00+00:00"), getReviewMonth("soon")]).toEqual(["March 2026", ""]);
  });
});
