import type { TunnelBookingDTO } from "@/api/schemas/booking";
import { productAnalytics } from "@/platform/product-analytics";

import { buildAssistantContext } from "./assistantContext";
import { buildContextScript } from "./pageScripts";

const price = { amount: 8900, subunitDivisor: 100, currency: "EUR" };

const booking = (createdAt: string) =>
  ({
    createdAt,
    hotel: { name: `Hotel of ${createdAt}`, city: "Paris" },
    offer: { timeslot: { start: { hour: 9, minute: 5 }, end: { hour: 12, minute: 0 } } },
    breakdown: { total: { customerPrice: price } },
  }) as unknown as TunnelBookingDTO;

const inPage = (context: object) => {
  const page: Record<string, unknown> = {};
  new Function("window", buildContextScript(context))(page);
  return page.__ZELMOR_NATIVE__;
};

beforeEach(() => {
  jest.spyOn(productAnalytics, "getDeviceId").mockReturnValue("device-1");
  jest.spyOn(productAnalytics, "getSessionId").mockReturnValue(undefined);
});

test("the page learns of the three latest bookings, newest first", () => {
  const days = [
    "2026-03-01T10:00:00Z",
    "2026-05-01T10:00:00Z",
    "2026-01-01T10:00:00Z",
    "2026-04-01T10:00:00Z",
  ];
  const odd = { createdAt: "2026-06-01T10:00:00Z", hotel: null } as unknown as TunnelBookingDTO;
  const bookings = [null, odd, ...days.map(booking)];
  const context = buildAssistantContext({
    favorites: [9, 5],
    geolocation: { latitude: 48.85, longitude: 2.35 },
    bookings,
  });
  expect(inPage(context)).toEqual({
    amp_device_id: "device-1",
    favoriteHotelIds: [9, 5],
    geolocation: { lat: 48.85, lon: 2.35 },
    lastBookings: [days[1], days[3], days[0]].map((day) => ({
      hotelName: `Hotel of ${day}`,
      hotelCity: "Paris",
      price,
      timeslot: "09:05-12:00",
    })),
  });
});

test("what isn't known is left out", () => {
  expect(inPage(buildAssistantContext({ favorites: [], bookings: [] }))).toStrictEqual({
    amp_device_id: "device-1",
  });
});
