import { someOffer } from "../backend/testing/someOffer";
import { bookStay } from "./bookStay";
import type { Journey } from "./journey";

/** A request of noor's, whose hotel agrees when asked to. */
export async function requestStay(it: Pick<Journey, "address" | "now">) {
  const offer = someOffer({
    now: it.now(),
    hotel: ({ isOnRequest, feesCollector }) => isOnRequest && !feesCollector,
    policy: ({ paymentType }) => paymentType === "at-the-hotel",
  });
  const { bookingUuid, bookingReference } = await bookStay(it, offer);
  const accept = () =>
    fetch(`${it.address}/_dev/requests/${bookingReference}`, {
      method: "POST",
      headers: { "content-type": "application/json" },
      body: JSON.stringify({ isAccepted: true }),
    });
  return { bookingUuid, accept };
}
