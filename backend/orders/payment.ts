import type { PaymentProviderType } from "@/api/schemas/enums";

import type { SoldOffer } from "./soldOffer";

export interface PaymentRoute {
  provider: PaymentProviderType;
  online: "none" | "pci" | "stripe" | "adyen";
}

/** Who takes the payment of an offer, and in which form the checkout asks for what is due online. */
export function paymentRoute({ policy, onlineProvider }: SoldOffer, dueOnline: number): PaymentRoute {
  if (policy.paymentType === "credit-card-tokenization") return { provider: "pci-booking", online: "pci" };
  const vendor = onlineProvider === "adyen" ? "adyen" : "stripe";
  const online = dueOnline > 0 ? vendor : "none";
  return { provider: policy.paymentType === "at-the-hotel" ? "hotel" : onlineProvider, online };
}
