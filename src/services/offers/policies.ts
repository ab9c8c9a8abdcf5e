/** What the policies of an offer say: each is one way to pay with one way to cancel. */
import type { RatePlanDTO } from "@/api/schemas/offers";
import type { CancellationType, PaymentType, RatePlanPolicyDTO } from "@/api/schemas/policies";

type WithPolicies = Pick<RatePlanDTO, "policies">;

const PAYMENT_TYPES: readonly PaymentType[] = ["at-the-hotel", "credit-card-tokenization", "online"];
const CANCELLATION_ORDER: readonly CancellationType[] = ["free-cancellation", "flex-cancellation", "none"];

export const checkIfOfferHasProvider = (paymentType: PaymentType, { policies }: WithPolicies): boolean =>
  policies.some((policy) => policy.paymentType === paymentType);

export const getPaymentsProviders = (ratePlan: WithPolicies | undefined): PaymentType[] =>
  ratePlan ? PAYMENT_TYPES.filter((type) => checkIfOfferHasProvider(type, ratePlan)) : [];

export function getPaymentAuthorization(ratePlan: WithPolicies | undefined) {
  if (!ratePlan) return undefined;
  const atTheHotel = checkIfOfferHasProvider("at-the-hotel", ratePlan);
  const online =
    checkIfOfferHasProvider("credit-card-tokenization", ratePlan) ||
    checkIfOfferHasProvider("online", ratePlan);
  return {
    canOnlyPayOnline: !atTheHotel && online,
    canOnlyPayAtTheHotel: atTheHotel && !online,
    canPayAtTheHotelOrOnline: atTheHotel && online,
  };
}

/**
 * The whole price is taken at the booking. A card that is held as a guarantee pays nothing before the stay, unless the
 * hotel collects booking fees: it takes all at once.
 */
export const isPaidAtBooking = (
  { paymentType, bookingFeesCollection }: Pick<RatePlanPolicyDTO, "paymentType" | "bookingFeesCollection">,
  hasFees: boolean,
): boolean =>
  paymentType === "online" ||
  (paymentType === "credit-card-tokenization" && bookingFeesCollection === "hotel" && hasFees);

/** The name of a policy. Only one that is paid at the hotel promises to be. */
export function getTitleByCancellationPolicy(
  type: CancellationType,
  paymentType: PaymentType = "at-the-hotel",
): string {
  switch (type) {
    case "free-cancellation":
      return paymentType === "at-the-hotel"
        ? "hotel.paymentMethodChoice.PayAtTheHotel"
        : "hotel.offerCard.reassurance.freeCancellation";
    case "flex-cancellation":
      return "hotel.offerCard.cancellation.flexible";
    case "none":
      return "hotel.offerCard.cancellation.nanr";
  }
}

/**
 * In the checkout a flexible policy names its last day (`date`), before that its hours (`duration`). Nothing for a type
 * that this version of the app doesn't know.
 */
export function getDescriptionByCancellationPolicy(
  type: CancellationType,
  hasBookingFees: boolean,
  isInTunnel = false,
): string | undefined {
  switch (type) {
    case "free-cancellation":
      return hasBookingFees
        ? "hotel.offerCard.reassurance.freeCancellationWithoutPrepaid"
        : "hotel.offerCard.reassurance.freeCancellation";
    case "flex-cancellation":
      return isInTunnel ? "hotel.offerCard.reassurance.cancellable" : "hotelPage.offer.reinsurance.semi_flex";
    case "none":
      return "hotel.offerCard.reassurance.nonRefundable";
    default:
      return undefined;
  }
}

/**
 * What a cancellation doesn't bring back, in brackets after a free one. Only the fees are ever kept: where the whole price
 * is prepaid, "prepayment" would say that nothing comes back.
 */
export const getKeptPart = (paymentType: string) =>
  paymentType === "online"
    ? "tunnel.summary.notice.except.booking.fees"
    : "tunnel.payment.reinsurance.list.1.without.prepayment.message";

/** A server may know more ways to cancel than this version of the app, which has no words for them. */
export const isKnownPolicy = ({
  cancellationPolicy,
}: Pick<RatePlanPolicyDTO, "cancellationPolicy">): boolean =>
  CANCELLATION_ORDER.includes(cancellationPolicy.type);

/** A policy whose free cancellation is over. */
export const asNonRefundable = (policy: RatePlanPolicyDTO): RatePlanPolicyDTO => ({
  ...policy,
  cancellationPolicy: { ...policy.cancellationPolicy, type: "none" },
});

/** Free cancellation first, then flexible, then non-refundable. */
export const sortCancellationPolicies = (first: RatePlanPolicyDTO, second: RatePlanPolicyDTO): number =>
  CANCELLATION_ORDER.indexOf(first.cancellationPolicy.type) -
  CANCELLATION_ORDER.indexOf(second.cancellationPolicy.type);
