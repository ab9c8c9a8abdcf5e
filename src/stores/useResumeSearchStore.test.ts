import { addDays } from "date-fns";

import { asyncStore } from "@/platform/async-store";

import type { ResumeEntry } from "./useResumeSearchStore";

const KEY = "resume-search-storage";
const NOW = new Date("2026-03-10T14:00:00.000Z");
const later = (days: number) => addDays(NOW, days).toISOString();
const block = (days: number) => ({ bookingUuid: "b", blockedUntil: later(days) });
const entry = (hotelId: number, expiresAt = later(3)): ResumeEntry => ({
  hotelId,
  slug: `h${hotelId}`,
  expiresAt,
});

beforeEach(() => {
  jest.useFakeTimers({ now: NOW, doNotFake: ["nextTick", "queueMicrotask"] });
  localStorage.clear();
});

/** The app starts on a device that kept this. */
async function launch(stored?: object) {
  jest.resetModules();
  if (stored) await asyncStore.setItem(KEY, JSON.stringify({ state: stored, version: 0 }));
  return require("./useResumeSearchStore") as typeof import("./useResumeSearchStore");
}

async function launched(stored?: object) {
  const { useResumeSearchStore: store, ...rules } = await launch(stored);
  await store.whenLoaded;
  const leave = (id: number, ownerKey = "anonymous") =>
    store.getState().addAbandonedTunnelHotel({ id, slug: `h${id}` }, ownerKey);
  return { ...rules, store, leave, hotelIds: () => store.getState().entries.map(({ hotelId }) => hotelId) };
}

test("keeps the last three hotels, each once and for 14 days", async () => {
  const { store, leave, hotelIds, getActiveResumeEntries } = await launched();
  [1, 2, 3, 4].forEach((id) => leave(id));
  expect(hotelIds()).toEqual([4, 3, 2]);
  jest.setSystemTime(new Date(later(7)));
  leave(2);
  expect(hotelIds()).toEqual([2, 4, 3]);

  jest.setSystemTime(new Date(later(14)));
  expect(getActiveResumeEntries(store.getState().entries)).toEqual([entry(2, later(21))]);
  leave(5);
  expect(hotelIds()).toEqual([5, 2]);
});

test("adds none while a stay is ahead, up to its last moment", async () => {
  const { store, leave, hotelIds } = await launched();
  leave(1);
  store.getState().setUpcomingBlock(block(1));
  leave(2);
  expect(hotelIds()).toEqual([1]);
  jest.setSystemTime(new Date(later(1)));
  leave(2);
  expect(hotelIds()).toEqual([2, 1]);
  store.getState().clearEntries();
  expect(store.getState()).toMatchObject({ entries: [], upcomingBlock: block(1), ownerKey: "anonymous" });
});

test("another guest begins with nothing", async () => {
  const { store, leave, hotelIds, getAuthOwnerKey } = await launched();
  const ownerOf = (isLoggedIn: boolean, uuid?: string) =>
    getAuthOwnerKey({ isLoggedIn, data: { user: { uuid } } as never });
  expect([ownerOf(true, "a"), ownerOf(true), ownerOf(false, "a")]).toEqual([
    "user:a",
    "user:unknown",
    "anonymous",
  ]);

  leave(1);
  store.getState().setUpcomingBlock(block(1));
  leave(2, "user:a");
  expect(hotelIds()).toEqual([2]);
  store.getState().ensureOwner("user:a");
  expect(hotelIds()).toEqual([2]);
  store.getState().ensureOwner("user:b");
  expect(store.getState()).toMatchObject({ ownerKey: "user:b", entries: [], upcomingBlock: null });
});

test.each([
  ["the same owner", ["user:a"], [1]],
  ["the last of several owners counts", ["anonymous", "user:a"], [1]],
  ["another owner", ["user:b"], []],
])("asked before the stored list is read: %s", async (_case, owners, expected) => {
  const { useResumeSearchStore: store } = await launch({
    ownerKey: "user:a",
    entries: [entry(1)],
    upcomingBlock: block(1),
  });
  for (const owner of owners) store.getState().ensureOwner(owner);
  expect(store.getState().ownerKey).toBe("anonymous");
  await store.whenLoaded;
  expect(store.getState()).toMatchObject({
    ownerKey: owners.at(-1),
    entries: expected.map((id) => entry(id)),
    upcomingBlock: expected.length > 0 ? block(1) : null,
  });
});

test("a damaged list offers nothing and blocks nothing", async () => {
  const { store, leave, hotelIds, getActiveResumeEntries, isUpcomingBlockActive } = await launched({
    ownerKey: "anonymous",
    entries: [null, 5, {}, entry(1, "soon"), entry("1,2" as never, "2100-01-01T00:00:00Z")],
    upcomingBlock: { bookingUuid: "b", blockedUntil: "soon" },
  });
  expect(getActiveResumeEntries(store.getState().entries)).toEqual([]);
  expect(isUpcomingBlockActive(store.getState().upcomingBlock)).toBe(false);
  leave(2);
  expect(hotelIds()).toEqual([2]);
});
