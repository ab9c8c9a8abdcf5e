import {
  AdyenApplePay,
  AdyenCheckout,
  AdyenDropIn,
  AdyenGooglePay,
  AdyenInstant,
  ErrorCode,
  useAdyenCheckout,
  type AdyenActionComponent,
  type AdyenCheckoutContextType,
  type AdyenComponent,
  type Configuration,
} from "@adyen/react-native";
import { useEffect, useId, type ReactNode } from "react";
import { AppRegistry, PermissionsAndroid, Platform } from "react-native";

import { settings } from "@/settings";

import { appState } from "../app-state";
import type { CheckoutConfig, CheckoutVendorProps, OpenMethod, VendorSheet } from "./types";

export type * from "./types";

/** The error of a guest who closed the vendor's page. */
export const CANCELED: string = ErrorCode.canceled;

const IS_ANDROID = Platform.OS === "android";

/** Each system has its own. iPhones have none for an app without a merchant's id. */
export const WALLET_METHOD = IS_ANDROID ? "googlepay" : settings.checkoutAppleMerchantId && "applepay";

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

/**
 * Android's card form is an activity of its own, under which React Native runs timers only for the sake of a task. The kit
 * starts this one with the form and ends it with `hide`, but leaves it to the app to have it.
 */
AppRegistry.registerHeadlessTask("ADYEN_DROPIN_TASK", () => () => new Promise(() => undefined));

/** The part of the kit that takes a method. */
const PARTS: Partial<Record<string, AdyenComponent>> = {
  scheme: AdyenDropIn,
  googlepay: AdyenGooglePay,
  applepay: AdyenApplePay,
};

const atOnce = () => Promise.resolve();

/**
 * While the app is out of sight, no page opens and a step that is handed to one gets lost. Android's sheets belong to the
 * app's own activity: there, one that is then opened or closed ends the app.
 */
function whenInSight(): Promise<void> {
  if (appState.current() !== "background") return atOnce();
  return new Promise((resolve) => {
    const stopWatching = appState.onReturn(() => {
      stopWatching();
      resolve();
    });
  });
}

/** Until Android 10, a payment code can only be saved by an app that may write files, and the kit doesn't ask for that. */
async function askToSave(): Promise<void> {
  if (Platform.OS !== "android" || Platform.Version >= 29) return;
  // The code is shown whatever comes of it.
  await PermissionsAndroid.request(PermissionsAndroid.PERMISSIONS.WRITE_EXTERNAL_STORAGE).catch(
    () => undefined,
  );
}

/** A method's page, of whichever form. */
interface Page {
  form: string;
  part: AdyenComponent;
}

/** What was opened last, and hasn't been closed. */
let opened: Page | undefined;

function toSheet(page: Page): VendorSheet {
  const { part } = page;
  // The card form waits by itself; the app counts as out of sight as long as it is open.
  const whenReady = IS_ANDROID && part === AdyenDropIn ? atOnce : whenInSight;
  /** The kit would do it to the page of another order that has been opened since. */
  const whileOpen = async (when: () => Promise<void>, act: () => void | Promise<void>) => {
    await when();
    if (opened === page) await act();
  };
  const hide = (isPaid: boolean) =>
    void whileOpen(IS_ANDROID ? whenReady : atOnce, () => {
      opened = undefined;
      part.hide(isPaid);
    });
  return {
    async handle(action) {
      if (action.type === "qrCode") await whileOpen(whenReady, askToSave);
      await whileOpen(whenReady, () => (part as AdyenActionComponent).handle(action as never));
    },
    hide,
    // On an iPhone the bank's page may be this one, and still be open.
    clearAway: IS_ANDROID ? () => hide(false) : () => undefined,
  };
}

/** No other method can be opened meanwhile. */
const LONGEST_QUESTION = 5000;

/**
 * The kit asks Google whether the guest can pay there, and then opens the sheet, whoever is there by then. The first answer
 * can take a while: once we have it, the kit gets its own at once.
 */
async function askGoogle({ config, paymentMethods }: AdyenCheckoutContextType): Promise<void> {
  const method = paymentMethods?.paymentMethods.find(({ type }) => type === "googlepay");
  // A no is the kit's to tell.
  const answer = method && AdyenGooglePay.isAvailable(method, config).catch(() => false);
  await Promise.race([answer, new Promise((resolve) => setTimeout(resolve, LONGEST_QUESTION))]);
  await whenInSight();
}

async function openMethod(
  form: string,
  type: string,
  checkout: AdyenCheckoutContextType,
): Promise<VendorSheet> {
  await whenInSight();
  const page = { form, part: PARTS[type] ?? AdyenInstant };
  // An iPhone would open it over the last page, also when that has closed by itself for the bank's app. Any part makes it
  // forget that one; the page's own might close the new page as well.
  if (opened && !IS_ANDROID) (page.part === AdyenDropIn ? AdyenApplePay : AdyenDropIn).hide(false);
  opened = page;
  if (page.part === AdyenGooglePay) await askGoogle(checkout);
  if (opened === page) checkout.start(type);
  return toSheet(page);
}

/**
 * React Native has one channel for all events, and the kit listens to it once for every part that was ever opened: the event
 * comes from the one that was opened last.
 */
const fromOpened =
  <Data,>(form: string, take: (data: Data, sheet: VendorSheet) => void) =>
  (data: Data, part: AdyenComponent): void => {
    if (opened?.form === form && opened.part === part) take(data, toSheet(opened));
  };

/**
 * Android's sheet would lie over the next screen, and nobody hear its buttons. The kit closes an iPhone's, but would still
 * open there what the server asks for later.
 */
function useCloseOnLeave(form: string): void {
  useEffect(
    () => () => {
      if (opened?.form === form) toSheet(opened).hide(true);
    },
    [form],
  );
}

export function CheckoutVendor({
  config,
  methods,
  onSubmit,
  onAdditionalDetails,
  onError,
  children,
}: CheckoutVendorProps) {
  const form = useId();
  useCloseOnLeave(form);
  return (
    <AdyenCheckout
      config={toKitConfig(config)}
      paymentMethods={{ paymentMethods: methods as never }}
      onSubmit={fromOpened(form, (data, sheet) => onSubmit({ ...data }, sheet))}
      onAdditionalDetails={fromOpened(form, onAdditionalDetails)}
      onError={fromOpened(form, onError)}
    >
      <Methods form={form}>{children}</Methods>
    </AdyenCheckout>
  );
}

interface MethodsProps {
  form: string;
  children: (open: OpenMethod) => ReactNode;
}

function Methods({ form, children }: MethodsProps) {
  const checkout = useAdyenCheckout();
  return children((type) => openMethod(form, type, checkout));
}
