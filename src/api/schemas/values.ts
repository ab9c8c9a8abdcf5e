/** The small records that every other record embeds. */
import { z } from "zod";

/** Money: `amount` counts minor units, `subunitDivisor` of which make one unit of the currency. */
export const PriceDTOSchema = z.object({
  amount: z.number(),
  subunitDivisor: z.number(),
  currency: z.string(),
});
export type PriceDTO = z.infer<typeof PriceDTOSchema>;

const named = z.object({ name: z.string() });

export const PhotoDTOSchema = z.object({
  /** Path on the static content host, not a whole address. */
  normal: z.string(),
  isMain: z.boolean(),
  assets: z.array(named),
  offers: z.array(named),
  position: z.number(),
  tags: z.array(named),
  equipments: z.array(named),
  types: z.array(z.string()),
  isDayPassMain: z.boolean(),
});
export type PhotoDTO = z.infer<typeof PhotoDTOSchema>;

export const TimeOfDaySchema = z.object({ hour: z.number(), minute: z.number() });
export type TimeOfDay = z.infer<typeof TimeOfDaySchema>;

/** Hotels carry `lon`; boxes, centres and bookings carry `lng`. */
export const PositionSchema = z.object({ lon: z.number(), lat: z.number() });
export type Position = z.infer<typeof PositionSchema>;

export const LatLngSchema = z.object({ lat: z.number(), lng: z.number() });
export type LatLng = z.infer<typeof LatLngSchema>;

export const BoundingBoxSchema = z.object({ northEast: LatLngSchema, southWest: LatLngSchema });
export type BoundingBoxDTO = z.infer<typeof BoundingBoxSchema>;

export const PaginationSchema = z.object({
  page: z.number(),
  total: z.number(),
  itemsPerPage: z.number(),
  /** 0 when nothing was found. */
  lastPage: z.number(),
});
export type Pagination = z.infer<typeof PaginationSchema>;

/** Without an end it lasts until further notice. */
export const PeriodSchema = z.object({ startDate: z.string(), endDate: z.string().nullish() });
export const SpecialClosureSchema = PeriodSchema.extend({ reason: z.string() });

/** The server writes "nothing" as an empty list where a record would otherwise stand. */
export const EmptyListSchema = z.array(z.never());

/** What the guest prepays: nothing, the booking fees, or the whole price. */
export const PrepaymentSchema = z.enum(["none", "partial", "full"]);
export type Prepayment = z.infer<typeof PrepaymentSchema>;
