/**
 * The vendor, played by the browser: a page of invented answers for each kind of method. No card is asked for, so that no
 * real one is ever sent.
 */
import { useEffect } from "react";

import { systemAlert } from "../system-alert";
import type { CheckoutVendorProps, OpenMethod, PaymentAction, VendorEvents, VendorSheet } from "./types";

export type * from "./types";

export const CANCELED = "canceledByShopper";
export const WALLET_METHOD = "googlepay";

type Choice = [label: string, act: () => void];

const show = (title: string, message: string, choices: Choice[]) =>
  systemAlert.show({
    title,
    message,
    buttons: choices.map(([label, onPress]) => ({ label, onPress })),
  });

/** The kit's events come a moment after the press. */
const soon = (act: () => void) => () => void setTimeout(act, 0);

const STEPS: Partial<Record<string, string>> = {
  redirect: "Your bank's page",
  qrCode: "Scan the QR code ▣ with your phone",
  await: "Approve in your bank's app",
};

function playVendor({ onSubmit, onAdditionalDetails, onError }: VendorEvents): OpenMethod {
  const sheet: VendorSheet = {
    async handle(action: PaymentAction) {
      const finish = (result: string) =>
        soon(() =>
          onAdditionalDetails({ details: { redirectResult: `${result}-${Date.now().toString(36)}` } }, sheet),
        );
      show(STEPS[action.type] ?? "Your bank", "", [
        ["Pay", finish("paid")],
        ["Refuse", finish("declined")],
        ["Cancel", soon(cancel)],
        // Who then looks at another tab, and at this one again, has come back from the bank's page.
        ...(action.type === "redirect" ? [["Say nothing", () => undefined] as Choice] : []),
      ]);
    },
    hide: () => undefined,
    clearAway: () => undefined,
  };
  const cancel = () => onError({ errorCode: CANCELED, message: "Canceled" }, sheet);
  const submit = (type: string, holderName = "Good card") =>
    soon(() =>
      onSubmit({ paymentMethod: { type, holderName }, browserInfo: { userAgent: "browser" } }, sheet),
    );

  return async (type) => {
    if (type !== "scheme" && type !== WALLET_METHOD) submit(type)();
    else {
      show(type === "scheme" ? "Your card" : "Your wallet", "", [
        ["Pay", submit(type)],
        ["Use a card that is refused", submit(type, "declined")],
        ["Cancel", soon(cancel)],
      ]);
    }
    return sheet;
  };
}

export function CheckoutVendor({ config, children, ...events }: CheckoutVendorProps) {
  const isAccepted = /^[a-z]{4,8}_[a-zA-Z0-9]{8,}$/.test(config.clientKey);
  useEffect(() => {
    // As the kit does it.
    if (!isAccepted) throw new Error("Invalid client key");
  }, [isAccepted]);
  return children(playVendor(events));
}
