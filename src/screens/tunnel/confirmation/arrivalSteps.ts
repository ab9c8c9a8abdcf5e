/** What follows from a booking that stands, in this order. */
const STEPS = [
  { name: "reloadBookings", isForGuest: true },
  { name: "endCountdown", isForGuest: true },
  { name: "rememberBooker", isForGuest: true },
  { name: "tellGoal", isOncePerBooking: true },
  { name: "endResumeList", isForGuest: true },
  { name: "askForReview", isAfterPurchaseOnly: true, isOnPage: true },
  { name: "tellPurchase", isAfterPurchaseOnly: true, isOncePerBooking: true },
  { name: "tellView", isOnPage: true },
] as const;

export type ArrivalStep = (typeof STEPS)[number]["name"];

/**
 * How the app comes to know of the booking:
 * - page: its confirmation is shown
 * - guest: found out for the guest who made it, and who has left its checkout
 * - services: only they haven't heard of it yet; whoever made it may have signed out since
 */
export type Occasion = "page" | "guest" | "services";

export interface Arrival {
  occasion: Occasion;
  /** The booking takes the place of one that was bought before. */
  isChangeOfDate: boolean;
  /** The services have heard of this booking. */
  isTold: boolean;
}

export const getArrivalSteps = ({ occasion, isChangeOfDate, isTold }: Arrival): ArrivalStep[] =>
  STEPS.filter((step) => {
    if (isChangeOfDate && "isAfterPurchaseOnly" in step) return false;
    if ("isOncePerBooking" in step) return !isTold;
    return occasion === "page" || (occasion === "guest" && "isForGuest" in step);
  }).map(({ name }) => name);
