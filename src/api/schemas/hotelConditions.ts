import { z } from "zod";

import { EmptyListSchema, PriceDTOSchema } from "./values";

export const CreditCardsDTOSchema = z.object({ name: z.string(), logoUrl: z.string() });
export type CreditCardsDTO = z.infer<typeof CreditCardsDTOSchema>;

export const HotelSpecificConditionsDTOSchema = z.object({
  id: z.number(),
  isIdCardRequested: z.boolean(),
  /** 0 for none. */
  ageRestriction: z.number(),
  creditCards: z.array(CreditCardsDTOSchema).optional(),
  isCreditCardRequested: z.boolean(),
  /** null: the hotel doesn't say. */
  isCashRefused: z.boolean().nullable(),
  isCheckRefused: z.boolean(),
  hasDeposit: z.boolean(),
  depositType: z.string().nullish(),
  /** "percent", or anything else for a fixed amount. */
  depositAmountType: z.string().nullish(),
  depositAmount: z.union([PriceDTOSchema, EmptyListSchema]).nullable(),
  /** A fraction: 0.3 for 30 %. */
  depositPercentage: z.number().nullish(),
  hasSafetyMeasures: z.boolean(),
  smokingInformation: z.enum(["hidden", "authorized", "not-authorized"]),
  isSgClean: z.boolean(),
  isMobilePaymentRefused: z.boolean(),
  isChildPolicy: z.boolean(),
  maxNumberOfFreeChild: z.number().nullable(),
  minChildAge: z.number().nullable(),
  maxChildAge: z.number().nullable(),
  minimumAgeToBeAnAdult: z.number().nullable(),
  /** "offered", or any other text when there is none; so for `extraBed`. */
  babyCot: z.string(),
  extraBed: z.string(),
  adultOnlyHotel: z.boolean(),
  petsNotAllowed: z.boolean(),
  translations: z.array(z.string()).optional(),
  /** The hotel's own text, as HTML. */
  translation: z.string(),
});
export type HotelSpecificConditionsDTO = z.infer<typeof HotelSpecificConditionsDTOSchema>;
