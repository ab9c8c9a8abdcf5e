/** Hours go by while a checkout lies open. Whether they are over is asked before anything new is paid or confirmed. */
import { readClockIn } from "@/i18n/clocks";
import { getSlidingDuration } from "@/services/search/stayDurations";

import { getArrivalHours } from "../customization/arrivalHours";
import { tellOfferIsOver } from "../customization/outcomes";
import { Step } from "../stepper/steps";
import type { CheckoutState } from "./checkoutState";
import type { Checkout } from "./createCheckout";

/** What has ended: the whole offer, or the hour at which a sliding stay was to begin. */
export type Lapse = "offer" | "arrivalTime";

/** @param clock the hotel's, "yyyy-MM-ddTHH:mm"; nothing ends while it isn't known */
export function findLapse(
  { order, wishes }: Pick<CheckoutState, "order" | "wishes">,
  clock: string | undefined,
): Lapse | undefined {
  if (!order) return undefined;
  const { choices, isOver } = getArrivalHours(order, clock, wishes.arrivalTime);
  if (isOver) return "offer";
  const isSliding = choices.length > 0 && getSlidingDuration(order.offer) !== null;
  return isSliding && !choices.some(({ value }) => value === wishes.arrivalTime) ? "arrivalTime" : undefined;
}

/** Of one checkout, with what its guest sees of it. */
export const watchHours = (checkout: Checkout) => ({
  findLapse: () => findLapse(checkout.getState(), readClockIn(checkout.context.hotel.timezone, new Date())),
  tellLapse: (lapse: Lapse): void =>
    // The step marks an hour that has ended.
    lapse === "offer" ? tellOfferIsOver(checkout) : checkout.setStep(Step.CUSTOMIZATION),
});
