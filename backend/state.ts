/** Everything the back end remembers. It lives in memory, starts from the seed and goes back to it on a reset. */
import { Accounts } from "./accounts/accounts";
import { Orders } from "./orders/orders";
import { Outbox } from "./outbox";

export interface BackendState {
  readonly accounts: Accounts;
  readonly orders: Orders;
  readonly outbox: Outbox;
  readonly giftCards: Map<string, { uuid: string; isPaid: boolean }>;
}

export function emptyState(): BackendState {
  return { accounts: new Accounts(), orders: new Orders(), outbox: new Outbox(), giftCards: new Map() };
}
