/** What "Continue" does after the guest's wishes: checks them, saves them, and moves the order on. */
import type { updateBookingDetail } from "@/api/orders/updateBookingDetail";
import type { TunnelBookingDTO } from "@/api/schemas/booking";
import { hasPayment, hasSMSAuthentication } from "@/constants/bookingMarkings";
import { getFailureKind } from "@/errors/getFailureKind";
import type { ArrivalTimeChoice } from "@/i18n/dates";
import { getSlidingDuration } from "@/services/search/stayDurations";

import type { Outcome as Attempted } from "../payment/record/outcome";
import { getNextStep, Step } from "../stepper/steps";
import type { RequestValue } from "./request/requestDraft";

export interface WishesDraft {
  /** "HH:mm"; absent when the guest doesn't know. */
  arrivalTime?: string;
  request: RequestValue;
  hasAcceptedTerms: boolean;
  wantsNewsletter: boolean;
}

export type Missing = "terms" | "arrivalTime" | "request";

type Booked = Pick<TunnelBookingDTO, "isArrivalTimeRequired" | "offer">;

/** Where there are no hours to choose from, none is asked for. */
export const hasArrivalEnded = (
  arrivalTime: string | undefined,
  hours: readonly ArrivalTimeChoice[],
): boolean => !!arrivalTime && hours.length > 0 && !hours.some(({ value }) => value === arrivalTime);

function isArrivalMissing(
  { arrivalTime }: WishesDraft,
  { isArrivalTimeRequired, offer }: Booked,
  hours: readonly ArrivalTimeChoice[],
): boolean {
  if (hours.length === 0) return false;
  if (arrivalTime) return hasArrivalEnded(arrivalTime, hours);
  return isArrivalTimeRequired || getSlidingDuration(offer) !== null;
}

/** The first thing without which nothing is sent. `hours` are those at which the guest can arrive. */
export function findMissing(
  draft: WishesDraft,
  booking: Booked,
  hours: readonly ArrivalTimeChoice[],
): Missing | undefined {
  if (!draft.hasAcceptedTerms) return "terms";
  if (isArrivalMissing(draft, booking, hours)) return "arrivalTime";
  return draft.request.isComplete ? undefined : "request";
}

type Details = Parameters<typeof updateBookingDetail>[0]["data"];

export const toBookingDetails = ({
  arrivalTime,
  request,
  hasAcceptedTerms,
  wantsNewsletter,
}: WishesDraft): Details => ({
  customerComment: request.comment ?? "",
  specialRequestBody: request.comment,
  specialRequestCategory: request.category,
  specialRequestSubCategory: request.subCategory,
  arrivalTime,
  termsAndConditionsOfUse: hasAcceptedTerms,
  newsletterSubscription: wantsNewsletter,
});

export type Outcome =
  | { kind: "next"; step: Step }
  /** Another booking came first, and the guest hears of that one. */
  | { kind: "told" }
  /** The order costs something else than the guest has seen. */
  | { kind: "repriced"; order: TunnelBookingDTO }
  /** Nothing has changed: the guest can try again. */
  | { kind: "failed"; error: unknown }
  | { kind: "paymentRefused"; error: unknown }
  /** Nobody knows yet whether the stay is booked; the next attempt finds out first. */
  | { kind: "unsure"; error: unknown }
  /** The order can't be confirmed any more. */
  | { kind: "gone"; error: unknown };

/** Answers aren't checked against their schemas. */
const getTotal = ({ breakdown }: Partial<TunnelBookingDTO>): string => {
  const { amount, currency } = breakdown?.total?.customerPrice ?? {};
  return `${amount} ${currency}`;
};

interface Server {
  /** Whether the order, or another one of its stay, is booked after all. */
  findBooked: () => Promise<Attempted>;
  saveDetails: (details: Details) => Promise<TunnelBookingDTO>;
  requestPayment: () => Promise<TunnelBookingDTO>;
  confirm: () => Promise<Attempted>;
}

/** The confirmation is next if this very order is booked; all else the guest hears in another place. */
const toEnd = (attempted: Attempted, bookingUuid: string): Outcome =>
  attempted.kind === "booked" && attempted.order.bookingUuid === bookingUuid
    ? { kind: "next", step: Step.CONFIRMATION }
    : { kind: "told" };

export async function submitWishes(
  draft: WishesDraft,
  seen: TunnelBookingDTO,
  server: Server,
): Promise<Outcome> {
  const { bookingUuid } = seen;
  const earlier = await server.findBooked();
  if (earlier.kind === "failed") return { kind: "unsure", error: earlier.failure };
  if (earlier.kind !== "clear" && earlier.kind !== "closed") return toEnd(earlier, bookingUuid);

  let order: TunnelBookingDTO;
  try {
    order = await server.saveDetails(toBookingDetails(draft));
  } catch (error) {
    return { kind: "failed", error };
  }
  // A code or an extra may have been changed without an answer.
  if (getTotal(order) !== getTotal(seen)) return { kind: "repriced", order };

  // Extras and codes decide what is to be paid: the order as it stands now tells the way.
  const step = getNextStep(Step.CUSTOMIZATION, {
    hasPayment: hasPayment(order),
    hasSMSAuthentication: hasSMSAuthentication(order),
  });
  try {
    if (step === Step.PAYMENT) await server.requestPayment();
  } catch (error) {
    return { kind: "paymentRefused", error };
  }
  if (step === Step.CONFIRMATION) {
    const end = await server.confirm();
    if (end.kind !== "failed") return toEnd(end, bookingUuid);
    return { kind: getFailureKind(end.failure) === "refused" ? "gone" : "unsure", error: end.failure };
  }
  return { kind: "next", step };
}
