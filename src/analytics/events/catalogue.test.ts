import type { TunnelBookingDTO } from "@/api/schemas/booking";
import { journal } from "@/platform/journal";
import { useTunnelStore, type TunnelContext } from "@/stores/useTunnelStore";

import * as catalogue from "./catalogue";

const sent = (service: string) =>
  journal
    .entries()
    .filter((entry) => entry.service === service)
    .map(({ name, payload }) => (service === "crash-reporter" ? payload : { name, payload }));

const breadcrumbs = () =>
  sent("crash-reporter").map((breadcrumb) => (breadcrumb as { message: string }).message);

beforeEach(() => {
  journal.clear();
  useTunnelStore.getState().reset();
});

test("gives each function an event of its own, with a name that the service takes", () => {
  const functions = Object.values(catalogue) as ((argument?: unknown) => void)[];
  functions.forEach((log) => log({}));
  const names = sent("app-analytics").map((event) => (event as { name: string }).name);
  expect(new Set(names).size).toBe(functions.length);
  expect(names.filter((name) => !/^[a-zA-Z]\w{4,39}$/.test(name) || name.includes("__"))).toEqual([]);
});

const press = { nativeEvent: {} };
test.each([
  ["nothing", () => catalogue.logBackButtonEvent(), "back_button", undefined, "event: back_button"],
  [
    "a press, which it ignores",
    () => (catalogue.logProfileLogin as (event: unknown) => void)(press),
    "profile_login",
    undefined,
    "event: profile_login",
  ],
  [
    "one value",
    () => catalogue.logSearchHotelSelect(42),
    "search_hotelSelect",
    { hotelId: 42 },
    'event: search_hotelSelect \n params: {"hotelId":42}',
  ],
  [
    "an empty object",
    () => catalogue.logProfileSeeMyProfileChangePasswordCta({}),
    "profile_seeMyProfile_changePassword_cta",
    {},
    "event: profile_seeMyProfile_changePassword_cta \n params: {}",
  ],
  [
    "parameters that the second breadcrumb leaves out",
    () => catalogue.logSearchDestinationPopular({ destination: "france/paris" }),
    "search_destinationPopular",
    { destination: "france/paris" },
    "event: search_destinationPopular",
  ],
])("sends an event given %s", (_given, log, name, payload, secondBreadcrumb) => {
  log();
  expect(sent("app-analytics")).toEqual([{ name, payload }]);
  expect(breadcrumbs()).toEqual([`name: ${name} \n params: ${JSON.stringify(payload)} `, secondBreadcrumb]);
});

test("keeps out of crash reports who the guest is and what opens a booking, and nothing else", () => {
  const values = { firstName: "Marie", lastName: "Curie", phoneNumber: "+33612345678" };
  catalogue.logProfileSeeMyProfileValidate({ values, statusCode: 400 });
  catalogue.logReservationsNotLoggedConsultAttempt({
    bookingNumber: "ZEL-1234",
    email: "marie@example.org",
    phoneNumber: "+33612345678",
    customerUid: 7,
    reservationStatus: "order.marking.confirmed",
    offerId: "9",
    bookingDate: "2025-06-02",
    checkinTime: null,
    checkoutTime: "16:00",
  });
  const hidden = (...names: string[]) => names.map((name) => `"${name}":"{hidden}"`).join();
  const found = `{${hidden("bookingNumber", "email", "phoneNumber")},"customerUid":7,"reservationStatus":"order.marking.confirmed","offerId":"9","bookingDate":"2025-06-02","checkinTime":null,"checkoutTime":"16:00"}`;
  expect(breadcrumbs().map((message) => message.split("params: ")[1]?.trim())).toEqual([
    ...Array(2).fill(`{"values":{${hidden("firstName", "lastName", "phoneNumber")}},"statusCode":400}`),
    ...Array(2).fill(found),
  ]);
  expect(sent("app-analytics")[0]).toHaveProperty("payload.values", values);
});

describe("a step of the checkout", () => {
  const context = { commercialType: "daypass" } as TunnelContext;
  const booking = (commercialType?: string) => ({ offer: { commercialType } }) as TunnelBookingDTO;

  test.each([
    ["nothing held", {}, undefined],
    ["an offer chosen", { context }, { commercial_type: "daypass" }],
    ["a booking held", { context, booking: booking("zelmor") }, { commercial_type: "zelmor" }],
    ["a booking without a type", { context, booking: booking() }, { commercial_type: "daypass" }],
    ["an empty type", { booking: booking("") }, undefined],
  ])("names the kind of offer: %s", (_case, held, payload) => {
    useTunnelStore.setState(held);
    catalogue.logTunnelAddonsAdd();
    expect(sent("app-analytics")).toEqual([{ name: "tunnel_addons_add", payload }]);
    expect(breadcrumbs()[1]).toBe("event: tunnel_addons_add");
  });

  test("puts it before the caller's parameters, which the second breadcrumb shows alone", () => {
    useTunnelStore.setState({ context });
    catalogue.logTunnelInitiatedCheckout({ hotelId: 1 } as Parameters<
      typeof catalogue.logTunnelInitiatedCheckout
    >[0]);
    expect(breadcrumbs()).toEqual([
      'name: tunnel_initiatedCheckout \n params: {"commercial_type":"daypass","hotelId":1} ',
      'event: tunnel_initiatedCheckout \n params: {"hotelId":1}',
    ]);
  });
});
