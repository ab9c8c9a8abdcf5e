import type { HotelCardDTO } from "@/api/schemas/hotelCard";
import type { MarkerProperties } from "@/platform/map/types";

import { getTappedMarker, toMarkers } from "./markers";

const euros = (amount: number) => ({ amount, subunitDivisor: 100, currency: "EUR" });
const hotel = (id: number, fields: object) =>
  ({ id, position: { lon: 2, lat: 48 }, ...fields }) as HotelCardDTO;

test("shows each hotel's kind and price", () => {
  const hotels = [
    hotel(1, { type: "default", pricingInformation: { minimumOfferPrice: euros(5950) } }),
    hotel(2, { type: "lumivale" }),
    hotel(3, { type: "lumivale", pricingInformation: { minimumOfferPrice: euros(9000) } }),
  ];
  const { features } = toMarkers(hotels, {
    selected: 2,
    highlightedHotelId: 3,
    isPricesIncludeAllTaxesUs: false,
  });
  expect(
    features.map(({ properties: { markerType, selected, formattedMinPrice } }) => [
      markerType,
      selected,
      formattedMinPrice,
    ]),
  ).toEqual([
    ["default", false, "€60"],
    ["lumivale", true, ""],
    ["highlight", false, "€90"],
  ]);
});

test.each([
  [[2.1, 48], 2],
  [[2.01, 48], 1],
  [[2.05, 48], 1],
] as const)("a tap at %j selects hotel %i of two that overlap", (at, id) => {
  const markers = [
    { markerId: 1, lon: 2, lat: 48 },
    { markerId: 2, lon: 2.1, lat: 48 },
  ] as MarkerProperties[];
  expect(getTappedMarker(markers, [...at])?.markerId).toBe(id);
});
