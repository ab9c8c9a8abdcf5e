import { ADYEN_RETURN_URL, isAdyenReturnUrl } from "./paymentReturn";

test.each([
  [ADYEN_RETURN_URL, true],
  ["ZELMOR://Adyen/?redirectResult=abc", true],
  ["zelmor://adyen?a=1", true],
  ["zelmor://adyen#done", true],
  ["zelmor://adyens", false],
  ["zelmor://adyen\n", false],
  ["zelmor://hotels/adyen", false],
  ["https://pay.example/?back=zelmor://adyen", false],
  ["", false],
])("%j is the payment provider's way back: %s", (url, expected) => {
  expect(isAdyenReturnUrl(url)).toBe(expected);
});
