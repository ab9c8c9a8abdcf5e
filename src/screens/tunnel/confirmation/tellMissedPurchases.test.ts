import { getBooking } from "@/api/bookings/getBooking";
import { keepConfirmation, listUntold } from "@/services/bookings/confirmations";

import { tellMissedPurchases } from "./tellMissedPurchases";
import { tellPurchase } from "./tellPurchase";

jest.mock("@/api/bookings/getBooking");
jest.mock("./tellPurchase");

const answered = (status: number) => Object.assign(new Error(), { isAxiosError: true, response: { status } });

test.each<[string, string | Error, { told: number; kept: number }]>([
  ["stands", "confirmed", { told: 1, kept: 0 }],
  ["waits for its payment", "customer-payment-authorized", { told: 0, kept: 1 }],
  ["is cancelled", "cancelled", { told: 0, kept: 0 }],
  ["is gone", answered(404), { told: 0, kept: 0 }],
  ["can't be read", answered(503), { told: 0, kept: 1 }],
])("a purchase whose booking %s", async (name, marking, { told, kept }) => {
  jest.mocked(tellPurchase).mockClear();
  jest.mocked(getBooking).mockImplementation(async () => {
    if (marking instanceof Error) throw marking;
    return { bookingUuid: name, marking, offer: {}, breakdown: { totalInEuro: {} } } as never;
  });
  keepConfirmation(name);
  await tellMissedPurchases();
  await tellMissedPurchases();
  expect(tellPurchase).toHaveBeenCalledTimes(told);
  expect(listUntold(Date.now())).toHaveLength(kept);
  keepConfirmation(name, { isTold: true });
});
