import { useLayoutEffect, useRef } from "react";
import { Platform, TextInput, View } from "react-native";

import { mainThread } from "../../mainThread";

/** Ready at once; no wallet, and nothing to pay with. */
export const initStripe = async () => undefined;
export const isPlatformPaySupported = async () => false;
export const handleURLCallback = async () => false;

const noAnswer = async () => ({ error: { code: "Failed", message: "A stand-in takes no money" } });
export const confirmPayment = noAnswer;
export const confirmPlatformPayPayment = noAnswer;
export const retrievePaymentIntent = noAnswer;

/** A field's native view, and what is typed into it. */
interface FieldView {
  number?: string;
}

interface Field {
  view?: FieldView;
}

/** The kit reads one view for the whole app. */
let inUse: FieldView | undefined;

const spare: FieldView[] = [];

const isIPhone = Platform.OS === "ios";
const [makeView, dropView] = isIPhone
  ? // A dropped view is kept for the next field, and gets its new inside at once, which counts as the last one made.
    [() => spare.pop() ?? (inUse = {}), () => void spare.push((inUse = {}))]
  : // The last one made, until any is dropped.
    [() => (inUse = {}), () => void (inUse = undefined)];

let drawn: Field[] = [];
let shown: Field[] = [];

/** Only the newest drawing counts: what came and went while the main thread was busy never gets a view. */
function showDrawing(): void {
  const old = shown.filter((field) => !drawn.includes(field));
  shown = drawn;
  // Android makes the new views first.
  if (isIPhone) old.forEach(dropView);
  for (const field of shown) field.view ??= makeView();
  if (!isIPhone) old.forEach(dropView);
}

/** A drawing is sent off at the end of the script's turn. */
const sendDrawing = () => void setTimeout(() => mainThread.run(showDrawing), 0);

const isWhole = (number = "") => number.length === 16;

interface CardFieldProps {
  placeholders: { number: string };
  disabled: boolean;
  onCardChange: (card: { complete: boolean }) => void;
}

export function CardField({ placeholders, disabled, onCardChange }: CardFieldProps) {
  const field = useRef<Field>({});
  useLayoutEffect(() => {
    const own = field.current;
    drawn = [...drawn, own];
    sendDrawing();
    return () => {
      drawn = drawn.filter((other) => other !== own);
      sendDrawing();
    };
  }, []);
  return (
    <TextInput
      accessibilityLabel={placeholders.number}
      editable={!disabled}
      onChangeText={(number) => {
        if (field.current.view) field.current.view.number = number;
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
