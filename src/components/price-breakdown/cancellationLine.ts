import type { TunnelBookingDTO } from "@/api/schemas/booking";
import type { ColorToken } from "@/design-system/theme/tokens";
import { parseDate } from "@/i18n/dates";
import type { Formatter } from "@/i18n/formatter";
import { checkIfOfferHasBookingFees, getDescriptionByCancellationPolicy } from "@/services/offers/policies";

export interface CancellationLine {
  text: string;
  color: ColorToken;
}

type Booked = Pick<TunnelBookingDTO, "cancellationPolicy" | "paymentPolicy" | "breakdown"> & {
  offer: Pick<TunnelBookingDTO["offer"], "ratePlanPolicies">;
};

/** Until when, and whether at all, a booking is cancelled free of charge. */
export function getCancellationLine(booking: Booked, intl: Formatter): CancellationLine | undefined {
  const { type, limitDates } = booking.cancellationPolicy;
  const isFlexible = type === "flex-cancellation";
  const date = isFlexible ? formatLimitDate(limitDates?.[0], intl) : undefined;
  // Without its date the line has nothing to say.
  if (isFlexible && !date) return undefined;

  const hasFees = checkIfOfferHasBookingFees(
    booking.offer.ratePlanPolicies ?? [],
    booking.paymentPolicy.paymentType,
  );
  const id = getDescriptionByCancellationPolicy(type, hasFees, true);
  if (!id) return undefined;
  const text = intl.formatMessage({ id }, { date });
  const keepsPrepayment = isFlexible && !!booking.breakdown.bookingFees?.customerPrice?.amount;
  return {
    text: keepsPrepayment
      ? `${text} ${intl.formatMessage({ id: "tunnel.payment.reinsurance.list.1.without.prepayment.message" })}`
      : // Some texts are written over two lines.
        text.replace(/\s*\n\s*/g, " "),
    color: type === "none" ? "watermelon" : "smartBlue120",
  };
}

/** "14 June at 2 pm", "14 juin à 14h" */
function formatLimitDate(limit: string | undefined, intl: Formatter): string | undefined {
  const date = limit && parseDate(limit);
  if (!date) return undefined;
  const hourCycle = intl.locale.startsWith("en") ? "h12" : "h23";
  return intl
    .formatDate(date, { day: "numeric", month: "long", hour: "numeric", hourCycle })
    .replace(/\sh/, "h");
}
