import { useLayoutEffect, useRef } from "react";
import { Platform, TextInput, View } from "react-native";

/** Ready at once; no wallet, and nothing to pay with. */
export const initStripe = async () => undefined;
export const isPlatformPaySupported = async () => false;
export const handleURLCallback = async () => false;

const noAnswer = async () => ({ error: { code: "Failed", message: "A stand-in takes no money" } });
export const confirmPayment = noAnswer;
export const confirmPlatformPayPayment = noAnswer;
export const retrievePaymentIntent = noAnswer;

interface Field {
  number?: string;
}

/** The kit reads one field for the whole app. */
let inUse: Field | undefined;

const FIELDS = {
  /** The last one made, until any is dropped; and of one drawing, new views are made before the old ones are dropped. */
  android: {
    make: (): Field => (inUse = {}),
    drop: () => void requestAnimationFrame(() => (inUse = undefined)),
  },
  /** A dropped view is kept for the next field, and gets its new inside at once, which counts as the last one made. */
  ios: {
    spare: [] as Field[],
    make: (): Field => FIELDS.ios.spare.pop() ?? (inUse = {}),
    drop: () => void FIELDS.ios.spare.push((inUse = {})),
  },
};
const { make, drop } = Platform.OS === "ios" ? FIELDS.ios : FIELDS.android;

const isWhole = (number = "") => number.length === 16;

interface CardFieldProps {
  placeholders: { number: string };
  onCardChange: (card: { complete: boolean }) => void;
}

export function CardField({ placeholders, onCardChange }: CardFieldProps) {
  const field = useRef<Field>({});
  useLayoutEffect(() => {
    field.current = make();
    return drop;
  }, []);
  return (
    <TextInput
      accessibilityLabel={placeholders.number}
      onChangeText={(number) => {
        field.current.number = number;
        onCardChange({ complete: isWhole(number) });
      }}
    />
  );
}

/** Named after the card's last digits. */
export const createPaymentMethod = async () =>
  isWhole(inUse?.number) ? { paymentMethod: { id: `pm_${inUse!.number!.slice(-4)}` } } : noAnswer();

export const PlatformPayButton = View;

export const PaymentIntent = {
  Status: {
    Succeeded: "Succeeded",
    Processing: "Processing",
    RequiresConfirmation: "RequiresConfirmation",
    RequiresCapture: "RequiresCapture",
  },
};
export const PlatformPay = {
  BillingAddressFormat: { Full: "FULL" },
  PaymentType: { Immediate: "Immediate" },
};
