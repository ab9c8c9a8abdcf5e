import { ADYEN_RETURN_URL, isPaymentReturn } from "./paymentReturn";

test.each([
  [ADYEN_RETURN_URL, true],
  ["ZELMOR://Adyen/?redirectResult=abc", true],
  ["zelmor://adyen?a=1", true],
  ["zelmor://adyen#done", true],
  ["zelmor://safepay?payment_intent_client_secret=pi_1_secret_2", true],
  ["adyencheckout://example.zelmor.app?redirectResult=abc", true],
  ["zelmor://adyens", false],
  ["zelmor://safepays", false],
  ["zelmor://adyen\n", false],
  ["zelmor://hotels/adyen", false],
  ["https://pay.example/?back=zelmor://adyen", false],
  ["", false],
])("%j is the way back from a payment page: %s", (url, expected) => {
  expect(isPaymentReturn(url)).toBe(expected);
});
