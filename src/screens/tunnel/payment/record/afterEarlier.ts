/** Accounts for earlier orders before another one goes on. */
import type { OpenOrder } from "@/stores/useOpenOrdersStore";

import type { Follow } from "./createFollowing";
import { isSameStay, isStale, openOrders } from "./openOrders";
import { SentAgain, type Order, type Outcome } from "./outcome";
import { isRefusal, PaymentRefusal, PaymentUnclear } from "./PaymentRefusal";
import type { Found } from "./readOrder";

/** "unclear": nobody can tell yet, because of the failure. */
type Known = (Found & { failure?: undefined }) | { standing: "unclear"; failure: unknown };

const isOfSameStay = (order: Order, other: Order): boolean =>
  order.bookingUuid === other.bookingUuid || isSameStay(order.stay, other.stay);

/** @param isSame the order of which nobody can tell is of the same stay */
function toObstacle(failure: unknown, isSame: boolean): Outcome {
  const outcome: Outcome = failure instanceof SentAgain ? failure.outcome : { kind: "failed", failure };
  if (outcome.kind !== "failed" || isRefusal(outcome.failure)) return outcome;
  return { ...outcome, mayStand: isSame };
}

/** By now every bank has decided: what can't be read any more holds up no other order. */
const isForgettable = (open: OpenOrder, { standing, failure }: Known): boolean =>
  isStale(open) && (standing === "hidden" || (standing === "unclear" && !(failure instanceof SentAgain)));

/** What earlier orders mean for one that is to go on. */
async function findEarlier(follow: Follow, order: Order, before: readonly OpenOrder[]): Promise<Outcome> {
  const all = await Promise.all(
    before.map(async (open) => {
      const known: Known = await follow(open).catch((failure: unknown): Known => ({
        standing: "unclear",
        failure,
      }));
      // Of what an earlier version kept it is known since the booking was read.
      const { stay } = openOrders.find(open.bookingUuid) ?? open;
      return { known, open, isSame: isOfSameStay(order, { ...open, stay }) };
    }),
  );
  const found = all.filter(
    ({ known, open }) => open.bookingUuid === order.bookingUuid || !isForgettable(open, known),
  );
  const find = (wanted: Known["standing"], wantsSame: boolean) =>
    found.find(({ known, isSame }) => known.standing === wanted && isSame === wantsSame);

  // Where a paid one is confirmed by its code, the guest enters it first.
  const booked = find("booked", true) ?? find("awaitsCode", true);
  if (booked) return { kind: "booked", order: booked.open };
  for (const { known, isSame } of found) {
    const { failure } = known;
    if (!isSame && failure instanceof SentAgain && failure.refusal)
      return { kind: "heldUp", refused: failure };
  }
  if (find("booked", false)) return { kind: "heldUp" };
  const unclear = find("unclear", true) ?? find("unclear", false);
  if (unclear?.known.standing === "unclear") return toObstacle(unclear.known.failure, unclear.isSame);
  if (find("hidden", true)) return { kind: "failed", failure: new PaymentUnclear(), mayStand: true };
  if (find("authorized", true)) {
    const failure = new PaymentRefusal("error.booking.payment_already_authorized");
    return { kind: "failed", failure, mayStand: true };
  }
  for (const { open, known, isSame } of found) {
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
export async function afterEarlier(
  follow: Follow,
  order: Order,
  { isFree }: { isFree: boolean },
  goOn: () => Promise<Outcome>,
): Promise<Outcome> {
  const list = () =>
    openOrders.listBefore(order).filter((open) => !isFree || !open.stay || isOfSameStay(order, open));
  for (;;) {
    const before = list();
    const earlier = await findEarlier(follow, order, before);
    if (earlier.kind !== "clear") return earlier;
    // Another checkout may have sent off its order meanwhile.
    const isKnown = ({ bookingUuid, since }: OpenOrder) =>
      before.some((known) => known.bookingUuid === bookingUuid && known.since === since);
    if (list().every(isKnown)) return goOn();
  }
}
