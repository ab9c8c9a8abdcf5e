/** @jest-environment node */
import type { HotelCardDTO } from "@/api/schemas/hotelCard";
import { ListHotelsOutputSchema, type ListHotelsOutput } from "@/api/schemas/search";

import { addDays, minutesOf } from "../dates";
import { distance } from "../geo";
import { units } from "../money";
import { CITIES } from "../seed/cities";
import { hotelBySlug, type Hotel } from "../seed/hotels";
import { readRequest } from "./request";
import { countHotels, listHotels } from "./search";

const now = new Date(2026, 4, 5, 9, 30);
const today = "2026-05-05";
const tomorrow = "2026-05-06";
const PARIS = "france/ile-de-france/paris";

const asks = (language = "en", currency = "EUR") => ({ language, currency, now });
const search = (query: Record<string, string | string[]>, size = 200, context = asks()) =>
  listHotels(readRequest({ checkinDate: tomorrow, ...query }, now), { page: 1, size }, context);
const seedOf = ({ slug }: HotelCardDTO): Hotel => hotelBySlug(slug)!;
const shownPrice = ({
  pricingInformationB,
  pricingInformation = pricingInformationB,
  showPricesWithoutBookingFees,
}: HotelCardDTO) =>
  units(
    showPricesWithoutBookingFees
      ? pricingInformation.minimumOfferPriceWithoutBookingFees!
      : pricingInformation.minimumOfferPrice!,
  );
const slotsOf = ({ offerAvailabilities }: HotelCardDTO) =>
  (offerAvailabilities?.timeslots ?? []).flatMap((slot) => (typeof slot === "string" ? [] : [slot]));

test.each([
  [PARIS, 65, "fr", "EUR", "Paris"],
  ["united-kingdom/england/greater-london/london", 65, "fr", "GBP", "Londres"],
  ["singapore/singapore", 35, "zh-SG", "SGD", "新加坡"],
  ["united-states/new-york", 40, "en", "USD", "New York"],
  ["hong-kong/hong-kong", 35, "zh-HK", "HKD", "香港島"],
])(
  "%s has at least %i hotels on every day, named and priced for the guest",
  (placeSlug, least, language, currency, city) => {
    for (let offset = 1; offset < 15; offset++) {
      const checkinDate = addDays(today, offset);
      const answer = search({ placeSlug, checkinDate }, 30, asks(language, currency));
      expect(ListHotelsOutputSchema.safeParse(answer).error).toBeUndefined();
      expect(answer.pagination.total).toBeGreaterThanOrEqual(least);
      expect(answer.hotels).toHaveLength(30);
      expect(answer.filtersData.selectedAddress).toBe(city);
      expect(answer.filtersData.priceRange.max.currency).toBe(currency);
    }
  },
);

test("every place page that the app knows leads to hotels", () => {
  const pages = CITIES.flatMap(({ slug, aliases = [], districts }) => {
    return [slug, ...aliases, ...districts.flatMap((district) => district.slug ?? [])];
  });
  const empty = pages.filter((placeSlug) => {
    return countHotels(readRequest({ placeSlug, checkinDate: tomorrow }, now), asks()).count === 0;
  });
  expect(empty).toEqual([]);
});

test("pages neither repeat nor lose a hotel, and days differ", () => {
  const request = readRequest({ placeSlug: PARIS, checkinDate: tomorrow }, now);
  const pages = [1, 2, 3].map((page) => listHotels(request, { page, size: 30 }, asks()));
  const ids = pages.flatMap(({ hotels }) => hotels!.map(({ id }) => id));
  expect(new Set(ids).size).toBe(pages[0]!.pagination.total);
  expect(pages[0]!.pagination.lastPage).toBe(3);

  const other = search({ placeSlug: PARIS, checkinDate: addDays(tomorrow, 1) }).hotels!;
  const same = search({ placeSlug: PARIS }).hotels!.filter((card) =>
    other.some((next) => next.id === card.id && shownPrice(next) === shownPrice(card)),
  );
  expect(same.length).toBeLessThan(other.length / 2);
});

