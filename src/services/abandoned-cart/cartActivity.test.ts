import { journal } from "@/platform/journal";

import {
  endAbandonedCartActivity,
  getAbandonedCart,
  purgeExpiredAbandonedCartActivity,
  syncAbandonedCartActivity,
} from "./cartActivity";
import { getStoredAbandonedCartActivity } from "./storedActivity";

const MINUTE = 60_000;
const START = Date.parse("2026-05-01T10:00:00Z");
const texts = { hotelName: "Bastivere", holdTitle: "Held", ctaLabel: "Finalize" };
const booked = (offerId = "2") => ({ hotel: { id: 1 }, offer: { id: offerId }, checkinDate: "2026-05-01" });
const cart = { offerKey: "1:2:p:2026-05-01", offerType: "zelmor", hotelSlug: "b", checkinDate: "2026-05-01" };

/** What the lock screen was told, each time with the minutes that were left. */
const told = () =>
  journal
    .entries()
    .map(({ name, payload }) =>
      payload ? `${name} ${((payload as { endAtMs: number }).endAtMs - Date.now()) / MINUTE}` : name,
    );

const sync = async (change: Partial<typeof cart & { quantity: number }> = {}) => {
  journal.clear();
  syncAbandonedCartActivity({ ...cart, ...texts, ...change });
  await jest.advanceTimersByTimeAsync(0);
  return told();
};

beforeEach(async () => {
  jest.useFakeTimers({ now: START });
  await endAbandonedCartActivity(booked());
  localStorage.clear();
  journal.clear();
});

test("the same offer keeps its countdown, another one starts anew", async () => {
  expect(await sync()).toEqual(["start 20"]);
  jest.setSystemTime(START + 5 * MINUTE);
  expect(await sync({ quantity: 2 })).toEqual(["update 15"]);
  expect(await getStoredAbandonedCartActivity()).toEqual({
    ...cart,
    quantity: 2,
    endAtMs: START + 20 * MINUTE,
  });
  expect(await sync({ offerKey: "another" })).toEqual(["update 20"]);
});

test("activity and record end together: with the booking, or when the hold does", async () => {
  await sync();
  // A start that is still under way doesn't outlive the end.
  syncAbandonedCartActivity({ ...cart, ...texts });
  await endAbandonedCartActivity(booked());
  expect(told().at(-1)).toBe("end");
  expect(await getAbandonedCart()).toBeNull();

  await sync();
  await endAbandonedCartActivity(booked("another"));
  await purgeExpiredAbandonedCartActivity();
  expect(told()).toEqual(["start 20"]);
  await jest.advanceTimersByTimeAsync(20 * MINUTE);
  expect(told().at(-1)).toBe("end");
  expect(await getStoredAbandonedCartActivity()).toBeNull();
  // Its link may have been tapped just before.
  expect(await getAbandonedCart()).toMatchObject(cart);
});
