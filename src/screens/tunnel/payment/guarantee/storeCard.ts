import { isHttpFailure } from "@/api/clients";
import type { pciBookingCheckout } from "@/api/orders/pciBookingCheckout";
import { captureSentryError } from "@/errors/captureSentryError";

import type { Attempt, AttemptEnd } from "../record/createPayments";
import { PaymentRefusal } from "../record/PaymentRefusal";
import type { CardEntry } from "./cardEntryPage";

type StoredCard = Extract<CardEntry, { kind: "stored" }>;

/** A token moves no money: any answer but a good one refuses it, and the guest enters a card again. */
function toRefusal(error: unknown): unknown {
  if (!isHttpFailure(error) || !error.response) return error;
  const { message } = Object(error.response.data) as { message?: unknown };
  if (typeof message === "string") return new PaymentRefusal(message);
  const isFault = error.response.status === 500;
  return new PaymentRefusal(isFault ? "tunnel.information.modal.error.title" : undefined);
}

export async function storeCard(
  checkout: typeof pciBookingCheckout,
  bookingUuid: string,
  { pciToken, cardType }: StoredCard,
  { finish }: Attempt,
): Promise<AttemptEnd> {
  return finish(async () => {
    try {
      await checkout({ bookingUuid, data: { pciToken, cardType } });
    } catch (error) {
      captureSentryError(error, "Error while processing PCI booking");
      throw toRefusal(error);
    }
    return "paid";
  });
}
