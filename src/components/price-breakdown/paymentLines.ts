/** Who takes which part of a booking's price, and when: the last lines of its price breakdown. */
import type { BreakdownPriceDTO, PriceBreakdown, TunnelBookingDTO } from "@/api/schemas/booking";
import { BookingFeesCollectionType, PaymentProviderType } from "@/api/schemas/enums";
import {
  getStanding,
  isBookingCancelled,
  isBookingConfirmed,
  isBookingPending,
  wasNeverCharged,
} from "@/constants/bookingMarkings";
import type { MessageId } from "@/i18n/messages/en";

/** Where the breakdown stands. */
export type DisplayLocation =
  "tunnelSummary" | "tunnelConfirmation" | "reservationDetail" | "addonsPostBooking";

export type PaymentLineKind =
  | "atTheHotel"
  /** To pay online now, or paid. */
  | "online"
  /** What remains for the hotel where prices hold all taxes. */
  | "restAtTheHotel"
  /** A card is held as a guarantee. */
  | "cardGuarantee"
  /** The hotel charges that card itself. */
  | "managedByTheHotel";

export interface PaymentLine {
  kind: PaymentLineKind;
  label: MessageId;
  amount: BreakdownPriceDTO;
  /** The amount in the hotel's currency stands below the guest's. */
  hasHotelCurrency: boolean;
  /** A card guarantee needs a word of explanation where it covers the whole stay. */
  hasExplanation?: boolean;
}

type Booked = Pick<TunnelBookingDTO, "paymentPolicy" | "bookingPolicy" | "onlinePayment" | "marking">;

const AT_THE_HOTEL = "tunnel.summary.to.pay.at.the.hotel";

export function getPaymentLines(
  booking: Booked,
  breakdown: PriceBreakdown,
  displayLocation: DisplayLocation,
  areAllTaxesIncluded: boolean,
): PaymentLine[] {
  if (wasNeverCharged(booking)) return [];
  const { paymentProvider, paymentType } = booking.paymentPolicy ?? {};
  const isFeesOfBrand = booking.bookingPolicy?.bookingFeesCollection === BookingFeesCollectionType.ZELMOR;
  const isGuarantee = booking.onlinePayment?.type === "pci";
  const isGuaranteeProvider = paymentProvider === PaymentProviderType.PCI_BOOKING;
  const isPaidThere = paymentType === "at-the-hotel";
  const areOnlyFeesPrepaid = isGuarantee && isFeesOfBrand && !isPaidThere;
  // The hotel takes the price from the card at the booking; or it holds the card, and takes nothing before the stay.
  const isTakenByHotel = isGuaranteeProvider && !isFeesOfBrand && isPositive(breakdown.prepayable);
  const isCardOnlyHeld = isGuaranteeProvider && !isFeesOfBrand && !isTakenByHotel;
  // An order that nobody has paid reads the same wherever it is shown.
  const isDue = getStanding(booking.marking) === "unpaid";
  const label = getPaidOnlineLabel(isDue ? "tunnelSummary" : displayLocation, isFeesOfBrand && isGuarantee);

  const lines: [isShown: boolean, line: PaymentLine][] = [
    [
      !isGuarantee && (isBookingConfirmed(booking) || !isFeesOfBrand || isPaidThere),
      {
        kind: "atTheHotel",
        label: AT_THE_HOTEL,
        amount: breakdown.toBePaidAtTheHotel,
        hasHotelCurrency: true,
      },
    ],
    [
      isPositive(breakdown.prepayable) && !isGuaranteeProvider,
      { kind: "online", label, amount: breakdown.prepayable, hasHotelCurrency: true },
    ],
    [
      isPositive(breakdown.toBePaidAtTheHotel) &&
        ((isTakenByHotel && isGuarantee) ||
          (areAllTaxesIncluded &&
            (displayLocation === "tunnelSummary" || isBookingPending(booking)) &&
            isFeesOfBrand &&
            !areOnlyFeesPrepaid &&
            !isPaidThere)),
      {
        kind: "restAtTheHotel",
        label: AT_THE_HOTEL,
        amount: breakdown.toBePaidAtTheHotel,
        hasHotelCurrency: false,
      },
    ],
    [
      isGuaranteeProvider && !isCardOnlyHeld,
      {
        kind: "cardGuarantee",
        label,
        amount: isFeesOfBrand ? getFeesDue(breakdown) : breakdown.prepayable,
        hasHotelCurrency: true,
        hasExplanation: !areOnlyFeesPrepaid,
      },
    ],
    [
      areOnlyFeesPrepaid || (isCardOnlyHeld && isGuarantee),
      {
        kind: "managedByTheHotel",
        label: "tunnel.payment.reinsurance.derbysoft.2",
        amount: isCardOnlyHeld ? breakdown.total : breakdown.totalWithoutBookingFees,
        hasHotelCurrency: false,
      },
    ],
  ];
  const shown = lines.filter(([isShown]) => isShown).map(([, line]) => line);
  // Nobody takes anything for a stay that won't be; what was paid was paid.
  return isBookingCancelled(booking) ? shown.filter(({ kind }) => kind === "online") : shown;
}

const getAmount = (price: BreakdownPriceDTO | undefined) => price?.customerPrice?.amount ?? 0;

const isPositive = (price: BreakdownPriceDTO | undefined) => getAmount(price) > 0;

/** The brand's fees, or what a gift card has left of them. */
export function getFeesDue({ bookingFees, total }: PriceBreakdown): BreakdownPriceDTO {
  return total && getAmount(total) < getAmount(bookingFees) ? total : bookingFees;
}

function getPaidOnlineLabel(displayLocation: DisplayLocation, areFeesGuaranteed: boolean): MessageId {
  switch (displayLocation) {
    case "tunnelSummary":
      return areFeesGuaranteed
        ? "tunnel.payment.reinsurance.derbysoft.1"
        : "tunnel.summary.notice.to.pay.now";
    case "tunnelConfirmation":
      return "tunnel.summary.paid";
    case "reservationDetail":
    case "addonsPostBooking":
      return "account.booking.details.already.paid";
  }
}
