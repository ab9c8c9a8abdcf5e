/** Where the checkout vendor sends the guest back after a page of its own. */
export const ADYEN_RETURN_URL = "zelmor://adyen";

/**
 * An address with which a bank or a wallet comes back to the app. It belongs to a vendor's kit: it is no link to a screen,
 * and may hold what opens the payment.
 */
export const isPaymentReturn = (url: string): boolean =>
  /^(zelmor:\/\/(adyen|safepay)(?![^/?#])|adyencheckout:\/\/)/i.test(url);
