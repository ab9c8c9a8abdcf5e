import { useStore } from "zustand";

import { getBooking } from "@/api/bookings/getBooking";
import { isHttpFailure } from "@/api/clients";
import { useAuthStore } from "@/stores/useAuthStore";
import { isRecent, useOpenOrdersStore } from "@/stores/useOpenOrdersStore";

import { createPayments, type PaymentState } from "./createPayments";

/** A guest waits for the answer, and asking again harms nobody. */
const READING_LIMIT = 20_000;

async function readBooking(bookingUUID: string) {
  let timer: ReturnType<typeof setTimeout> | undefined;
  const limit = new Promise<never>((_, reject) => {
    timer = setTimeout(() => reject(new Error("No answer in time")), READING_LIMIT);
  });
  try {
    return await Promise.race([getBooking({ bookingUUID }), limit]);
  } catch (error) {
    if (isHttpFailure(error) && error.response?.status === 404) return undefined;
    throw error;
  } finally {
    clearTimeout(timer);
  }
}

const getAccountUuid = () => useAuthStore.getState().data?.user.uuid ?? null;

export const payments = createPayments({
  readBooking,
  record: {
    // A session that ends in the middle of a payment changes nothing for its booking.
    list: (bookingUuid) =>
      useOpenOrdersStore
        .getState()
        .payments.filter(
          (payment) =>
            isRecent(payment, Date.now()) &&
            (payment.bookingUuid === bookingUuid || payment.accountUuid === getAccountUuid()),
        ),
    keep: (order) =>
      useOpenOrdersStore.getState().keep({ ...order, accountUuid: getAccountUuid(), since: Date.now() }),
    drop: (bookingUuid) => useOpenOrdersStore.getState().drop(bookingUuid),
  },
});

const IDLE: PaymentState = { isPaying: false };

export const usePayment = (bookingUuid: string): PaymentState =>
  useStore(payments, (all) => all[bookingUuid] ?? IDLE);
