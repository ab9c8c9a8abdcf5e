/** The steps of the checkout, which follows them, and the numbered cards in which a guest sees them. */
import type { TunnelBookingDTO } from "@/api/schemas/booking";
import { hasPayment, hasSMSAuthentication } from "@/constants/bookingMarkings";
import type { MessageId } from "@/i18n/messages/en";

/** In their order: a step is past another when its number is greater. */
export const Step = {
  HOTEL: 0,
  AUTHENTICATION: 1,
  CUSTOMIZATION: 2,
  PAYMENT: 3,
  SMS_VALIDATION: 4,
  CONFIRMATION: 5,
} as const;
// eslint-disable-next-line @typescript-eslint/no-redeclare -- the steps, and the type of one
export type Step = (typeof Step)[keyof typeof Step];

interface StepFlags {
  isAuth?: boolean;
  hasSMSAuthentication?: boolean;
  hasPayment?: boolean;
}

export function getNextStep(step: Step, flags: StepFlags): Step {
  const afterPayment = flags.hasSMSAuthentication ? Step.SMS_VALIDATION : Step.CONFIRMATION;
  switch (step) {
    case Step.HOTEL:
      return flags.isAuth ? Step.CUSTOMIZATION : Step.AUTHENTICATION;
    case Step.AUTHENTICATION:
      return Step.CUSTOMIZATION;
    case Step.CUSTOMIZATION:
      return flags.hasPayment ? Step.PAYMENT : afterPayment;
    case Step.PAYMENT:
      return afterPayment;
    case Step.SMS_VALIDATION:
    case Step.CONFIRMATION:
      return Step.CONFIRMATION;
  }
}

export interface StepCard {
  step: keyof typeof TITLES;
  title: MessageId;
  /** From 1, of `stepCards.length`. */
  number: number;
  isCurrent: boolean;
  isCompleted: boolean;
  isDisabled: boolean;
  /** The guest can come back to it. */
  isEditable: boolean;
}

const TITLES = {
  [Step.AUTHENTICATION]: "tunnel.identification.title",
  [Step.CUSTOMIZATION]: "tunnel.personalization.title",
  [Step.PAYMENT]: "tunnel.payment.title",
  [Step.SMS_VALIDATION]: "stepper.sms_confirmation",
} as const satisfies Partial<Record<Step, MessageId>>;

type Booked = Pick<TunnelBookingDTO, "onlinePayment" | "customerVerificationRequested">;

/** Two cards, one more for a payment and one more for a code by SMS. */
export function getStepCards(booking: Booked | undefined, current: Step): StepCard[] {
  const steps = [
    Step.AUTHENTICATION,
    Step.CUSTOMIZATION,
    ...(hasPayment(booking) ? [Step.PAYMENT] : []),
    ...(hasSMSAuthentication(booking) ? [Step.SMS_VALIDATION] : []),
  ] as const;
  return steps.map((step, index) => ({
    step,
    title: TITLES[step],
    number: index + 1,
    isCurrent: current === step,
    isCompleted: current > step,
    // Who is identified stays so: that card can't be opened again.
    isDisabled: step === Step.AUTHENTICATION ? current > step : current < step,
    isEditable: step === Step.CUSTOMIZATION,
  }));
}
