import { initBaseClient } from "./clients";
import { load, send } from "./operation";
import { soundAnswer } from "./soundAnswer";

const price = { amount: 9000, subunitDivisor: 100, currency: "EUR" };
const corner = { lat: 48, lng: 2 };

test.each([
  ["empty entries of a list", { photos: [null, { normal: "a" }] }, { photos: [{ normal: "a" }] }],
  [
    "no day of a week",
    { openingInformation: [null, { closed: true }, undefined] },
    { openingInformation: [{}, { closed: true }, {}] },
  ],
  [
    "hotels without id",
    { hotels: [{ name: "x" }, { id: 0 }, { hotelId: 1 }] },
    { hotels: [{ id: 0 }, { hotelId: 1 }] },
  ],
  [
    "policies without their terms",
    { policies: [{ uuid: "a", cancellationPolicy: null }, { offerCancellationPolicy: {} }] },
    { policies: [{ offerCancellationPolicy: {} }] },
  ],
  ["bookings without id", { bookings: [{}, { bookingUuid: "u" }] }, { bookings: [{ bookingUuid: "u" }] }],
  ["a price without currency", { a: { ...price, currency: undefined }, b: price }, { a: null, b: price }],
  ["half a place", { position: { lat: 48 }, other: corner }, { position: null, other: corner }],
  [
    "a place without coordinates",
    { hotel: { position: {} }, position: 1 },
    { hotel: { position: null }, position: 1 },
  ],
  ["a box that lacks a corner", { box: { northEast: corner, southWest: { lat: 1 } } }, { box: null }],
  ["a box of empty corners", { box: { northEast: [], southWest: [] } }, { box: null }],
  ["a place beyond the poles", { position: { lat: 480, lon: 2 } }, { position: null }],
  [
    "a price written as an empty list",
    { price: [], minimumOfferPrice: [], bookingFees: [], offers: [], exclusiveTaxesAndFees: [] },
    { price: null, minimumOfferPrice: null, bookingFees: null, offers: [], exclusiveTaxesAndFees: [] },
  ],
  [
    "half a time slot",
    { timeslots: [{ startHour: "10:00", endHour: "12:00" }, { startHour: "10:00" }, "10:00 - 12:00"] },
    { timeslots: [{ startHour: "10:00", endHour: "12:00" }, "10:00 - 12:00"] },
  ],
  [
    "a stay without its end",
    { timeslot: { start: { hour: 9, minute: 0 }, end: { hour: 12 } } },
    { timeslot: null },
  ],
])("an answer loses %s", (_, answer, expected) => {
  expect(soundAnswer(answer)).toEqual(expected);
});

test.each([
  ["a web page", "<!DOCTYPE html><p>Welcome to our wireless network", [true, true]],
  ["one that begins otherwise", "\n<!-- sign in --><html>", [true, true]],
  ["something else than a list of hotels", { hotels: "none" }, [true, true]],
  ["a list of hotels by other ids", { hotels: [{ uuid: "x" }, null] }, [true, true]],
  ["a list of bookings by other ids", { bookings: [{ uuid: "x" }] }, [true, true]],
  ["a gap for a hotel, or policies without terms", { hotels: [null], policies: [{}] }, [false, false]],
  ["nothing", "", [false, true]],
  ["null", null, [false, true]],
  ["a text", "fine", [false, true]],
  ["an empty list", [], [false, false]],
])("%s is a failure, or only where something is to be read", async (_, data, expected) => {
  initBaseClient("http://api", { adapter: async (config) => ({ config, status: 200, data }) as never });
  const request = { method: "post", url: "/x" } as const;
  const outcomes = await Promise.allSettled([send(request), load(request)]);
  expect(outcomes.map(({ status }) => status === "rejected")).toEqual(expected);
});
