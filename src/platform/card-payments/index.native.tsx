import {
  CardField,
  confirmPayment,
  confirmPlatformPayPayment,
  createPaymentMethod,
  handleURLCallback,
  initStripe,
  isPlatformPaySupported,
  PaymentIntent,
  PlatformPay,
  PlatformPayButton,
  retrievePaymentIntent,
  type StripeError,
} from "@stripe/stripe-react-native";
import { useEffect, useState } from "react";
import { Linking, Platform, View } from "react-native";

import { settings } from "@/settings";

import type { Approval, CardFieldProps, CardPayments, PaymentState, Purchase } from "./types";

export type { Approval, CardPayments, PaymentState, Purchase } from "./types";

/** A bank's own app comes back to "zelmor://safepay". */
const URL_SCHEME = "zelmor";

const STATES: Readonly<Record<PaymentIntent.Status, PaymentState["kind"]>> = {
  Succeeded: "approved",
  Processing: "approved",
  RequiresConfirmation: "approved",
  RequiresCapture: "approved",
  RequiresPaymentMethod: "needsCard",
  RequiresAction: "open",
  Canceled: "cancelled",
  Unknown: "open",
};

const WALLET = { merchantCountryCode: "FR", currencyCode: "EUR" };

const walletOptions = ({ name, amount }: Purchase): PlatformPay.ConfirmParams => ({
  googlePay: {
    ...WALLET,
    testEnv: false,
    merchantName: "Zelmor",
    billingAddressConfig: {
      isRequired: true,
      isPhoneNumberRequired: true,
      format: PlatformPay.BillingAddressFormat.Full,
    },
  },
  applePay: {
    ...WALLET,
    cartItems: [{ label: name, amount, paymentType: PlatformPay.PaymentType.Immediate }],
  },
});

interface Answer {
  /** Empty when the kit couldn't read the payment that it has just made. */
  paymentIntent?: { id?: string };
  error?: StripeError<string>;
}

function toApproval({ paymentIntent, error }: Answer): Approval {
  if (paymentIntent?.id && !error) return { kind: "approved", paymentIntentId: paymentIntent.id };
  if (error?.code === "Canceled") return { kind: "closed" };
  return { kind: "failed", reason: error?.message ?? "No answer" };
}

let isListening = false;

/** On Android the kit hears of the return itself. */
function listenForReturns(): void {
  if (isListening) return;
  isListening = true;
  Linking.addEventListener("url", ({ url }) => {
    if (/^zelmor:\/\/safepay/i.test(url)) void handleURLCallback(url).catch(() => undefined);
  });
}

const FIELD_SIZE = { height: 48 };

/**
 * The kit reads one field for the whole app. On Android that is the last one made, until any is dropped; and React Native
 * makes new views before it drops the old ones, so a field waits until those have gone. An iPhone turns each dropped field
 * into the next one, and reads that: the first to be shown is dropped at once, for the one that stays.
 */
function LastCardField({ placeholder, isDisabled, onChange }: CardFieldProps) {
  const isLast = useIsShown();
  if (!isLast && Platform.OS === "android") return <View style={FIELD_SIZE} />;
  return (
    <CardField
      key={isLast ? "last" : "first"}
      postalCodeEnabled={false}
      disabled={isDisabled || !isLast}
      placeholders={{ number: placeholder }}
      cardStyle={{ textColor: "#000000", borderRadius: 24, borderWidth: 1, borderColor: "#CCCCCC" }}
      style={FIELD_SIZE}
      onCardChange={({ complete }) => onChange(complete)}
    />
  );
}

/** Whether there are views for what was drawn together with this component. */
function useIsShown(): boolean {
  const [isShown, setShown] = useState(false);
  useEffect(() => {
    let isOpen = true;
    const wait = Platform.OS === "ios" ? waitForMainThread : waitForFrame;
    // The first wait may have begun before the drawing was sent off, which happens at the end of the script's turn.
    void wait()
      .then(wait)
      .then(() => isOpen && setShown(true));
    return () => void (isOpen = false);
  }, []);
  return isShown;
}

/** Android's frames come once the views of earlier drawings are made. */
const waitForFrame = () => new Promise<unknown>((resolve) => requestAnimationFrame(resolve));

/**
 * Frames say nothing of an iPhone's views: its main thread makes those when it has time, and then of the newest drawing
 * alone. It takes this question in the same queue; the answer doesn't matter.
 */
const waitForMainThread = (): Promise<unknown> => Linking.getInitialURL();

export const cardPayments: CardPayments = {
  async start(publishableKey) {
    listenForReturns();
    const merchantIdentifier = settings.appleMerchantId || undefined;
    await initStripe({ publishableKey, merchantIdentifier, urlScheme: URL_SCHEME });
  },

  async createPaymentMethod() {
    const { paymentMethod, error } = await createPaymentMethod({ paymentMethodType: "Card" });
    if (!paymentMethod) throw new Error(`Failed to create payment method: ${error?.message ?? "no answer"}`);
    return paymentMethod.id;
  },

  approve: async (clientSecret) =>
    toApproval(await confirmPayment(clientSecret, { paymentMethodType: "Card" })),

  // An iPhone is asked for its wallet alone, not whether this app may use it.
  isWalletSupported: async () =>
    (Platform.OS !== "ios" || settings.appleMerchantId !== "") && isPlatformPaySupported(),

  approveWithWallet: async (clientSecret, purchase) =>
    toApproval(await confirmPlatformPayPayment(clientSecret, walletOptions(purchase))),

  async readPayment(clientSecret) {
    const { paymentIntent } = await retrievePaymentIntent(clientSecret);
    if (!paymentIntent) throw new Error("The payment can't be read");
    const kind = STATES[paymentIntent.status];
    return kind === "approved" ? { kind, paymentIntentId: paymentIntent.id } : { kind };
  },

  CardField: LastCardField,

  WalletButton: ({ isDisabled, onPress }) => (
    <PlatformPayButton disabled={isDisabled} onPress={onPress} borderRadius={24} style={{ height: 48 }} />
  ),
};
