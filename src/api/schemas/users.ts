import { z } from "zod";

import { TunnelBookingDTOSchema } from "./booking";
import { FavoriteDTOSchema } from "./favorites";
import { PaginationSchema } from "./values";

const newsletterSubscription = z.object({ email: z.string(), subscribedToNewsletter: z.boolean() });

const reservationStats = z.object({
  reservationCount: z.number(),
  confirmedReservationCount: z.number(),
  consumedReservationCount: z.number(),
  cancelledReservationCount: z.number(),
  notShownReservationCount: z.number(),
  customerLifeTimeValue: z.number(),
});

const looseReservationStats = z.object({
  reservationCount: z.number().nullish(),
  confirmedReservationCount: z.number().nullish(),
  consumedReservationCount: z.number().nullish(),
  cancelledReservationCount: z.number().nullish(),
  notShownReservationCount: z.number().nullish(),
  customerLifeTimeValue: z.number().nullish(),
});

/** The customer in its loosest form, which the answers below narrow. */
export const CustomerDTOSchema = z.object({
  /** The {id} of the user paths. */
  id: z.number(),
  email: z.string(),
  firstName: z.string(),
  lastName: z.string(),
  newsletterSubscription: newsletterSubscription.nullish(),
  customerReservationStats: looseReservationStats.nullish(),
  /** The account inside the credentials, and the customer of a guest's order. */
  accountId: z.string(),
  countryCode: z.string(),
  phoneNumber: z.string().nullish(),
  internationalPhoneNumberE164Format: z.string().nullish(),
  languageCode: z.string(),
  registered: z.boolean(),
  favoriteHotelsIds: z.array(z.number()).nullish(),
  registeredAt: z.string().nullish(),
  /** Only sign-in answers with it. */
  displayNoShowReminder: z.boolean().optional(),
});
export type CustomerDTO = z.infer<typeof CustomerDTOSchema>;

const profile = CustomerDTOSchema.extend({ registeredAt: z.string() }).omit({ displayNoShowReminder: true });

/** The counters that come with sign-in and profile. */
export const CustomerDataLayerSchema = z.object({
  user_type: z.literal("customer"),
  customer_type: z.enum(["repeat", "new"]),
  bookingCount: z.number().nullish(),
  bookingConfirmedCount: z.number().nullish(),
  bookingConsumedCount: z.number().nullish(),
  bookingCancelledCount: z.number().nullish(),
  bookingNotShownCount: z.number().nullish(),
  favoriteHotelsCount: z.number().nullish(),
  comingReservationsCount: z.number().nullish(),
});
export type CustomerDataLayer = z.infer<typeof CustomerDataLayerSchema>;

export const LoginUserOutputSchema = z.object({
  apiToken: z.string(),
  customer: CustomerDTOSchema.extend({
    registeredAt: z.string(),
    customerReservationStats: reservationStats.nullish(),
  }),
  dataLayer: CustomerDataLayerSchema,
});
export type LoginUserOutput = z.infer<typeof LoginUserOutputSchema>;

export const MeOutputSchema = z.object({ customer: profile, dataLayer: CustomerDataLayerSchema });
export type MeOutput = z.infer<typeof MeOutputSchema>;

export const RegisterAnonymousUserOutputSchema = CustomerDTOSchema.extend({
  newsletterSubscription: newsletterSubscription.nullable(),
}).omit({ displayNoShowReminder: true });
export type RegisterAnonymousUserOutput = z.infer<typeof RegisterAnonymousUserOutputSchema>;

export const RegisterUserOutputSchema = profile.extend({
  newsletterSubscription: newsletterSubscription.nullable(),
  customerReservationStats: reservationStats.nullish(),
});
export type RegisterUserOutput = z.infer<typeof RegisterUserOutputSchema>;

export const UpdateUserOutputSchema = profile;
export type UpdateUserOutput = z.infer<typeof UpdateUserOutputSchema>;

export const ResetUserPasswordOutputSchema = z.object({ email: z.string() });
export type ResetUserPasswordOutput = z.infer<typeof ResetUserPasswordOutputSchema>;

export const CheckActiveUserBookingOutputSchema = z.object({ has_future_bookings: z.boolean() });
export type CheckActiveUserBookingOutput = z.infer<typeof CheckActiveUserBookingOutputSchema>;

export const ListUserFavoritesOutputSchema = z.object({
  hotels: z.array(FavoriteDTOSchema),
  pagination: PaginationSchema.optional(),
});
export type ListUserFavoritesOutput = z.infer<typeof ListUserFavoritesOutputSchema>;

export const ListOfflineUserFavoritesOutputSchema = ListUserFavoritesOutputSchema;
export type ListOfflineUserFavoritesOutput = ListUserFavoritesOutput;

export const ListUserBookingsOutputSchema = z.object({
  bookings: z.array(TunnelBookingDTOSchema).nullish(),
  pagination: PaginationSchema,
});
export type ListUserBookingsOutput = z.infer<typeof ListUserBookingsOutputSchema>;

/** The favourite hotels that remain. */
export const RemoveUserFavoriteOutputSchema = z.array(z.number());
export type RemoveUserFavoriteOutput = z.infer<typeof RemoveUserFavoriteOutputSchema>;
