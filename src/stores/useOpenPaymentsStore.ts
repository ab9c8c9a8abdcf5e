/** Bookings whose payment has begun and whose outcome nobody has seen yet. Of each only what finds it again is kept. */
import { ParentOfferType } from "@/api/schemas/enums";

import { createPersistedStore } from "./persistedStore";
import { isRecord } from "./soundValue";

export interface OpenPayment {
  bookingUuid: string;
  offerType: ParentOfferType;
  /** The account that was signed in; null for nobody. Another guest of this phone never sees the booking. */
  accountUuid: string | null;
  /** When the last attempt began, in milliseconds. */
  since: number;
}

/** By then every bank has decided. */
const KEPT_FOR = 24 * 60 * 60_000;

export const isRecent = ({ since }: OpenPayment, now: number): boolean => now - since < KEPT_FOR;

interface OpenPaymentsState {
  payments: readonly OpenPayment[];
  keep: (payment: OpenPayment) => void;
  drop: (bookingUuid: string) => void;
}

const isSound = (value: unknown): value is OpenPayment =>
  isRecord(value) &&
  typeof value.bookingUuid === "string" &&
  typeof value.since === "number" &&
  Object.values<unknown>(ParentOfferType).includes(value.offerType);

const without = (payments: readonly OpenPayment[], uuid: string) =>
  payments.filter(({ bookingUuid }) => bookingUuid !== uuid);

export const useOpenPaymentsStore = createPersistedStore<OpenPaymentsState>(
  {
    name: "openPayments",
    version: 0,
    accept: ({ payments }) => ({ payments: Array.isArray(payments) ? payments.filter(isSound) : [] }),
  },
  (set) => ({
    payments: [],
    keep: (payment) =>
      set(({ payments }) => {
        const others = without(payments, payment.bookingUuid);
        return { payments: [...others.filter((other) => isRecent(other, payment.since)), payment] };
      }),
    drop: (bookingUuid) => set(({ payments }) => ({ payments: without(payments, bookingUuid) })),
  }),
);
