/** Accounts for earlier orders before another one goes on. */
import type { OpenOrder } from "@/stores/useOpenOrdersStore";

import type { Attempts } from "./createAttempts";
import type { Follow } from "./createFollowing";
import { isOfSameStay, isStale, mayBeAtWork, openOrders } from "./openOrders";
import type { Known, Order, Outcome } from "./outcome";
import { PaymentRefusal, PaymentUnclear } from "./PaymentRefusal";

interface Earlier {
  known: Known;
  open: OpenOrder;
  isSame: boolean;
  /** By now every bank has decided. */
  isOld: boolean;
}

const lead = ({ open }: Earlier): Outcome => ({ kind: "booked", order: open });
const fail = ({ known, isSame }: Earlier): Outcome => ({
  kind: "failed",
  failure: "failure" in known ? known.failure : new PaymentUnclear(),
  mayStand: known.standing !== "refused" && isSame,
});
/** Its stay is paid by another order. */
export const refuseSecond = (): Outcome => ({
  kind: "failed",
  failure: new PaymentRefusal("error.booking.payment_already_authorized"),
  mayStand: true,
});
const close = (): Outcome => ({ kind: "closed" });
const holdUp = ({ known }: Earlier): Outcome =>
  known.standing === "refused" ? { kind: "heldUp", refused: known } : { kind: "heldUp" };

type Rule = [
  Known["standing"],
  "same stay" | "other stay",
  "always" | "for a day",
  (earlier: Earlier) => Outcome,
];

/** What holds up an order, of the same stay or another one, and for how long. The first that is found decides. */
const OBSTACLES: readonly Rule[] = [
  ["booked", "same stay", "always", lead],
  // The guest enters its code first.
  ["awaitsCode", "same stay", "always", lead],
  ["refused", "other stay", "always", holdUp],
  ["booked", "other stay", "always", holdUp],
  ["unclear", "same stay", "for a day", fail],
  ["refused", "same stay", "always", fail],
  ["closed", "same stay", "always", close],
  ["closed", "other stay", "always", close],
  ["unclear", "other stay", "for a day", fail],
  ["hidden", "same stay", "for a day", fail],
  ["authorized", "same stay", "always", refuseSecond],
];

/** What earlier orders mean for one that is to go on. */
async function findEarlier(follow: Follow, order: Order, before: readonly OpenOrder[]): Promise<Outcome> {
  const all = await Promise.all(
    before.map(async (kept): Promise<Earlier> => {
      const known = await follow(kept);
      // Of what an earlier version kept, the stay is known since the booking was read.
      const open = openOrders.find(kept.bookingUuid) ?? kept;
      const isOld = open.bookingUuid !== order.bookingUuid && isStale(open) && !mayBeAtWork(open);
      return { known, open, isSame: isOfSameStay(order, open), isOld };
    }),
  );
  for (const [standing, whose, duration, toOutcome] of OBSTACLES) {
    const obstacle = all.find(
      ({ known, isSame, isOld }) =>
        known.standing === standing &&
        isSame === (whose === "same stay") &&
        !(isOld && duration === "for a day"),
    );
    if (obstacle) return toOutcome(obstacle);
  }
  for (const { open, known, isSame } of all) {
    // Whoever never got an answer to another stay is told before it is forgotten.
    const isNews = open.isUnanswered && !isSame;
    if (known.standing === "over" && !isNews) openOrders.drop(open.bookingUuid);
  }
  return { kind: "clear" };
}

/**
 * Goes on with an order as soon as the earlier ones are accounted for: where money is taken all, else those of its stay.
 * `goOn` is called in the same moment, so that of two checkouts that wait only one goes on.
 */
export const createAfterEarlier =
  ({ countRequests }: Pick<Attempts, "countRequests">, follow: Follow) =>
  async (order: Order, { isFree }: { isFree: boolean }, goOn: () => Promise<Outcome>): Promise<Outcome> => {
    for (;;) {
      const count = countRequests();
      const before = openOrders
        .listBefore(order)
        .filter((open) => !isFree || !open.stay || isOfSameStay(order, open));
      const earlier = await findEarlier(follow, order, before);
      if (earlier.kind !== "clear") return earlier;
      // Another checkout may have sent off its order meanwhile.
      if (countRequests() === count) return goOn();
    }
  };
