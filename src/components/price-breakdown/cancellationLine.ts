import type { TunnelBookingDTO } from "@/api/schemas/booking";
import { getStanding } from "@/constants/bookingMarkings";
import type { ColorToken } from "@/design-system/theme/tokens";
import { parseDate } from "@/i18n/dates";
import type { Formatter } from "@/i18n/formatter";
import { getDescriptionByCancellationPolicy, getKeptPart } from "@/services/offers/policies";

export interface CancellationLine {
  text: string;
  color: ColorToken;
}

type Booked = Pick<TunnelBookingDTO, "bookingPolicy" | "cancellationPolicy" | "paymentPolicy" | "breakdown">;

/**
 * Until when, and whether at all, a booking is cancelled free of charge. With the hotel's `clock`, "yyyy-MM-ddTHH:mm", one
 * whose deadline has passed says so. A record with gaps promises nothing that it doesn't hold.
 */
export function getCancellationLine(
  booking: Booked,
  intl: Formatter,
  clock?: string,
): CancellationLine | undefined {
  if (hasPassedDeadline(booking, clock)) {
    return { text: intl.formatMessage({ id: "booking.cancellation.free_ended" }), color: "watermelon" };
  }
  const { type, limitDates } = booking.cancellationPolicy ?? {};
  if (!type) return undefined;
  const isFlexible = type === "flex-cancellation";
  const date = isFlexible ? formatLimitDate(limitDates?.[0], intl) : undefined;
  // Without its date the line has nothing to say.
  if (isFlexible && !date) return undefined;

  const paymentType = booking.paymentPolicy?.paymentType;
  const isPrepaid = paymentType === "online";
  const keepsFees = keepsBookingFees(booking);
  const id = getDescriptionByCancellationPolicy(type, keepsFees && !isPrepaid, true);
  if (!id) return undefined;
  const text = intl.formatMessage({ id }, { date });
  const namesKeptPart = isFlexible
    ? hasFees(booking)
    : type === "free-cancellation" && keepsFees && isPrepaid;
  return {
    text: namesKeptPart
      ? `${text} ${intl.formatMessage({ id: getKeptPart(paymentType) })}`
      : // Some texts are written over two lines.
        text.replace(/\s*\n\s*/g, " "),
    color: type === "none" ? "watermelon" : "smartBlue120",
  };
}

const hasFees = ({ breakdown }: Pick<Booked, "breakdown">) => !!breakdown?.bookingFees?.customerPrice?.amount;

/** The brand keeps its own fees when a stay is cancelled free of charge. */
export const keepsBookingFees = (booking: Pick<Booked, "breakdown" | "bookingPolicy">): boolean =>
  hasFees(booking) && booking.bookingPolicy?.bookingFeesCollection === "zelmor";

/**
 * What was free to cancel, and has taken place or was cancelled: nothing is promised for it, nor has its guest missed a
 * deadline. An order that isn't booked yet can't be cancelled either, and promises it all the same.
 */
export function isFreeCancellationOver({
  cancellationPolicy,
  isCancellable,
  isPassed,
  marking,
}: Pick<TunnelBookingDTO, "cancellationPolicy" | "isCancellable" | "isPassed" | "marking">): boolean {
  const standing = getStanding(marking);
  // A flexible booking that still stands can't be cancelled after its deadline, and says so.
  if (cancellationPolicy?.type === "flex-cancellation") return isPassed || standing === "over";
  return cancellationPolicy?.type === "free-cancellation" && !isCancellable && standing !== "unpaid";
}

/**
 * A flexible booking that can't be cancelled free of charge any more. The server names deadlines by the hotel's clock. What
 * isn't known doesn't count as over.
 */
function hasPassedDeadline(
  { cancellationPolicy }: Pick<TunnelBookingDTO, "cancellationPolicy">,
  clock: string | undefined,
): boolean {
  const { type, limitDates } = cancellationPolicy ?? {};
  const deadline = /\d{4}-\d\d-\d\dT\d\d:\d\d/.exec(limitDates?.[0] ?? "")?.[0];
  return type === "flex-cancellation" && !!clock && !!deadline && deadline <= clock;
}

/** A booking that isn't made yet, as what it is once its deadline has passed: non-refundable. */
export function withoutPassedDeadline<
  Booking extends Pick<TunnelBookingDTO, "cancellationPolicy" | "isCancellable">,
>(booking: Booking, clock: string | undefined): Booking {
  if (!hasPassedDeadline(booking, clock)) return booking;
  const cancellationPolicy = { ...booking.cancellationPolicy, type: "none" as const, limitDates: [] };
  return { ...booking, isCancellable: false, cancellationPolicy };
}

/** "14 June at 2 pm", "14 juin à 14h", "14 de junio, 14:00" */
function formatLimitDate(limit: string | undefined, intl: Formatter): string | undefined {
  const date = limit && parseDate(limit);
  if (!date) return undefined;
  const hourCycle = intl.locale.startsWith("en") ? "h12" : "h23";
  const format = { day: "numeric", month: "long", hour: "numeric", hourCycle, timeZone: "UTC" } as const;
  const text = intl.formatDate(date, format).replace(/\sh/, "h");
  // A bare number at the end reads as one more part of the date.
  return /\d$/.test(text) ? intl.formatDate(date, { ...format, minute: "2-digit" }) : text;
}
