/** Screens that tell by themselves what becomes of an order. While one is in sight, nobody else tells it. */
import type { Stay } from "@/stores/useOpenOrdersStore";

import type { watchHours } from "../../checkout/lapse";
import { isSameStay } from "./openOrders";
import type { Order } from "./outcome";

export interface TellingScreen {
  /** Nothing as long as there is no order. */
  getBookingUuid: () => string | undefined;
  /** Of a checkout, which has no use for a second booking of its stay: the one that stands takes its place. */
  stay?: Stay;
  showInstead?: (order: Order) => void;
  /** Of a checkout, whose hours can end while it lies open. */
  hours?: ReturnType<typeof watchHours>;
}

const inSight = new Set<TellingScreen>();

/** Returns what ends it. */
export function putInSight(screen: TellingScreen): () => void {
  inSight.add(screen);
  return () => void inSight.delete(screen);
}

export const findScreenOf = (bookingUuid: string): TellingScreen | undefined =>
  [...inSight].find((screen) => screen.getBookingUuid() === bookingUuid);

export const isInSight = (bookingUuid: string): boolean => findScreenOf(bookingUuid) !== undefined;

export const findCheckoutOf = ({ stay }: Order): TellingScreen | undefined =>
  [...inSight].find((screen) => isSameStay(screen.stay, stay));
