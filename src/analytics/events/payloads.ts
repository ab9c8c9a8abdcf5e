/** What the events with parameters carry, in the order in which it is sent. */
import type { AddonDTO } from "@/api/schemas/addons";

/** The HTTP status; absent when no answer arrived. */
export interface Failure {
  statusCode?: number;
}

export interface PopularDestination {
  /** Its slug. */
  destination: string;
}

export interface ProfileEdit extends Failure {
  values: { firstName: string; lastName: string; phoneNumber?: string | null };
}

/** The address that was used, or why it failed. */
export type LoginAttempt = { emailAddress: string } | Failure;

/** The form without its password. */
export interface Registration extends Failure {
  email: string;
  firstname: string;
  lastname: string;
  phoneNumber: string;
  newsletterStatus: boolean;
}

/** The booking that a guest without an account found, or why none was found. */
export type BookingLookup =
  | {
      bookingNumber: string;
      email: string;
      phoneNumber: string;
      customerUid: number | string;
      reservationStatus: string;
      hotelId?: number;
      offerId: string;
      bookingDate: string;
      checkinTime: string | null;
      checkoutTime: string;
    }
  | Failure;

export interface BookingView {
  bookingNumber: string;
  reservationStatus?: string;
  offerType?: string;
  bookingDate: string;
  checkinTime: string;
  checkoutTime: string;
}

export interface HotelPageView {
  hotelId: number;
  hotelName: string;
  isPrepayment: boolean;
  selectedDate: string;
  resultCount?: number;
  distinctTimeslotsCount?: number;
  reviewCount: number;
  avgRating?: number;
}

interface ChosenOffer {
  hotelId: number;
  hotelName: string;
  isPrepayment: boolean;
  /** "yyyy-MM-dd" */
  selectedDate: string;
  offerId: string;
  /** As the guest reads it, with its currency. */
  price: string;
  packagedAddons: AddonDTO[];
}

export type CheckoutStart = ChosenOffer;
export type AddonsView = ChosenOffer & { hotelCountryCode: string };
