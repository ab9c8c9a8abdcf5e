/** What a guest is told when an order can't be made, and what the services hear of it. */
import { createTaggingPlan } from "@/analytics/marketing/useTaggingPlan";
import { describeBookingFailure, describeFailure } from "@/errors/describeFailure";
import { getZelmorErrorCode } from "@/errors/getZelmorErrorCode";
import { getErrorDetail } from "@/errors/httpFailures";
import { getRefusalText } from "@/i18n/serverTexts";
import { getTunnelCommercialType } from "@/stores/useTunnelStore";

/** Says nothing of its own: the server's `detail` knows more. */
const ORDER_STATE = "13008";
/** Says all there is to say. */
const TOO_MANY_BOOKINGS = "error.booking.too_much_booking_on_single_date";

export interface OrderRefusal {
  /** The text of the refusal's business code. */
  codeText?: string;
  /** The server's own words, or the general ones where it has none and no code either. */
  detailText?: string;
}

export function getOrderRefusal(error: unknown, offerName: string): OrderRefusal {
  const refusal = getZelmorErrorCode(error);
  const detail = getErrorDetail(error);
  const hasText =
    refusal && refusal.errorTag.additionalData.errorCode !== ORDER_STATE && detail !== TOO_MANY_BOOKINGS;
  if (hasText) {
    return {
      codeText: describeBookingFailure(error).title,
      detailText: detail && getRefusalText(detail, offerName),
    };
  }
  const text = getRefusalText(detail, offerName);
  return { detailText: describeFailure(error, { refused: text, server: text }).brief };
}

/** Only refusals with a business code are told. */
export function reportOrderRefusal(error: unknown): void {
  const refusal = getZelmorErrorCode(error);
  if (!refusal) return;
  void createTaggingPlan().sendErrorTag(() => ({
    ...refusal.errorTag,
    commercial_type: getTunnelCommercialType(),
  }));
}
