import { Platform } from "react-native";

import type { VendorData } from "@/platform/checkout-payments";
import { ADYEN_RETURN_URL } from "@/services/links/paymentReturn";

import { isRedirectMethod } from "./methods";

const ACCEPT = "text/html,application/xhtml+xml,application/xml;q=0.9,image/webp,image/apng,*/*;q=0.8";

/** The vendor's own address leads to its card form, which on Android isn't a part of the app's page as all other sheets. */
const leadsToApp = (type: unknown): boolean =>
  typeof type === "string" && (isRedirectMethod(type) || type === "googlepay");

/** The vendor's data, with what its server asks of apps. */
export function toPaymentRequest(data: VendorData, telephoneNumber: string | null | undefined) {
  const { type } = Object(data.paymentMethod) as { type?: unknown };
  return {
    data: {
      ...data,
      ...(leadsToApp(type) && { returnUrl: ADYEN_RETURN_URL }),
      channel: Platform.OS,
      ...(telephoneNumber && { telephoneNumber }),
      origin: "zelmor://",
      browserInfo: { ...Object(data.browserInfo), acceptHeader: ACCEPT },
    },
    isValid: true,
  };
}
