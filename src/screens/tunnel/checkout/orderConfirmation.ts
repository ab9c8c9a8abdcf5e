import type { TunnelBookingDTO } from "@/api/schemas/booking";
import { CONFIRMED_MARKINGS } from "@/constants/bookingMarkings";
import { getFailureKind } from "@/errors/getFailureKind";
import { getZelmorErrorCode } from "@/errors/getZelmorErrorCode";

/** "Already confirmed": that is what was asked for. */
const ALREADY_CONFIRMED = "17002";

export const isAlreadyConfirmed = (error: unknown): boolean =>
  getZelmorErrorCode(error)?.errorTag.additionalData.errorCode === ALREADY_CONFIRMED;

/**
 * Confirms one order. An answer that doesn't come may have confirmed it all the same: then the order is read before it is
 * confirmed again, so that nobody is told of a failure who has a booking.
 */
export function createOrderConfirmation(
  readOrder: () => Promise<TunnelBookingDTO>,
  /** A payment of the order has begun, and nobody has seen its outcome. */
  isPaymentOpen: () => boolean = () => false,
) {
  let isUnsure = false;
  return {
    /** Whether an earlier attempt went through after all. Rejects while that can't be told. */
    async wasConfirmed(): Promise<boolean> {
      if (!isUnsure && !isPaymentOpen()) return false;
      const { marking } = await readOrder();
      isUnsure = false;
      return CONFIRMED_MARKINGS.includes(marking);
    },

    async confirm(send: () => Promise<unknown>): Promise<void> {
      try {
        await send();
      } catch (error) {
        if (isAlreadyConfirmed(error)) return;
        isUnsure = getFailureKind(error) !== "refused";
        throw error;
      }
    },
  };
}

export type OrderConfirmation = ReturnType<typeof createOrderConfirmation>;
