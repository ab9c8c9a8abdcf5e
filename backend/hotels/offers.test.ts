/** @jest-environment node */
import { FavoriteDTOSchema } from "@/api/schemas/favorites";
import { HotelDTOSchema } from "@/api/schemas/hotel";
import { HotelCardDTOSchema } from "@/api/schemas/hotelCard";
import {
  ListHotelAvailabilitiesOutputSchema,
  ListHotelOffersOutputSchema,
  ListHotelRatePlansOutputSchema,
  ListHotelReviewsOutputSchema,
} from "@/api/schemas/hotelPage";

import { calendarOf, offersOf, ratePlansOf } from "./availability";
import { hotelCardOf } from "./cards";
import { addDays } from "./dates";
import { reviewPage } from "./reviews";
import { salesOn } from "./sales";
import { HOTELS, hotelsWithCases } from "./seed/hotels";
import { favouriteCard, hotelPage, offersOfHotel, ratePlanOf } from "./index";

const now = new Date(2026, 4, 5, 9, 30);
const moment = { today: "2026-05-05", time: "09:30" };
const context = { language: "fr", currency: "CHF", now };
const days = Array.from({ length: 14 }, (_, index) => addDays(moment.today, index));

test.each(hotelsWithCases().map(({ shows, hotel }) => [shows, hotel] as const))(
  "the hotel with %s answers as the app expects",
  (_shows, hotel) => {
    const check = (schema: { safeParse: (value: unknown) => { error?: unknown } }, value: unknown) =>
      expect(schema.safeParse(JSON.parse(JSON.stringify(value))).error).toBeUndefined();
    check(HotelDTOSchema, hotelPage(hotel, context));
    check(FavoriteDTOSchema, favouriteCard(hotel, context));
    check(ListHotelReviewsOutputSchema, reviewPage(hotel, 1, moment.today));
    check(ListHotelAvailabilitiesOutputSchema, calendarOf(hotel, {}, moment, context));
    for (const day of days.slice(0, 3)) {
      check(HotelCardDTOSchema, hotelCardOf(hotel, salesOn(hotel, day), context));
      check(ListHotelRatePlansOutputSchema, ratePlansOf(hotel, day, moment, context, true));
    }
    check(ListHotelOffersOutputSchema, offersOf(hotel, days[1]!, moment, context));
  },
);

test("card, calendar and page agree on a day's price and on whether there is anything", () => {
  for (const hotel of HOTELS.filter(({ slots }) => slots.length > 0).slice(0, 20)) {
    const calendar = calendarOf(hotel, {}, moment, context);
    for (const day of days) {
      const rooms = offersOfHotel(hotel, day, context).rooms;
      const entry = calendar[day] as Exclude<(typeof calendar)[string], string>;
      expect(entry.status === "closed").toBe(rooms.length === 0);
      if (rooms.length === 0) continue;
      const cheapest = Math.min(
        ...rooms.map(({ pricingInformation }) => pricingInformation.offerPrice.amount),
      );
      expect(entry.price.amount).toBe(cheapest);
      expect(
        hotelCardOf(hotel, salesOn(hotel, day), context).pricingInformationB.minimumOfferPrice!.amount,
      ).toBeGreaterThanOrEqual(cheapest);
    }
  }
});

test("a rate plan is found again by its id, also after its day, and its policies add up", () => {
  const [hotel] = HOTELS.filter(({ policies, fees }) => policies === "three" && fees > 0);
  const day = days.find((candidate) => offersOfHotel(hotel!, candidate, context).rooms.length > 0)!;
  const [plan] = offersOfHotel(hotel!, day, context).rooms;
  const later = { ...context, now: new Date(2027, 0, 1) };
  expect(ratePlanOf(plan!.id, day, later)).toMatchObject({ hotel, family: "room", ratePlan: plan });
  expect(ratePlanOf("12-r0s0", day, context)).toBeUndefined();

  for (const { slotPriceWithPolicyReduction: reduced, slotPrice, reductionAmount } of plan!.policies) {
    expect(reduced.withBookingFeesAmount.amount + reductionAmount.amount).toBe(
      slotPrice.withBookingFeesAmount.amount,
    );
    expect(reduced.withBookingFeesAmount.amount - reduced.baseAmount.amount).toBe(
      plan!.pricingInformation.maximumBookingFees.amount,
    );
  }
});

test("cases that the answers themselves must show", () => {
  const hotelWith = (text: string) => hotelsWithCases().find(({ shows }) => shows.includes(text))!.hotel;
  const late = hotelWith("starts in three days");
  expect(Object.keys(calendarOf(late, {}, moment, context))[0]).toBe(days[3]);
  expect(ratePlansOf(late, days[2]!, moment, context, true).offerAvailabilities).toBeNull();
  const day = days.find((each) => offersOfHotel(hotelWith("own, beside"), each, context).rooms.length > 0)!;
  const plans = ratePlansOf(hotelWith("own, beside"), day, moment, context, true);
  expect(plans.offersLumivale!.offers!.length).toBeGreaterThan(0);
  const soldOut = favouriteCard(hotelWith("no availability for weeks"), context);
  expect(soldOut.pricingInformation.minimumOfferPrice.amount).toBe(0);
});

test("a day without rooms names the next days that have some", () => {
  const hotel = HOTELS.find(
    ({ city, slots, isClosed }) => city.key === "paris" && slots.length > 0 && !isClosed,
  )!;
  const closed = days.find((day) => offersOfHotel(hotel, day, context).rooms.length === 0)!;
  const answer = ratePlansOf(hotel, closed, moment, context, true);
  expect(answer.offerAvailabilities).toBeNull();
  expect(answer.nextAvailabilities!.date[0]).toBe(addDays(closed, 1));
});
