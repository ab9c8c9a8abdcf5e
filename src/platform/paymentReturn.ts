/**
 * An address with which a bank or a wallet comes back to the app. It belongs to a vendor's kit: it is no link to a screen,
 * and may hold what opens the payment.
 */
export const isPaymentReturn = (url: string): boolean =>
  /^(zelmor:\/\/(adyen|safepay)(?![^/?#])|adyencheckout:\/\/)/i.test(url);
