import {
  AdyenCheckout,
  ErrorCode,
  useAdyenCheckout,
  type AdyenActionComponent,
  type AdyenComponent,
  type Configuration,
} from "@adyen/react-native";
import type { ReactNode } from "react";
import { Platform } from "react-native";

import { settings } from "@/settings";

import type { CheckoutConfig, CheckoutVendorProps, PaymentAction, VendorSheet } from "./types";

export type * from "./types";

/** The error of a guest who closed the vendor's page. */
export const CANCELED: string = ErrorCode.canceled;

/** Each system has its own. iPhones have none for an app without a merchant's id. */
export const WALLET_METHOD =
  Platform.OS === "android" ? "googlepay" : settings.checkoutAppleMerchantId && "applepay";

/** Of the kit's numbers for Google's environments. */
const PRODUCTION = 1;

const toKitConfig = ({ environment, ...config }: CheckoutConfig): Configuration => ({
  ...config,
  environment: environment as Configuration["environment"],
  returnUrl: `adyencheckout://${settings.androidApplicationId}`,
  card: { showStorePaymentField: false },
  applepay: {
    merchantID: settings.checkoutAppleMerchantId,
    merchantName: "Zelmor",
    allowOnboarding: true,
  },
  googlepay: {
    googlePayEnvironment: PRODUCTION,
    allowedCardNetworks: ["VISA", "MASTERCARD"],
    allowedAuthMethods: ["PAN_ONLY", "CRYPTOGRAM_3DS"],
  },
});

const toSheet = (component: AdyenComponent | AdyenActionComponent): VendorSheet => ({
  handle: (action: PaymentAction) => (component as AdyenActionComponent).handle(action as never),
  hide: (isPaid) => component.hide(isPaid),
});

export function CheckoutVendor({
  config,
  methods,
  onSubmit,
  onAdditionalDetails,
  onError,
  children,
}: CheckoutVendorProps) {
  return (
    <AdyenCheckout
      config={toKitConfig(config)}
      paymentMethods={{ paymentMethods: methods as never }}
      onSubmit={(data, component) => onSubmit({ ...data }, toSheet(component))}
      onAdditionalDetails={(data, component) => onAdditionalDetails(data, toSheet(component))}
      onError={(error, component) => onError(error, toSheet(component))}
    >
      <Start>{children}</Start>
    </AdyenCheckout>
  );
}

function Start({ children }: { children: (start: (type: string) => void) => ReactNode }) {
  return children(useAdyenCheckout().start);
}
