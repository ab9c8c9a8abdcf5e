/** Everything the back end remembers. It lives in memory, starts from the seed and goes back to it on a reset. */
import { Accounts } from "./accounts/accounts";
import type { Charge } from "./orders/charges";
import { Orders } from "./orders/orders";
import { Outbox } from "./outbox";

export interface BackendState {
  readonly accounts: Accounts;
  readonly orders: Orders;
  readonly outbox: Outbox;
  /** Oldest first. */
  readonly charges: Charge[];
  readonly giftCards: Map<string, { uuid: string; isPaid: boolean }>;
}

export function emptyState(): BackendState {
  return {
    accounts: new Accounts(),
    orders: new Orders(),
    outbox: new Outbox(),
    charges: [],
    giftCards: new Map(),
  };
}
