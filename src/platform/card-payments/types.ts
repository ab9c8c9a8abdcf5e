import type { ComponentType } from "react";

/** How a step ended that the guest takes with their bank or wallet. */
export type Approval =
  /** The vendor holds the payment; the server has to hear of it. */
  | { kind: "approved"; paymentIntentId: string }
  /** The guest closed the page or the sheet. */
  | { kind: "closed" }
  /** It may have gone through all the same: `readPayment` tells. */
  | { kind: "failed"; reason: string };

/** How the vendor says that a payment stands. */
export type PaymentState =
  | { kind: "approved"; paymentIntentId: string }
  /** It waits for a card: the last one was refused, or none was tried so far. */
  | { kind: "needsCard" }
  | { kind: "cancelled" }
  /** Its bank's check isn't over, or nobody knows. */
  | { kind: "open" };

export interface Purchase {
  name: string;
  /** In euros, as "12.50". */
  amount: string;
}

export interface CardFieldProps {
  placeholder: string;
  isDisabled: boolean;
  /** Whether the card is typed in whole; called on every change. */
  onChange: (isComplete: boolean) => void;
}

export interface WalletButtonProps {
  isDisabled: boolean;
  onPress: () => void;
}

export interface CardPayments {
  /** Again for another key. Nothing else works before. */
  start(publishableKey: string): Promise<void>;
  /** The id under which the vendor knows the card in the field. */
  createPaymentMethod(): Promise<string>;
  /** The bank's check of a payment. */
  approve(clientSecret: string): Promise<Approval>;
  isWalletSupported(): Promise<boolean>;
  approveWithWallet(clientSecret: string, purchase: Purchase): Promise<Approval>;
  /** Rejects when the vendor can't be asked. */
  readPayment(clientSecret: string): Promise<PaymentState>;
  /** The card never leaves the field: the vendor alone reads it. */
  CardField: ComponentType<CardFieldProps>;
  /** The wallet's own button, with its mark. */
  WalletButton: ComponentType<WalletButtonProps>;
}
