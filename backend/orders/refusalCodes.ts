/** The business codes with which the API refuses a booking operation, and what each says. */
import type { ApiErrorBody } from "@/api/schemas/apiError";

// prettier-ignore
const REFUSALS: Record<string, { slug: string; message: string }> = {
  "12001": { slug: "can-book-failed", message: "The offer could not be checked." },
  "12002": { slug: "can-book-invalid-request", message: "The check of the offer lacks a value." },
  "12003": { slug: "rate-plan-not-found", message: "The rate plan does not exist or is not sold on this date." },
  "12004": { slug: "no-availability", message: "The offer is sold out on this date." },
  "12005": { slug: "provider-no-availability", message: "The hotel's own system has no room left." },
  "12006": { slug: "quantity-not-available", message: "Fewer places are left than asked for." },
  "13001": { slug: "order-failed", message: "The order could not be made." },
  "13002": { slug: "order-invalid-request", message: "The order lacks a value." },
  "13003": { slug: "order-invalid-customer", message: "The customer of the order is not known." },
  "13004": { slug: "date-restriction", message: "This date cannot be booked." },
  "13005": { slug: "order-rate-plan-not-found", message: "The rate plan does not exist or is not sold on this date." },
  "13006": { slug: "order-not-found", message: "There is no such order." },
  "13007": { slug: "order-provider-no-availability", message: "The hotel's own system has no room left." },
  "13008": { slug: "order-state", message: "The order is in a state that does not allow this." },
  "14001": { slug: "payment-order-not-found", message: "There is no such order to pay." },
  "14002": { slug: "payment-order-state", message: "The order cannot be paid in its state." },
  "14003": { slug: "payment-not-expected", message: "The order has nothing to pay online." },
  "14004": { slug: "payment-request-failed", message: "The payment could not be prepared." },
  "15001": { slug: "checkout-refused", message: "The payment was refused." },
  "15002": { slug: "checkout-failed", message: "The payment failed." },
  "15003": { slug: "checkout-order-state", message: "The order cannot be paid in its state." },
  "16001": { slug: "card-order-state", message: "The order expects no card." },
  "16002": { slug: "card-no-availability", message: "The offer is sold out on this date." },
  "16003": { slug: "card-refused", message: "The card was refused." },
  "16004": { slug: "card-failed", message: "The card could not be stored." },
  "17001": { slug: "confirmation-order-not-found", message: "There is no such order to confirm." },
  "17002": { slug: "already-confirmed", message: "The order is confirmed already." },
  "17003": { slug: "confirmation-no-availability", message: "The offer is sold out on this date." },
  "17004": { slug: "confirmation-quantity-not-available", message: "Fewer places are left than asked for." },
  "18000": { slug: "capture-order-state", message: "The order is in a state that does not allow this." },
  "18001": { slug: "capture-no-availability", message: "The offer is sold out on this date." },
  "18002": { slug: "capture-failed", message: "The payment could not be taken." },
  "18003": { slug: "capture-quantity-not-available", message: "Fewer places are left than asked for." },
};

export const REFUSAL_CODES = Object.keys(REFUSALS);

export function refusalBody(code: string): ApiErrorBody {
  const known = Object.hasOwn(REFUSALS, code) ? REFUSALS[code] : undefined;
  const { slug, message } = known ?? { slug: "unknown", message: "An error that the app does not know." };
  return { message, errors: [{ code, slug, message }] };
}
