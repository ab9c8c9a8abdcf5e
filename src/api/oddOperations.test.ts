/** The few operations that do more than send their description. */
import { AxiosError, type InternalAxiosRequestConfig } from "axios";

import { getAddonList } from "./bookings/getAddonList";
import { getBooking } from "./bookings/getBooking";
import { sendBookingConfirmationSMS } from "./bookings/sendBookingConfirmationSMS";
import { initBaseClient, initSearchClient } from "./clients";
import { listHotelRatePlans } from "./hotels/listHotelRatePlans";
import { createCustomerOrder } from "./orders/createCustomerOrder";
import { pciBookingCheckout } from "./orders/pciBookingCheckout";
import { getAroundMe } from "./search/getAroundMe";
import { getAutocomplete } from "./search/getAutocomplete";
import { listHotels } from "./search/listHotels";
import { listUserBookings, loadUserBookings } from "./users/listUserBookings";

const respond = jest.fn((config: InternalAxiosRequestConfig): object => ({ config, status: 200, data: {} }));
const adapter = async (config: InternalAxiosRequestConfig) => respond(config) as never;

beforeEach(() => {
  respond.mockClear();
  initBaseClient("http://api", { adapter });
  initSearchClient("http://api", { adapter });
});

test.each([
  ["the answer's status", { status: 401 }, 401],
  ["0 without an answer", undefined, 0],
])(
  "bookings that can't be read: one reader gets %s, the other the failure",
  async (_, response, expected) => {
    const failure = new AxiosError("failed", undefined, undefined, undefined, response as never);
    respond
      .mockImplementationOnce(() => Promise.reject(failure))
      .mockImplementationOnce(() => Promise.reject(failure));
    const input = { apiToken: "t", params: { page: 1 } };
    await expect(listUserBookings(input)).resolves.toBe(expected);
    await expect(loadUserBookings(input)).rejects.toBe(failure);
  },
);

test("a guest waits least for what is only read, and longest for a payment", async () => {
  await getAutocomplete({ data: { searchQuery: "Paris" } });
  await getBooking({ bookingUUID: "b" }).catch(() => undefined);
  await createCustomerOrder({ data: {} as never, apiToken: "t" });
  await sendBookingConfirmationSMS({ bookingUuid: "b" });
  await pciBookingCheckout({ bookingUuid: "b", data: { pciToken: "t", cardType: null } });
  expect(respond.mock.calls.map(([{ timeout }]) => timeout)).toEqual([
    20_000, 20_000, 60_000, 60_000, 90_000,
  ]);
});

test("nothing typed asks for nothing", async () => {
  await expect(getAutocomplete({ data: { searchQuery: "" } })).resolves.toEqual({ hotels: [], other: [] });
  expect(respond).not.toHaveBeenCalled();
});

test("a search tells how long it took, when it is told when it began", async () => {
  respond.mockImplementation((config) => ({ config, status: 200, data: { hotels: [] } }));
  await expect(listHotels({ params: {} })).resolves.toEqual({ hotels: [] });
  const { response_duration } = await listHotels({ params: {} }, performance.now() - 5);
  expect(response_duration).toBeGreaterThanOrEqual(5);
});

test.each([[{}], [[]]])("a search answered with %j has failed, and didn't find nothing", async (data) => {
  respond.mockImplementation((config) => ({ config, status: 200, data }));
  await expect(listHotels({ params: {} })).rejects.toThrow("Unreadable");
});

test("a hotel that sells nothing says so, and an answer without its offers has failed", async () => {
  const answer = (data: object) => respond.mockImplementation((config) => ({ config, status: 200, data }));
  const ask = () => listHotelRatePlans({ id: 7, params: {} });
  answer({ id: 7, offerAvailabilities: null });
  await expect(ask()).resolves.toEqual({ id: 7, offerAvailabilities: null });
  for (const data of [[], {}, { id: 7 }, { offerAvailabilities: null }]) {
    answer(data);
    await expect(ask()).rejects.toThrow("Unreadable");
  }
});

test("what should be a list and isn't has failed", async () => {
  respond.mockImplementation((config) => ({ config, status: 200, data: { 0: { id: 1 } } }));
  await expect(getAddonList()).rejects.toThrow("Unreadable");
});

test("a position is described by the map service, longitude first; its refusal is a failure", async () => {
  const fetchMock = jest.fn();
  const original = globalThis.fetch;
  globalThis.fetch = fetchMock;
  try {
    fetchMock.mockResolvedValueOnce({ ok: true, json: async () => ({ features: [] }) });
    await expect(getAroundMe({ lat: 48.85, lng: 2.35, userLanguage: "" })).resolves.toEqual({ features: [] });
    expect(fetchMock.mock.calls[0]![0]).toMatch(
      /\/mapbox\.places\/2\.35,48\.85\.json\?access_token=.*&language=$/,
    );

    fetchMock.mockResolvedValueOnce({
      ok: false,
      status: 401,
      json: async () => ({ message: "Not Authorized" }),
    });
    await expect(getAroundMe({ lat: 48.85, lng: 2.35, userLanguage: "fr" })).rejects.toThrow("401");
  } finally {
    globalThis.fetch = original;
  }
});
