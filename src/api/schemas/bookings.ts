/** Answers around a booking that aren't the booking record itself. */
import { z } from "zod";

/** Nobody reads it: an answer means that the offer can be booked, a refusal is an error. */
export const CanBookOfferOutputSchema = z.object({ id: z.number(), uuid: z.string() });
export type CanBookOfferOutput = z.infer<typeof CanBookOfferOutputSchema>;

/** A booking found by its reference, without an account. */
export const BookingDTOSchema = z.object({
  offerId: z.string(),
  offerCheckinDate: z.string(),
  offerTimeslot: z.object({ start: z.string(), end: z.string() }),
  bookingUuid: z.string(),
  bookingRef: z.string(),
  bookingArrivalTime: z.string().nullable(),
  customerId: z.number(),
  customerEmail: z.string(),
  customerPhoneNumber: z.string(),
  bookingStatus: z.enum([
    "order.marking.confirmed",
    "order.marking.created",
    "order.marking.abandoned",
    "order.marking.in_progress",
    "order.marking.cancelled",
  ]),
  hotelId: z.number().optional(),
});
export type BookingDTO = z.infer<typeof BookingDTOSchema>;

export const GetBookingToCancelOfflineOutputSchema = BookingDTOSchema;
export type GetBookingToCancelOfflineOutput = BookingDTO;

export const GetBookingToCancelOnlineOutputSchema = z.object({ bookingUuid: z.string() });
export type GetBookingToCancelOnlineOutput = z.infer<typeof GetBookingToCancelOnlineOutputSchema>;

export const GetPciBookingCardEntryFormUrlOutputSchema = z.object({ cardEntryFormUrl: z.string() });
export type GetPciBookingCardEntryFormUrlOutput = z.infer<typeof GetPciBookingCardEntryFormUrlOutputSchema>;

/** The invitation to review a stay. */
export const ReservationReviewDTOSchema = z.object({
  bookingUuid: z.string(),
  hotelId: z.number(),
  hotelSlug: z.string(),
  hotelName: z.string(),
  /** Path on the static content host. */
  hotelPhoto: z.string(),
  hotelCity: z.string(),
  hotelStarRating: z.number(),
  hotelAverageRating: z.number().optional(),
  bookingCreationDate: z.string(),
  bookingOfferName: z.string().optional(),
  bookingGuestFirstName: z.string(),
  bookingGuestLastName: z.string(),
  bookingGuestEmail: z.string(),
  /** The guest has said already whether they recommend the brand. */
  hasCustomerPromoterScore: z.boolean(),
});
export type ReservationReviewDTO = z.infer<typeof ReservationReviewDTOSchema>;

/** One category of the add-on catalogue; a group has no `parent_id`. */
export const AddonListItemDTOSchema = z.object({
  id: z.number(),
  parent_id: z.number().nullable(),
  name: z.string(),
  icon: z.string(),
});
export type AddonListItemDTO = z.infer<typeof AddonListItemDTOSchema>;
