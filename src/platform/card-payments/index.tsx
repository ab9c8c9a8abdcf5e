/**
 * The vendor, played by the browser: a choice of invented cards, a bank's check and a wallet that can be pressed. Nobody
 * types a card here, so that no real one is ever sent.
 */
import { useEffect, useState } from "react";

import { browserStorage } from "../browserStorage";
import { systemAlert } from "../system-alert";
import type { Approval, CardPayments } from "./types";

export type { Approval, CardPayments, PaymentState, Purchase } from "./types";

const CARDS = [
  { id: "pm_good", label: "•••• 4242, works" },
  { id: "pm_action", label: "•••• 3220, its bank checks" },
  { id: "pm_declined", label: "•••• 0002, refused" },
];

let card: string | undefined;
let count = 0;
let publishableKey = "";

/** The ids of the payments that went through. The vendor knows them after a reload, too. */
const APPROVED = "card-vendor/approved";
const listApproved = () => JSON.parse(browserStorage.getItem(APPROVED) ?? "[]") as string[];

const idOf = (clientSecret: string): string => clientSecret.split("_secret_")[0]!;

/** Each hotel has an account of its own, which the ids of its payments name. */
const isKnown = (clientSecret: string): boolean =>
  publishableKey !== "" && clientSecret.startsWith(`${publishableKey.replace(/^pk/, "pi")}_`);

function ask(title: string, message: string, clientSecret: string): Promise<Approval> {
  if (!isKnown(clientSecret)) return Promise.resolve({ kind: "failed", reason: "No such payment" });
  const paymentIntentId = idOf(clientSecret);
  const approve = () =>
    browserStorage.setItem(APPROVED, JSON.stringify([...listApproved(), paymentIntentId]));
  return new Promise((resolve) => {
    const choice = (label: string, approval: Approval, act?: () => void) => ({
      label,
      onPress: () => {
        act?.();
        resolve(approval);
      },
    });
    systemAlert.show({
      title,
      message,
      buttons: [
        choice("Approve", { kind: "approved", paymentIntentId }, approve),
        choice("Approve, and lose the answer", { kind: "failed", reason: "Lost" }, approve),
        choice("Refuse", { kind: "failed", reason: "Refused" }),
        choice("Close", { kind: "closed" }),
      ],
    });
  });
}

export const cardPayments: CardPayments = {
  start: async (key) => void (publishableKey = key),

  async createPaymentMethod() {
    if (!card) throw new Error("Failed to create payment method: no card");
    // As with the vendor, the same card has a new name at each payment.
    count += 1;
    return `${card}_${Date.now().toString(36)}_${count}`;
  },

  approve: (clientSecret) => ask("Your bank", "Is it you who pays?", clientSecret),
  isWalletSupported: async () => true,
  approveWithWallet: (clientSecret, { name, amount }) =>
    ask("Your wallet", `${name}\n${amount} €`, clientSecret),

  async readPayment(clientSecret) {
    if (!isKnown(clientSecret)) throw new Error("The payment can't be read");
    const id = idOf(clientSecret);
    return listApproved().includes(id) ? { kind: "approved", paymentIntentId: id } : { kind: "needsCard" };
  },

  CardField: function CardField({ placeholder, isDisabled, onChange }) {
    const [value, setValue] = useState("");
    useEffect(() => () => void (card = undefined), []);
    return (
      <select
        aria-label={placeholder}
        value={value}
        disabled={isDisabled}
        onChange={({ target }) => {
          card = target.value || undefined;
          setValue(target.value);
          onChange(card !== undefined);
        }}
        style={FIELD}
      >
        <option value="">{placeholder}</option>
        {CARDS.map(({ id, label }) => (
          <option key={id} value={id}>
            {label}
          </option>
        ))}
      </select>
    );
  },

  WalletButton: ({ isDisabled, onPress }) => (
    <button
      type="button"
      disabled={isDisabled}
      onClick={onPress}
      style={{ ...WALLET_BUTTON, opacity: isDisabled ? 0.5 : 1 }}
    >
      Wallet
    </button>
  ),
};

const FIELD = {
  height: 48,
  width: "100%",
  padding: "0 14px",
  borderRadius: 24,
  border: "1px solid #CCCCCC",
  background: "#FFFFFF",
  font: "16px Manrope, sans-serif",
} as const;

const WALLET_BUTTON = {
  ...FIELD,
  border: 0,
  background: "#000000",
  color: "#FFFFFF",
  fontWeight: 700,
  cursor: "pointer",
} as const;
