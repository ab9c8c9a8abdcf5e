/** Where the payment provider sends the guest back after a payment page of its own. */
export const ADYEN_RETURN_URL = "zelmor://adyen";

/** Such an address belongs to the provider's kit: it is no link to a screen. */
export const isAdyenReturnUrl = (url: string): boolean => /^zelmor:\/\/adyen(?![^/?#])/i.test(url);
