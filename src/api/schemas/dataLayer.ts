import { z } from "zod";

/** Analytics product fields that the server works out for a hotel or an offer. */
export const DataLayerDTOSchema = z.object({
  name: z.string(),
  id: z.number(),
  price: z.number(),
  brand: z.string(),
  category: z.string(),
  variant: z.string(),
  coupon: z.string(),
  list: z.unknown().optional(),
  product_facilities_list: z.string(),
  product_time_slot: z.string(),
  product_time_checkin: z.string(),
  product_time_checkout: z.string(),
  product_time_booking_window: z.string(),
  product_offer_type: z.string(),
  hotel_facilities_list: z.string(),
  hotel_country: z.string(),
  hotel_interest_zone: z.string(),
  quantity: z.union([z.number(), z.string()]),
});
export type DataLayerDTO = z.infer<typeof DataLayerDTOSchema>;
