import { Platform } from "react-native";

import type { VendorData } from "@/platform/checkout-payments";
import { ADYEN_RETURN_URL } from "@/services/links/paymentReturn";

import { isRedirectMethod } from "./methods";

const ACCEPT = "text/html,application/xhtml+xml,application/xml;q=0.9,image/webp,image/apng,*/*;q=0.8";

/** The vendor's data, with what its server asks of apps. */
export function toPaymentRequest(data: VendorData, telephoneNumber: string | null | undefined) {
  const { type } = Object(data.paymentMethod) as { type?: unknown };
  const isRedirect = typeof type === "string" && isRedirectMethod(type);
  return {
    data: {
      ...data,
      ...(isRedirect && { returnUrl: ADYEN_RETURN_URL }),
      channel: Platform.OS,
      ...(telephoneNumber && { telephoneNumber }),
      origin: "zelmor://",
      browserInfo: { ...Object(data.browserInfo), acceptHeader: ACCEPT },
    },
    isValid: true,
  };
}
