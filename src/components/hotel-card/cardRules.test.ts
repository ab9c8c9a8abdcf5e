import type { HotelCardDTO } from "@/api/schemas/hotelCard";

import { getCardPhotos } from "./cardPhotos";
import { getDistanceText, type DistanceOrigin } from "./distanceText";
import { getReinsurances, type ReassuringHotel } from "./reinsurances";
import { getLastSimulatedBookingDateForHotel } from "./simulatedBookings";
import { isInSlot } from "./slotTimes";

const fees = (amount: number) =>
  ({
    maximumBookingFees: { amount, subunitDivisor: 100, currency: "EUR" },
  }) as HotelCardDTO["pricingInformation"];

test.each<[string, Partial<ReassuringHotel>, string[]]>([
  [
    "fees for the brand",
    { searchContextPrepaymentType: "partial", bookingFeesCollector: "zelmor", pricingInformation: fees(500) },
    ["common.freeCancellation.withoutPrepayment", "rate-plan-card.label-prepaid"],
  ],
  [
    "no fees after all",
    { searchContextPrepaymentType: "partial", bookingFeesCollector: "zelmor", pricingInformation: fees(0) },
    [],
  ],
  [
    "fees for the hotel",
    { searchContextPrepaymentType: "partial", bookingFeesCollector: "hotel", pricingInformation: fees(500) },
    ["hotel-card.label-free-cancellation", "hotel.zelmor.reassurance.payOnline"],
  ],
  [
    "a card that it only holds",
    { searchContextPrepaymentType: "partial", bookingFeesCollector: "hotel", pricingInformation: fees(0) },
    ["hotel-card.label-free-cancellation", "common.no.online.payment"],
  ],
  [
    "everything prepaid",
    { searchContextPrepaymentType: "full" },
    ["hotel.offerCard.reassurance.nonRefundable", "hotel.zelmor.reassurance.payOnline"],
  ],
  [
    "nothing prepaid",
    { searchContextPrepaymentType: "none" },
    ["common.freeCancellation.full", "common.no.online.payment"],
  ],
  [
    "an unknown prepayment",
    { pricingInformation: fees(500) },
    ["hotel-card.label-free-cancellation", "hotel-card.label-prepayment"],
  ],
  ["neither prepayment nor price", {}, ["hotel-card.label-free-cancellation"]],
])("a hotel with %s reassures with its own lines", (_, hotel, lines) => {
  expect(getReinsurances(hotel as ReassuringHotel).map(({ id }) => id)).toEqual(lines);
});

test("photos come in the order of their appeal only where the server gives one", () => {
  const photos = (...paths: string[]) => paths.map((normal) => ({ normal })) as HotelCardDTO["photos"];
  expect(getCardPhotos({ photos: photos("a", ""), sortedPhotos: photos("b") }, true)).toEqual(["b"]);
  expect(getCardPhotos({ photos: photos("a", ""), sortedPhotos: photos("b") }, false)).toEqual(["a"]);
  expect(getCardPhotos({ photos: photos("a") }, true)).toEqual(["a"]);
  expect(getCardPhotos({ photos: photos("a"), sortedPhotos: [] }, true)).toEqual(["a"]);
});

test.each([
  ["10:30", "14:30", ["10:30", "14:29"], ["10:29", "14:30"]],
  ["20:00", "00:00", ["20:00", "23:59"], ["00:00", "19:59"]],
  ["22:00", "02:00", ["22:00", "23:30"], ["01:00", "21:59"]],
])("a slot from %s to %s is open at %j, and not at %j", (startHour, endHour, open, closed) => {
  const areIn = (times: string[]) => times.map((time) => isInSlot({ startHour, endHour }, time));
  expect([...areIn(open), ...areIn(closed)]).toEqual([true, true, false, false]);
});

const device = { latitude: 0, longitude: 0 };
const poi = (type: string): DistanceOrigin["poi"] => ({
  name: "<b>Gare</b> de Lyon",
  centroid: [0, 0],
  type: type as "address",
});

test.each<[string, DistanceOrigin, string | undefined]>([
  ["an address", { poi: poi("address"), device }, "1.1 km from the address"],
  ["a station", { poi: poi("trainstation") }, "1.1 km from Gare de Lyon"],
  ["any other place, even near the device", { poi: poi("city"), device }, undefined],
  ["the device", { device, country: "US" }, "0.69 mi from my location"],
  ["nowhere", {}, undefined],
])("the distance from %s", (_, origin, text) => {
  expect(getDistanceText({ lon: 0, lat: 0.01 }, origin)).toBe(text);
});

describe("the latest booking", () => {
  const bookings = { 1: ["2026-05-01 08:00:00", "2026-05-10 12:00:00", "2026-06-01 00:00:00"] };
  const say = (time: string, language: "en" | "fr" = "en") =>
    getLastSimulatedBookingDateForHotel(1, language, new Date(time), bookings);

  test.each([
    ["2026-05-10T12:00:00", "Booked less than 30 minutes ago!"],
    ["2026-05-10T12:45:00", "Booked less than 1 hour ago!"],
    ["2026-05-10T13:10:00", "Booked less than 2 hours ago!"],
    ["2026-05-11T11:00:00", "Booked 1 day ago!"],
    ["2026-05-12T11:30:00", "Booked 1 day ago!"],
    ["2026-05-12T14:00:00", "Booked 2 days ago!"],
    ["2026-05-17T11:59:00", "Booked 6 days ago!"],
    ["2026-05-17T12:00:00", undefined],
    ["2026-04-01T12:00:00", undefined],
  ])("at %s: %s", (time, text) => {
    expect(say(time)).toBe(text);
  });

  test("speaks the guest's language", () => {
    expect(say("2026-05-10T13:10:00", "fr")).toBe("Réservé il y a moins de 2 heures !");
  });

  test("isn't claimed for hotels whose recorded bookings are old", () => {
    expect(getLastSimulatedBookingDateForHotel(10966, "en", new Date("2026-05-07T12:00:00"))).toBeUndefined();
  });
});
