import type { ReactNode } from "react";

export interface PaymentMethod {
  type: string;
  [detail: string]: unknown;
}

/** A further step, in the vendor's own form. */
export interface PaymentAction {
  type: string;
  [detail: string]: unknown;
}

/** What the guest has chosen and filled in, in the vendor's own form. */
export type VendorData = Record<string, unknown>;

/** The vendor's page or sheet that belongs to an event. */
export interface VendorSheet {
  /** Shows the step that the server asks for, once the guest is there to see it. Rejects when it can't. */
  handle(action: PaymentAction): Promise<void>;
  hide(isPaid: boolean): void;
  /** Closes what a bank's page has left behind that came to nothing. */
  clearAway(): void;
}

export interface VendorError {
  message: string;
  errorCode: string;
}

export interface CheckoutConfig {
  environment: string;
  clientKey: string;
  countryCode: string;
  /** As "fr-FR". */
  locale: string;
  amount?: { currency: string; value: number };
}

export interface VendorEvents {
  /** The guest has chosen and filled in; the data go to the server as they are. */
  onSubmit: (data: VendorData, sheet: VendorSheet) => void;
  /** A step, or the way back from a bank's page, has brought something for the server. */
  onAdditionalDetails: (data: unknown, sheet: VendorSheet) => void;
  onError: (error: VendorError, sheet: VendorSheet) => void;
}

/** Opens a method by its type, once the guest is there to see it. Rejects when it can't. */
export type OpenMethod = (type: string) => Promise<VendorSheet>;

export interface CheckoutVendorProps extends VendorEvents {
  config: CheckoutConfig;
  methods: readonly PaymentMethod[];
  children: (open: OpenMethod) => ReactNode;
}
