import { getBooking } from "@/api/bookings/getBooking";
import { ParentOfferType } from "@/api/schemas/enums";
import { useModalStack } from "@/design-system/modals/modalStack";
import { useAuthStore, type AuthData } from "@/stores/useAuthStore";
import { useOpenOrdersStore, type OpenOrder } from "@/stores/useOpenOrdersStore";

import { tellPurchase } from "../../confirmation/tellPurchase";
import { PaymentRefusal, ServerRefusal } from "./PaymentRefusal";
import { lookUpOrders, payments } from "./payments";
import { putInSight } from "./screensInSight";

jest.mock("@/api/bookings/getBooking");
jest.mock("../../confirmation/tellPurchase");

const STAY = { hotelId: 1, hotelName: "Bastivere", checkinDate: "2030-05-01" };
const CONFIRMED = "Your daytime reservation is confirmed!";
const FAILED = "Your booking didn’t go through";

const listAlerts = () => useModalStack.getState().entries.map(({ params }) => params.title);

function leave(bookingUuid: string, marking: string, kept: Partial<OpenOrder> = {}) {
  const order = { bookingUuid, offerType: ParentOfferType.ZELMOR, stay: STAY };
  useOpenOrdersStore.setState({
    payments: [{ ...order, accountUuid: "noor", since: Date.now() - 60_000, ...kept }],
  });
  jest.mocked(getBooking).mockImplementation(async () => {
    const isOnRequest = marking === "hotel-confirmation-requested";
    return {
      bookingUuid,
      marking,
      checkinDate: "2030-05-01",
      hotel: { id: 1 },
      offer: { isOnRequest },
    } as never;
  });
  return order;
}

beforeEach(() => {
  jest.mocked(tellPurchase).mockClear();
  useModalStack.setState({ entries: [] });
  useAuthStore.setState({ data: { user: { uuid: "noor" } } as AuthData });
});

test.each<[string, string, Partial<OpenOrder>, string[], number]>([
  ["stands", "confirmed", {}, [CONFIRMED], 1],
  [
    "waits for its hotel",
    "hotel-confirmation-requested",
    {},
    ["Your daytime reservation is pending confirmation"],
    1,
  ],
  ["was made without an account", "confirmed", { accountUuid: null }, [CONFIRMED], 1],
  ["is somebody else's", "confirmed", { accountUuid: "camille" }, [], 0],
  ["was told, though its page couldn't be loaded", "confirmed", { isTold: true }, [], 1],
  ["was never answered, and isn't booked", "created", { isUnanswered: true }, [FAILED], 0],
  ["was closed by its guest", "created", {}, [], 0],
  ["may still be paid", "customer-payment-authorized", { isUnanswered: true }, [], 0],
])("an order that %s", async (name, marking, kept, alerts, arrivals) => {
  leave(name, marking, kept);
  await Promise.all([lookUpOrders(), lookUpOrders()]);
  await lookUpOrders();
  expect(listAlerts()).toEqual(alerts);
  expect(tellPurchase).toHaveBeenCalledTimes(arrivals);
});

test("a screen in sight tells of its own order, and shows an earlier booking of its stay", async () => {
  const order = leave("own", "confirmed");
  const showInstead = jest.fn();
  const ends = [putInSight({ getBookingUuid: () => "own" })];
  await lookUpOrders();
  ends.push(putInSight({ getBookingUuid: () => undefined, stay: STAY, showInstead }));
  ends.shift()!();
  await lookUpOrders();
  ends.shift()!();
  expect(showInstead).toHaveBeenCalledWith(expect.objectContaining(order));
  expect(listAlerts()).toEqual([]);
});

test("a refusal is told to whoever has left", async () => {
  const order = leave("refused", "created");
  await payments.pay(order, () => Promise.reject(new PaymentRefusal()));
  expect(listAlerts()).toEqual([FAILED]);
});

test("an approval that the server refuses when it is sent again is told, too", async () => {
  const order = leave("late", "created");
  const lost = Object.assign(new Error("Network Error"), { isAxiosError: true });
  const send = jest.fn().mockRejectedValueOnce(lost).mockRejectedValue(new ServerRefusal());
  await payments.pay(order, ({ finish }) => finish(send));
  await lookUpOrders();
  expect(listAlerts()).toEqual([FAILED]);
  expect(useOpenOrdersStore.getState().payments).toEqual([]);
});
