/** What a card says of cancelling and paying: two lines at most. */
import type { HotelCardDTO } from "@/api/schemas/hotelCard";
import type { IconName } from "@/design-system/icons/registry";
import type { ColorToken } from "@/design-system/theme/tokens";
import type { MessageId } from "@/i18n/messages/en";

export interface Reinsurance {
  icon: IconName;
  color: ColorToken;
  id: MessageId;
  /** The text names the booking fees. */
  hasPrice?: boolean;
}

export type ReassuringHotel = Pick<
  HotelCardDTO,
  "searchContextPrepaymentType" | "bookingFeesCollector" | "pricingInformation"
>;

const line = (icon: IconName, color: ColorToken, id: MessageId, hasPrice?: boolean): Reinsurance => ({
  icon,
  color,
  id,
  hasPrice,
});

const CANCELLABLE = line("reassurance", "smartBlue", "hotel-card.label-free-cancellation");
const PAY_AT_HOTEL = line("hotel", "smartBlue", "common.no.online.payment");
const PAY_ONLINE = line("credit-card", "smartBlue", "hotel.zelmor.reassurance.payOnline");

export function getReinsurances(hotel: ReassuringHotel): Reinsurance[] {
  switch (hotel.searchContextPrepaymentType) {
    case "none":
      return [line("reassurance", "smartBlue", "common.freeCancellation.full"), PAY_AT_HOTEL];
    case "full":
      return [line("circle-info", "shadowBlack", "hotel.offerCard.reassurance.nonRefundable"), PAY_ONLINE];
    case "partial":
      if (hotel.bookingFeesCollector !== "zelmor") {
        // A hotel without fees only holds the guest's card until the stay.
        const hasNoFees = hotel.pricingInformation?.maximumBookingFees?.amount === 0;
        return [CANCELLABLE, hasNoFees ? PAY_AT_HOTEL : PAY_ONLINE];
      }
      // Nothing to prepay after all, so neither line would be true.
      if (!hotel.pricingInformation?.maximumBookingFees?.amount) return [];
      return [
        line("reassurance", "smartBlue", "common.freeCancellation.withoutPrepayment"),
        line("credit-card", "shadowBlack", "rate-plan-card.label-prepaid", true),
      ];
    default:
      // The server may leave the type out.
      return hotel.pricingInformation?.maximumBookingFees
        ? [CANCELLABLE, line("credit-card", "shadowBlack", "hotel-card.label-prepayment", true)]
        : [CANCELLABLE];
  }
}
