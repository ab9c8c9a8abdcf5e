/** Screens that tell by themselves what becomes of an order. While one is in sight, nobody else tells it. */
import type { Stay } from "@/stores/useOpenOrdersStore";

import { isSameStay } from "./openOrders";
import type { Order } from "./outcome";

export interface TellingScreen {
  /** Nothing as long as there is no order. */
  getBookingUuid: () => string | undefined;
  /** Of a checkout, which has no use for a second booking of its stay: the one that stands takes its place. */
  stay?: Stay;
  showInstead?: (order: Order) => void;
}

const inSight = new Set<TellingScreen>();

/** Returns what ends it. */
export function putInSight(screen: TellingScreen): () => void {
  inSight.add(screen);
  return () => void inSight.delete(screen);
}

export const isInSight = (bookingUuid: string): boolean =>
  [...inSight].some((screen) => screen.getBookingUuid() === bookingUuid);

export const findCheckoutOf = ({ stay }: Order): TellingScreen | undefined =>
  [...inSight].find((screen) => isSameStay(screen.stay, stay));