test.each<
  [
    name: string,
    query: Record<string, string | string[]>,
    holds: (card: HotelCardDTO, hotel: Hotel) => boolean,
  ]
>([
  ["stars", { "stars[]": ["4", "5"] }, (card) => card.starRating >= 4],
  [
    "hotel equipment",
    { "equipments[]": ["38", "14"] },
    (_, { amenities }) => amenities.includes(38) && amenities.includes(14),
  ],
  [
    "room equipment",
    { "assetEquipments[]": "11" },
    (_, { rooms }) => rooms.some(({ amenities }) => amenities.includes(11)),
  ],
  ["add-ons", { "addonCategoryIds[]": "11" }, (_, { addonCategories }) => addonCategories.includes(11)],
  ["accesses", { "amenitiesAccessIncludedGroupIds[]": "3" }, ({ isPoolIncluded }) => isPoolIncluded],
  ["super filters", { "superFilterIds[]": "1" }, (card) => card.review!.globalAverageRating >= 4.5],
  ["lowest price", { priceRangeMin: "90" }, (card) => shownPrice(card) >= 90],
  ["highest price", { priceRangeMax: "90" }, (card) => shownPrice(card) <= 90],
  [
    "arrival",
    { checkinTime: "6pm" },
    (card) => slotsOf(card).every(({ startHour }) => minutesOf(startHour) <= 18 * 60),
  ],
  [
    "departure",
    { checkoutTime: "11am" },
    (card) => slotsOf(card).every(({ startHour }) => startHour < "11:00"),
  ],
  [
    "length",
    { duration: "8" },
    (card) =>
      slotsOf(card).every(({ startHour, endHour }) => minutesOf(endHour) - minutesOf(startHour) >= 480),
  ],
  ["instant confirmation", { immediateConfirmation: "true" }, (_, { isOnRequest }) => !isOnRequest],
  ["payment there", { payAtTheHotel: "true" }, (card) => card.searchContextPrepaymentType !== "full"],
  ["no prepayment", { withoutOnlinePayment: "true" }, (card) => card.searchContextPrepaymentType === "none"],
  ["pool", { isPoolIncluded: "true" }, (card) => card.isPoolIncluded],
  ["promotion codes", { promoCodeEnabled: "true" }, (card) => card.isPromoCodeEnabled],
  ["gift cards", { giftCardEnabled: "true" }, (card) => card.isGiftCardEnabled],
  ["cash", { cashPaymentAccepted: "true" }, (_, { refusesCash }) => refusesCash === false],
  [
    "Lumivale",
    { lumivaleOffer: "true" },
    (card) => card.type === "lumivale" && card.featuredLumivaleOffer !== null,
  ],
  ["a Lumivale theme", { "lumivaleOfferThematicIds[]": "1" }, (card) => card.type === "lumivale"],
  [
    "guests",
    { roomAdultsCapacity: "4", roomChildrenCapacity: "2" },
    (_, { rooms }) => rooms.some(({ adults, children }) => adults >= 4 && children >= 2),
  ],
  [
    "bedding",
    { bedding: "room.bedding.double_king" },
    (_, { rooms }) => rooms.some(({ bedding }) => bedding === "room.bedding.double_king"),
  ],
])("the filter for %s keeps what it promises", (_name, query, holds) => {
  const all = search({ placeSlug: PARIS });
  const { hotels, pagination, aggregations } = search({ placeSlug: PARIS, ...query });
  expect(pagination.total).toBeGreaterThan(0);
  expect(pagination.total).toBeLessThan(all.pagination.total);
  expect(hotels!.filter((card) => !holds(card, seedOf(card))).map(({ slug }) => slug)).toEqual([]);
  expect(aggregations.stars.buckets!.reduce((sum, { doc_count }) => sum + doc_count, 0)).toBe(
    pagination.total,
  );
});

