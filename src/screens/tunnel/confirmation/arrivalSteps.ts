/** What happens once a confirmed booking is shown, in this order. */
const STEPS = [
  { name: "rememberBooker" },
  { name: "tellGoal", isOncePerBooking: true },
  { name: "endResumeList" },
  { name: "askForReview", isAfterPurchaseOnly: true },
  { name: "tellPurchase", isAfterPurchaseOnly: true, isOncePerBooking: true },
  { name: "tellView" },
] as const;

export type ArrivalStep = (typeof STEPS)[number]["name"];

interface Arrival {
  /** The booking takes the place of one that was bought before. */
  isChangeOfDate: boolean;
  /** The services have heard of this booking. */
  isTold: boolean;
  /** The guest sees no confirmation: only what is told once is made up for. */
  isUnseen?: boolean;
}

export const getArrivalSteps = ({ isChangeOfDate, isTold, isUnseen = false }: Arrival): ArrivalStep[] =>
  STEPS.filter((step) => {
    if (isChangeOfDate && "isAfterPurchaseOnly" in step) return false;
    return "isOncePerBooking" in step ? !isTold : !isUnseen;
  }).map(({ name }) => name);
