import { ADYEN_RETURN_URL, isPaymentReturn } from "@/services/links/paymentReturn";

import { VENDOR_ADDRESSES } from "./withCheckoutVendor";

test("tells the checkout vendor's kit of the way back that banks get, and of no link to a screen", () => {
  expect(VENDOR_ADDRESSES).toContain(ADYEN_RETURN_URL);
  expect(VENDOR_ADDRESSES.filter((address) => !isPaymentReturn(address))).toEqual([]);
});
