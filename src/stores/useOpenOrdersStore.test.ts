import { ParentOfferType } from "@/api/schemas/enums";
import { asyncStore } from "@/platform/async-store";

const NOW = 1_900_000_000_000;
const A_WEEK_AGO = NOW - 7 * 24 * 3_600_000;
const order = {
  offerType: ParentOfferType.ZELMOR,
  accountUuid: null,
  since: NOW - 60_000,
  isUnanswered: true,
};

beforeEach(() => void jest.useFakeTimers({ now: NOW, doNotFake: ["nextTick", "queueMicrotask"] }));

/** A request that the app's end cut off has ended by then, one before that when it did. */
test("the next launch knows all orders but those that were told, and are a week old", async () => {
  const payments = [
    { ...order, bookingUuid: "cut-off" },
    { ...order, bookingUuid: "ended", endedAt: NOW - 5000 },
    { ...order, bookingUuid: "untold", since: A_WEEK_AGO },
    { ...order, bookingUuid: "told", since: A_WEEK_AGO, isTold: true },
  ];
  await asyncStore.setItem("openPayments", JSON.stringify({ state: { payments }, version: 0 }));
  const { useOpenOrdersStore } = require("./useOpenOrdersStore") as typeof import("./useOpenOrdersStore");
  await useOpenOrdersStore.whenLoaded;
  const kept = useOpenOrdersStore.getState().payments;
  expect(kept.map(({ bookingUuid, endedAt }) => [bookingUuid, endedAt])).toEqual([
    ["cut-off", NOW],
    ["ended", NOW - 5000],
    ["untold", NOW],
  ]);
});
