import { readQueryFields } from "./linkQuery";

export { isPaymentReturn } from "@/platform/paymentReturn";

/** Where the checkout vendor sends the guest back after a page of its own. */
export const ADYEN_RETURN_URL = "zelmor://adyen";

/**
 * What the checkout vendor's page gave to the link that started the app: its kit wasn't there to hear it. In memory alone,
 * since it finishes a payment.
 */
export const launchReturn: { current?: { redirectResult: string; at: number } } = {};

export function keepLaunchReturn(url: string): void {
  const redirectResult = readQueryFields(url).find(([name]) => name === "redirectResult")?.[1];
  if (redirectResult) launchReturn.current = { redirectResult, at: Date.now() };
}
