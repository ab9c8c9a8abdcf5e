/**
 * The ways back from the pages of banks to which the checkout vendor leads. Its kit hears of one only while its own page is
 * open, the app of every one, in either order: what the kit doesn't take is left to the app. In memory alone, since it
 * finishes a payment.
 */
import { useOpenOrdersStore, type OpenOrder } from "@/stores/useOpenOrdersStore";

import { readQueryFields } from "./linkQuery";

export interface VendorReturn {
  /** Tells the server of the payment. */
  redirectResult: string;
  /** Those that had been sent off when it came: it belongs to one of them, and to none that is sent off later. */
  orders: Promise<readonly OpenOrder[]>;
}

/** By then the kit has told what it has heard. */
const KIT_TIME = 2000;

const kept = new Map<string, VendorReturn>();
const taken = new Set<string>();
const listeners = new Set<() => void>();
let lastAt = 0;

export const vendorReturns = {
  keep(url: string): void {
    lastAt = Date.now();
    const redirectResult = readQueryFields(url).find(([name]) => name === "redirectResult")?.[1];
    if (!redirectResult || kept.has(redirectResult) || taken.has(redirectResult)) return;
    const orders = useOpenOrdersStore.whenLoaded.then(() => useOpenOrdersStore.getState().payments);
    kept.set(redirectResult, { redirectResult, orders });
    setTimeout(() => {
      if (kept.has(redirectResult)) for (const listener of listeners) listener();
    }, KIT_TIME);
  },

  /** The server knows it, or is about to be told by the vendor's form. */
  take(redirectResult: string): void {
    taken.add(redirectResult);
    kept.delete(redirectResult);
  },

  /** Those that nobody has taken, the latest first. */
  list: (): VendorReturn[] => [...kept.values()].reverse(),

  /** Whether the guest has come back by such a link, also by one that only the kit can read. */
  hasComeSince: (time: number): boolean => lastAt >= time,

  /** Tells of a result that the kit hasn't taken, until the returned function is called. */
  onLeft(listener: () => void): () => void {
    listeners.add(listener);
    return () => void listeners.delete(listener);
  },
};
