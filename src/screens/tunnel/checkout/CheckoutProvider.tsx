import { useIsFocused } from "expo-router";
import { createContext, use, useEffect, useState, type ReactNode } from "react";
import { useStore } from "zustand";

import { useIsAuthHydrated } from "@/hooks";
import { useAuthStore } from "@/stores/useAuthStore";
import type { TunnelContext } from "@/stores/useTunnelStore";

import type { CheckoutState } from "./checkoutState";
import { createCheckout, type Checkout } from "./createCheckout";

const CheckoutContext = createContext<Checkout | null>(null);

interface CheckoutProviderProps {
  /** The offer; a later one changes nothing here. */
  context: TunnelContext;
  children: ReactNode;
}

/** One checkout for as long as its screen is open. */
export function CheckoutProvider({ context, children }: CheckoutProviderProps) {
  const [checkout] = useState(() => createCheckout(context));
  const isFocused = useIsFocused();
  const isSessionKnown = useIsAuthHydrated();
  const session = useAuthStore((state) => state.data?.tokenBase64 ?? null);
  const token = isSessionKnown ? session : undefined;

  useEffect(() => checkout.open(), [checkout]);
  useEffect(() => checkout.follow({ isFocused, token }), [checkout, isFocused, token]);

  return <CheckoutContext value={checkout}>{children}</CheckoutContext>;
}

/** The checkout itself: its offer, and what can be done. */
export function useCheckout(): Checkout {
  const checkout = use(CheckoutContext);
  if (!checkout) throw new Error("Outside a checkout");
  return checkout;
}

/** What the checkout holds; draws again only when that changes. */
export function useCheckoutState<Value>(select: (state: CheckoutState) => Value): Value {
  return useStore(useCheckout(), select);
}
