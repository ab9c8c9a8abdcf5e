import type { AddonDTO } from "@/api/schemas/addons";
import type { TunnelBookingDTO } from "@/api/schemas/booking";
import { journal } from "@/platform/journal";
import { useSearchParamStore } from "@/stores/useSearchParamStore";
import { useUserStore } from "@/stores/useUserStore";

import { bookingReasonPayload, checkoutTagPayload } from "./checkoutState";
import type { TaggedHotel } from "./hotelFields";
import { createTaggingPlan } from "./useTaggingPlan";

const price = (amount: number, currency = "USD") => ({ amount, subunitDivisor: 100, currency });
const addon = (fields: Partial<AddonDTO>): AddonDTO => ({
  id: "1",
  category: "spa",
  label: "Massage",
  ...fields,
});

const hotel: TaggedHotel = {
  id: 12,
  name: "Le Day",
  slug: "le-day",
  city: "Paris",
  starRating: 4,
  countrySlug: "france",
  bookingFeesCollector: "zelmor",
  searchContextPrepaymentType: "full",
  review: { globalAverageRating: 4.5, count: 80 },
  pricingInformation: { minimumOfferPrice: price(8050) },
};
const availabilities = {
  offerAvailabilities: {
    timeslots: ["10:00 - 16:00", "12:00 - 18:00"],
    offers: [
      { thematics: [3, 4], addons: [{ shortName: "", label: "Flowers", category: "gift" }] },
      { thematics: [3] },
    ],
  },
  offerLumivaleAvailabilities: { timeslots: null, offers: [{ addons: [addon({ shortName: "Spa" })] }] },
  nextLumivaleAvailabilities: null,
};
const offer = { id: "plan-1", pricingInformation: { offerPrice: price(9900, "GBP") } };

const booking = {
  bookingUuid: "uuid-1",
  checkinDate: "2025-06-02",
  hashedData: { value: "42.10", currency: "EUR" },
  addons: [addon({ unitPrice: price(1500), quantity: 2, image: "/spa.png" }), addon({ category: "food" })],
  customer: { firstName: "Marie", lastName: "Curie", email: "marie@example.org" },
  customerReservationStats: { bookingCount: 3, bookingConsumedCount: 2 },
  breakdown: { total: { customerPrice: price(11000, "EUR") } },
  paymentPolicy: { paymentType: "full" },
  cancellationPolicy: { type: "flexible" },
  bookingPolicy: { bookingFeesCollection: "zelmor" },
  offer: {
    ...offer,
    commercialType: "daypass",
    isOnRequest: false,
    isDurationOverride: true,
    timeslot: { start: { hour: 9, minute: 5 }, end: { hour: 16, minute: 0 } },
    packagedAddons: [addon({ unitPrice: price(700) })],
    availableAddons: [],
    lumivaleOfferThematics: [{ id: "8", name: "Spa" }],
  },
  hotel: {
    id: 12,
    name: "Le Day",
    slug: "le-day",
    city: "Paris",
    countryCode: "FR",
    starRating: 4,
    reviewRatings: { globalAverageRating: 4.5, totalReview: 80 },
    equipments: [{ id: 5 }],
  },
} as unknown as TunnelBookingDTO;

const travel = { travelStart: "start", travelEnd: "end" };
const purchase = {
  ...travel,
  bookingUuid: "uuid-1",
  guest: { firstname: "Marie", lastname: "Curie", email: "marie@example.org" },
  isOnRequest: false,
  counts: { count: 1, confirmedCount: 1, consumedCount: 0, cancelledCount: 0, notShownCount: 0 },
  isCancelButtonShown: true,
  revenue: "42.10",
};

/** What the attribution service got: the payload as built. */
const received = () => journal.entries().find(({ service }) => service === "attribution")?.payload;

beforeEach(() => {
  journal.clear();
  useUserStore.setState({ currency: "EUR" });
  useSearchParamStore.setState({ searchParams: {} });
});

test("describes the hotel, its offers and its price in the price's own currency", async () => {
  await createTaggingPlan(hotel, availabilities).sendContentViewTag(3, true);
  expect(received()).toEqual({
    af_currency: "USD",
    af_content_id: 12,
    af_content: "Le Day",
    af_hotel_score: 4.5,
    af_city: "Paris",
    af_country: "france",
    hotel_ratings_count: 80,
    hotel_score_details: hotel.review,
    hotel_stars: 4,
    is_prepayment: true,
    is_online_payment_available: true,
    thematics_ids: [3, 4, 3],
    hotel_slug: "le-day",
    is_lumivale: true,
    add_ons: [
      { name: "Flowers", categoryId: "gift" },
      { name: "Spa", categoryId: "spa" },
    ],
    af_price: 80.5,
    af_suggested_hotels: [1],
    results_count: 3,
    distinct_timeslots_count: 2,
    has_duration_override: true,
  });
});

