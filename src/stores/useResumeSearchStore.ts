/**
 * The hotels whose checkout a guest left, for the home page to offer again, and the stay ahead, during which none joins
 * them. They belong to one guest: another one on the same device begins with nothing.
 */
import { addDays } from "date-fns";

import { createPersistedStore } from "./persistedStore";
import { isRecord } from "./soundValue";
import type { useAuthStore } from "./useAuthStore";

export interface ResumeEntry {
  hotelId: number;
  slug: string;
  /** ISO instant */
  expiresAt: string;
}

export interface UpcomingBlock {
  bookingUuid: string;
  /** ISO instant: the end of the booked slot. */
  blockedUntil: string;
}

interface ResumeSearchData {
  /** From `getAuthOwnerKey`. */
  ownerKey: string;
  /** The newest first, one for each hotel. */
  entries: ResumeEntry[];
  upcomingBlock: UpcomingBlock | null;
}

interface ResumeSearchActions {
  /** Another guest's hotels and stay are dropped. */
  ensureOwner: (ownerKey: string) => void;
  /** Changes nothing while a stay is ahead. */
  addAbandonedTunnelHotel: (hotel: { id: number; slug: string }, ownerKey: string) => void;
  clearEntries: () => void;
  setUpcomingBlock: (upcomingBlock: UpcomingBlock | null) => void;
}

export const MAX_RESUME_HOTELS = 3;
const DAYS_KEPT = 14;

const ANONYMOUS = "anonymous";

type Session = Pick<ReturnType<typeof useAuthStore.getState>, "isLoggedIn" | "data">;

/** Whose the list is, by who is signed in. */
export const getAuthOwnerKey = ({ isLoggedIn, data }: Session): string =>
  isLoggedIn ? `user:${data?.user.uuid ?? "unknown"}` : ANONYMOUS;

/** What was stored may hold any text, which is never ahead. */
const isAhead = (instant: string, now: number): boolean => Date.parse(instant) > now;

/** A caller that runs while a component draws passes the time in. */
export const getActiveResumeEntries = (entries: readonly ResumeEntry[], now = Date.now()): ResumeEntry[] =>
  entries.filter(({ expiresAt }) => isAhead(expiresAt, now));

export const isUpcomingBlockActive = (block: UpcomingBlock | null, now = Date.now()): boolean =>
  block !== null && isAhead(block.blockedUntil, now);

const isBlock = (value: unknown): value is UpcomingBlock =>
  isRecord(value) && typeof value.bookingUuid === "string" && typeof value.blockedUntil === "string";

/** Its id is asked for together with the others': an odd one would cost the guest the whole list. */
const isEntry = (value: unknown): value is ResumeEntry =>
  isRecord(value) &&
  typeof value.hotelId === "number" &&
  typeof value.slug === "string" &&
  typeof value.expiresAt === "string";

const ownedBy = (data: ResumeSearchData, ownerKey: string): ResumeSearchData =>
  data.ownerKey === ownerKey ? data : { ownerKey, entries: [], upcomingBlock: null };

function withHotel(data: ResumeSearchData, { id, slug }: { id: number; slug: string }): ResumeSearchData {
  if (isUpcomingBlockActive(data.upcomingBlock)) return data;
  const entry = { hotelId: id, slug, expiresAt: addDays(new Date(), DAYS_KEPT).toISOString() };
  const others = getActiveResumeEntries(data.entries).filter(({ hotelId }) => hotelId !== id);
  return { ...data, entries: [entry, ...others].slice(0, MAX_RESUME_HOTELS) };
}

/** Of several owners asked for before the stored list is read, the last. */
let askedOwner = ANONYMOUS;

export const useResumeSearchStore = createPersistedStore<ResumeSearchData & ResumeSearchActions>(
  {
    name: "resume-search-storage",
    version: 0,
    accept: ({ entries, upcomingBlock }) => ({
      entries: Array.isArray(entries) ? entries.filter(isEntry) : [],
      upcomingBlock: isBlock(upcomingBlock) ? upcomingBlock : null,
    }),
  },
  (set) => ({
    ownerKey: ANONYMOUS,
    entries: [],
    upcomingBlock: null,
    ensureOwner(ownerKey) {
      askedOwner = ownerKey;
      onceLoaded(() => set((data) => ownedBy(data, askedOwner)));
    },
    addAbandonedTunnelHotel: (hotel, ownerKey) =>
      onceLoaded(() => set((data) => withHotel(ownedBy(data, ownerKey), hotel))),
    clearEntries: () => onceLoaded(() => set({ entries: [] })),
    setUpcomingBlock: (upcomingBlock) => onceLoaded(() => set({ upcomingBlock })),
  }),
);

/** Whose the stored list is decides what becomes of it, so every change waits until it is read. */
function onceLoaded(change: () => void): void {
  if (useResumeSearchStore.isLoaded()) change();
  else void useResumeSearchStore.whenLoaded.then(change);
}
