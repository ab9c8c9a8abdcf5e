import { isSureRefusal } from "@/errors/getFailureKind";
import type { Stay } from "@/stores/useOpenOrdersStore";

/** Vendor or server said no: nothing was paid. */
export class PaymentRefusal extends Error {
  /** The guest reads of it in another place than the form. */
  isToldElsewhere = false;
  /** Said by a server that may book all the same: it is in trouble, or its vendor has told it first. */
  isDoubtful = false;
  /** The server's answer, where it says more than the reason. */
  answer?: unknown;

  /** A message id, or anything else that the server gave as its reason. */
  constructor(readonly reason?: string) {
    super("The payment was refused");
    this.name = "PaymentRefusal";
  }
}

/** What the server has answered, as far as anybody knows it. */
export const getAnswer = (failure: unknown): unknown =>
  (failure instanceof PaymentRefusal && failure.answer) || failure;

/** The server's own no to a payment, or its vendor's last word: it is over, whatever its booking says later. */
export class FinalRefusal extends PaymentRefusal {}

/** Nobody can tell whether the guest has paid, so nothing more may be charged. */
export class PaymentUnclear extends Error {
  /** @param otherStay the one that is meant, where the guest is paying for another */
  constructor(readonly otherStay?: Stay) {
    super("Nobody can tell whether the booking stands");
    this.name = "PaymentUnclear";
  }
}

/** Somebody said no, and the request isn't under way any more. */
export const isRefusal = (error: unknown): boolean => error instanceof PaymentRefusal || isSureRefusal(error);
