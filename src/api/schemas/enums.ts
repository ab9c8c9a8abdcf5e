/** The codes that both APIs use, free of any run-time dependency so that screens can compare with them. */

/* eslint-disable @typescript-eslint/no-redeclare -- each enumeration is a table of values and a type of one name */

type ValueOf<T> = T[keyof T];

/** The two commercial lines under which an offer, a hotel page or a booking is shown. */
export const ParentOfferType = {
  /** Rooms by the day, and day passes. */
  ZELMOR: "zelmor",
  /** All-inclusive experiences. */
  LUMIVALE: "lumivale",
} as const;
export type ParentOfferType = ValueOf<typeof ParentOfferType>;

/** What is being sold, as bookings and the tunnel carry it. */
export const CommercialType = {
  ZELMOR: "zelmor",
  DAYPASS: "daypass",
  /** The same, by the API's own description of a booking. */
  DAY_ACCESS: "dayaccess",
} as const;
export type CommercialType = ValueOf<typeof CommercialType>;

export const OfferType = {
  ZELMOR_DAY: "zelmor.day",
  ZELMOR_EARLY: "zelmor.early",
  ZELMOR_LATE_BREAK: "zelmor.late_break",
} as const;
export type OfferType = ValueOf<typeof OfferType>;

/** Early and late-break offers count as day offers. */
export const OfferTypes: Readonly<Record<OfferType, { id: OfferType; parent: ParentOfferType }>> = {
  "zelmor.day": { id: OfferType.ZELMOR_DAY, parent: ParentOfferType.ZELMOR },
  "zelmor.early": { id: OfferType.ZELMOR_DAY, parent: ParentOfferType.ZELMOR },
  "zelmor.late_break": { id: OfferType.ZELMOR_DAY, parent: ParentOfferType.ZELMOR },
};

/** Who takes the guest's payment or card guarantee. */
export const PaymentProviderType = {
  HOTEL: "hotel",
  PCI_BOOKING: "pci-booking",
  STRIPE_CONNECT: "stripe-connect",
  STRIPE_ISSUING: "stripe-issuing",
  ADYEN: "adyen",
} as const;
export type PaymentProviderType = ValueOf<typeof PaymentProviderType>;

/** Who collects the booking fees, as far as screens tell it apart; records may also say "hotel". */
export const BookingFeesCollectionType = {
  ZELMOR: "zelmor",
  NONE: "none",
} as const;
export type BookingFeesCollectionType = ValueOf<typeof BookingFeesCollectionType>;

/** Every state of a booking. */
export const TUNNEL_BOOKING_MARKINGS = [
  "in-progress",
  "confirmed-awaiting-payment-capture",
  "confirmed",
  "customer-verification-requested",
  "created",
  "abandoned",
  "customer-credit-card-requested",
  "customer-credit-card-tokenized",
  "customer-payment-requested",
  "customer-payment-authorized",
  "confirmed-duplicate",
  "hotel-confirmation-requested",
  "refused",
  "cancelled",
  "cancelled-reallocation",
  "cancelled-fastcom",
  "cancelled-non-chargeable",
  "cancelled-changed-date",
  "cancelled-changed-offer",
  "automatically-cancelled",
  "not-shown",
  "not-shown-all",
  "not-shown-definitive",
  "not-shown-disputed",
  "not-shown-disputed-lost",
  "booked-out",
  "non-chargeable",
  "cancelled-all",
] as const;
