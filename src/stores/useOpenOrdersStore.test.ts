import { ParentOfferType } from "@/api/schemas/enums";
import { asyncStore } from "@/platform/async-store";

const NOW = 1_900_000_000_000;
const order = {
  offerType: ParentOfferType.ZELMOR,
  accountUuid: null,
  since: NOW - 60_000,
  isUnanswered: true,
};

beforeEach(() => void jest.useFakeTimers({ now: NOW, doNotFake: ["nextTick", "queueMicrotask"] }));

test("a request that the app's end cut off has ended at the next launch, one before that when it did", async () => {
  const payments = [
    { ...order, bookingUuid: "cut-off" },
    { ...order, bookingUuid: "ended", endedAt: NOW - 5000 },
  ];
  await asyncStore.setItem("openPayments", JSON.stringify({ state: { payments }, version: 0 }));
  const { useOpenOrdersStore } = require("./useOpenOrdersStore") as typeof import("./useOpenOrdersStore");
  await useOpenOrdersStore.whenLoaded;
  const kept = useOpenOrdersStore.getState().payments;
  expect(kept.map(({ endedAt }) => endedAt)).toEqual([NOW, NOW - 5000]);
});