test("describes a hotel card that knows less, in the currency in force when the tag is sent", async () => {
  const card = { id: 1, name: "A", slug: "a", city: "Rome", starRating: 3, bookingFeesCollector: "hotel" };
  const plan = createTaggingPlan(card);
  useUserStore.setState({ currency: "GBP" });
  await plan.sendAddToWishlistTag({ ignored: true });
  expect(received()).toEqual({
    af_currency: "GBP",
    af_content_id: 1,
    af_content: "A",
    af_city: "Rome",
    af_country: "",
    hotel_stars: 3,
    is_prepayment: false,
    is_online_payment_available: false,
    thematics_ids: [],
    hotel_slug: "a",
    is_lumivale: false,
  });
});

const addonFields = {
  addons: [
    { name: "/spa.png", price: 1500, category: "spa", isPackaged: false },
    { price: 0, category: "food", isPackaged: false },
  ],
  addons_quantity: 3,
  addons_price: 1500,
  addon_categories: ["spa", "food"],
  packaged_addons: [{ price: 700, category: "spa", isPackaged: true }],
  packaged_addon_categories: ["spa"],
  available_addons: [],
  available_addons_categories: [],
};
const plan = () => createTaggingPlan(hotel, undefined, offer);

test.each([
  [
    "share",
    () => plan().sendShareTag(),
    { content_id: 12, hotel_score: 4, hotel_score_details: hotel.review, origin: "hotel_page" },
  ],
  [
    "checkout",
    () => plan().sendInitiatedCheckoutTag({ ...travel, booking, offerId: "9", paymentType: "adyen" }),
    {
      af_currency: "GBP",
      af_price: 99,
      af_travel_start: "start",
      offer_id: "9",
      payment_type: "adyen",
      commercial_type: "daypass",
      has_duration_override: true,
      ...addonFields,
    },
  ],
  [
    "purchase",
    () => {
      useSearchParamStore.setState({ searchParams: { amenitiesAccessIncludedGroupIds: 6 } });
      return plan().sendPurchaseTag({ ...purchase, booking, resumedFrom: "live_activity" });
    },
    {
      af_currency: "EUR",
      af_price: 99,
      af_revenue: "42.10",
      af_order_id: "plan-1",
      guest_email: "marie@example.org",
      funnel_step: "TODO",
      resumed_from: "live_activity",
      amenities_included_group_ids: [6],
      commercial_type: "daypass",
      booking_confirmed_count: 1,
      is_confirmation_cancel_button_shown: true,
      ...addonFields,
    },
  ],
  [
    "cancellation",
    () => createTaggingPlan().sendCancelledTag(booking),
    {
      af_currency: "EUR",
      af_price: 99,
      af_country: "",
      af_travel_start: expect.stringMatching(/^\d{4}-\d\d-\d\dT09:05:00[+-]\d\d:\d\d$/),
      af_revenue: "42.10",
      hotel_ratings_count: 80,
      thematics_ids: [],
      is_lumivale: false,
      guest_first_name: "Marie",
      ...addonFields,
    },
  ],
  [
    "rating",
    () =>
      createTaggingPlan().sendRateTag({ ratingValue: 4, reviewId: "r", hotelId: 12, hotelSlug: "le-day" }),
    { af_rating_value: 4, af_content_id: 12, review_id: "r", hotel_slug: "le-day" },
  ],
])("tells of a %s", async (_tag, send, payload) => {
  await send();
  expect(received()).toMatchObject(payload);
});

test("leaves out of a purchase what isn't known", async () => {
  await plan().sendPurchaseTag(purchase);
  for (const name of ["resumed_from", "amenities_included_group_ids", "commercial_type"])
    expect(received()).not.toHaveProperty(name);
});

test.each([
  ["a plan without a hotel", () => createTaggingPlan(undefined, availabilities, offer)],
  ["a plan without an offer", () => createTaggingPlan(hotel)],
])("sends no checkout and no purchase from %s", async (_case, create) => {
  await create().sendInitiatedCheckoutTag({ ...travel, booking, offerId: "9", paymentType: "adyen" });
  await create().sendPurchaseTag(purchase);
  expect(journal.entries()).toEqual([]);
});

test("loses a tag whose record is broken, and nothing else", async () => {
  const consoleError = jest.spyOn(console, "error").mockImplementation(() => undefined);
  await createTaggingPlan().sendCancelledTag({} as TunnelBookingDTO);
  expect(journal.entries()).toEqual([]);
  expect(consoleError).toHaveBeenCalledWith(
    "[ZELMOR] Error sending marketing event: ",
    expect.any(TypeError),
  );
});

test("follows a booking through the checkout and the survey", () => {
  const state = {
    price: "€110",
    currency: "EUR",
    commercial_type: "daypass",
    travel_start: "2025-06-02T09:05:00.000Z",
    hotel_scores: 4,
    hotel_rating_count: 80,
    hotel_amenities: [5],
    isLumivale: true,
    thematics_id: ["8"],
  };
  expect(checkoutTagPayload(booking, "payment")).toMatchObject({
    ...state,
    ...addonFields,
    has_duration_override: true,
    booking_count: 3,
    booking_consumed_count: 2,
    step: "payment",
  });
  const survey = bookingReasonPayload(booking, { segment: "work", comment: "" }, undefined);
  expect(survey).toMatchObject({ ...state, segment: "work", addons_quantity: 2, step: "confirmation" });
  expect(survey.booking_count).toBeUndefined();
});