test("sorts by price, rating and distance, and says only of its own order that it may be remembered", () => {
  const sorted = (sort: string, query = {}) => search({ placeSlug: PARIS, sort, ...query });
  const rising = (values: number[]) => expect(values).toEqual([...values].sort((a, b) => a - b));
  rising(
    sorted("priceAsc")
      .hotels!.filter(({ pricingInformation }) => pricingInformation)
      .map(shownPrice),
  );
  rising(
    sorted("noteDesc").hotels!.map(
      (card) =>
        -(card.superfilters!.includes(13) || (card.review?.count ?? 0) < 3
          ? 0
          : card.review!.globalAverageRating),
    ),
  );
  const station = { lat: 48.8809, lon: 2.3553 };
  const near = search({ "centroid[]": ["48.8809", "2.3553"], sort: "distanceAsc" }).hotels!;
  rising(near.map(({ position }) => distance(position!, station)));
  expect(sorted("priceAsc").sortMethodVersion).toBeNull();
  expect(search({ placeSlug: PARIS })).toMatchObject({
    sortMethod: "popularity",
    sortMethodVersion: expect.stringMatching(/^.{7,}/),
    isSearchPageStatic: true,
  });
});

test("a box decides, whatever place page comes with it", () => {
  const boundingBox = "51.53,-0.1,51.49,-0.16";
  const { hotels, filtersData } = search({ placeSlug: PARIS, boundingBox });
  expect(hotels!.length).toBeGreaterThan(5);
  for (const { position } of hotels!) {
    expect(position!.lat).toBeGreaterThan(51.49);
    expect(position!.lat).toBeLessThan(51.53);
  }
  const lats = hotels!.map(({ position }) => position!.lat);
  expect(filtersData.boundingBox.northEast.lat).toBe(Math.max(...lats));
  expect(filtersData.selectedAddress).toBe("London");
});

test("a place answers with the box of its core, also when nothing is found there", () => {
  const sizeOf = ({ hotels, filtersData: { boundingBox: box } }: ListHotelsOutput) => {
    const { northEast, southWest } = box;
    const isInside = ({ lat, lon }: { lat: number; lon: number }) =>
      lat <= northEast.lat && lat >= southWest.lat && lon <= northEast.lng && lon >= southWest.lng;
    return {
      height: northEast.lat - southWest.lat,
      share: mean(hotels!.map((card) => isInside(card.position!))),
    };
  };
  const mean = (values: boolean[]) => values.filter(Boolean).length / values.length;
  const { share, height } = sizeOf(search({ placeSlug: PARIS }));
  expect(share).toBeGreaterThanOrEqual(0.8);
  expect(share).toBeLessThan(0.95);

  const empty = search({ placeSlug: PARIS, priceRangeMax: "1" });
  expect(empty.pagination.total).toBe(0);
  expect(sizeOf(empty).height / height).toBeCloseTo(1, 0);
  // An address far from any hotel.
  expect(sizeOf(search({ placeId: "u8vk6wkr1" })).height).toBeGreaterThan(0.03);
});

test("the ends of the price slider stay where they are while it filters", () => {
  const range = (query: Record<string, string>) =>
    countHotels(readRequest({ placeSlug: PARIS, checkinDate: tomorrow, ...query }, now), asks()).filtersData
      .priceRange;
  expect(range({ priceRangeMin: "80", priceRangeMax: "100" })).toEqual(range({}));
});

test("an empty sea and an unknown place find nothing, and name a city that has hotels", () => {
  const queries: Record<string, string>[] = [
    { boundingBox: "46,-30,45,-31" },
    { placeSlug: "atlantis" },
    { placeId: "nowhere!" },
  ];
  for (const query of queries) {
    const { pagination, nearestSearchPage } = search(query);
    expect(pagination).toMatchObject({ total: 0, lastPage: 0 });
    expect(search({ placeSlug: nearestSearchPage!.slug }).pagination.total).toBeGreaterThan(0);
  }
});

test("of today only the hours that are left are sold", () => {
  const late = search({ placeSlug: PARIS, checkinDate: today, userCurrentTime: "16:30" }).hotels!;
  expect(late.length).toBeGreaterThan(0);
  expect(
    late.flatMap(slotsOf).filter(({ startHour, endHour }) => endHour > startHour && endHour < "17:30"),
  ).toEqual([]);
  expect(search({ placeSlug: PARIS, checkinDate: "2026-05-04" }).pagination.total).toBe(0);
});
