/** What the server says of an order that was sent off. */
import { isHttpFailure } from "@/api/clients";
import type { TunnelBookingDTO } from "@/api/schemas/booking";
import { getStanding, type Standing } from "@/constants/bookingMarkings";
import { isSureRefusal } from "@/errors/getFailureKind";
import { pickErrorEnvelope } from "@/errors/httpFailures";
import { readOn, readOutcome } from "@/queries/readOutcome";

import { PaymentUnclear } from "./PaymentRefusal";

export type ReadBooking = (bookingUuid: string) => Promise<TunnelBookingDTO>;

export interface Found {
  /** "awaitsCode": it is paid, and a code by SMS confirms it. */
  standing: Standing | "awaitsCode";
  booking?: TunnelBookingDTO;
}

/** A guest waits for the answer, and asking again harms nobody. */
const LONGEST_WAIT = 20_000;

export async function inTime<Value>(answer: Promise<Value>): Promise<Value> {
  let timer: ReturnType<typeof setTimeout> | undefined;
  const limit = new Promise<never>((_, reject) => {
    timer = setTimeout(() => reject(new PaymentUnclear()), LONGEST_WAIT);
  });
  try {
    return await Promise.race([answer, limit]);
  } finally {
    clearTimeout(timer);
  }
}

/** By the API's own word: a gateway that doesn't find its way says 404, too. */
const isGone = (error: unknown) =>
  isHttpFailure(error) && error.response?.status === 404 && !!pickErrorEnvelope(error.response.data);

/** @param readings as long as it doesn't stand */
export async function readOrder(read: () => Promise<TunnelBookingDTO>, readings = 1): Promise<Found> {
  try {
    const booking = await readOutcome(() => inTime(read()), { readings });
    return { standing: getStanding(booking.marking), booking };
  } catch (error) {
    if (isGone(error)) return { standing: "over" };
    if (isSureRefusal(error)) return { standing: "hidden" };
    throw new PaymentUnclear();
  }
}

const isDecided = ({ standing }: Found): boolean => standing !== "unpaid" && standing !== "authorized";

/** Goes on reading until the server can't be at work on the order any more. */
export const readToEnd = (found: Found, read: () => Promise<Found>, endOfWork: number): Promise<Found> =>
  readOn(found, read, isDecided, endOfWork);
