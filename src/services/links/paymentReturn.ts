export { isPaymentReturn } from "@/platform/paymentReturn";

/** Where the checkout vendor sends the guest back after a page of its own. */
export const ADYEN_RETURN_URL = "zelmor://adyen";
