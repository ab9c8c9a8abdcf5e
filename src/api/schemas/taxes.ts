import { z } from "zod";

import { PriceDTOSchema } from "./values";

/** One tax or fee: a fixed `price`, or a `percentage` in its place. */
export const TaxesAndFeesInformationDTOSchema = z.object({
  /** Message id, such as "hotel.taxesAndFees.resort_fee". */
  name: z.string(),
  price: PriceDTOSchema.optional(),
  percentage: z.number().optional(),
  /** Charged per person. */
  unit: z.boolean(),
  /** Collected by the hotel itself. */
  hotelFees: z.boolean().optional(),
});
export type TaxesAndFeesInformationDTO = z.infer<typeof TaxesAndFeesInformationDTOSchema>;

const ratePlanTaxLine = TaxesAndFeesInformationDTOSchema.extend({
  startDate: z.string().nullish(),
  deletedAt: z.string().nullish(),
});

/** The taxes of a rate plan. */
export const TaxesAndFeesDTOSchema = z.object({
  inclusive: z.array(ratePlanTaxLine),
  exclusive: z.array(ratePlanTaxLine),
});
export type TaxesAndFeesDTO = z.infer<typeof TaxesAndFeesDTOSchema>;
