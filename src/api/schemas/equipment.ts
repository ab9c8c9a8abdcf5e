import { z } from "zod";

import { PeriodSchema, PriceDTOSchema, SpecialClosureSchema } from "./values";

export const OpeningHoursDTOSchema = z.object({ start: z.string(), end: z.string() });
export type OpeningHoursDTO = z.infer<typeof OpeningHoursDTOSchema>;

/** One day of the week. */
export const OpeningInformationDTOSchema = z.object({
  closed: z.boolean(),
  openAllDay: z.boolean(),
  open24Hours: z.boolean(),
  openingHours: z.array(OpeningHoursDTOSchema).nullable(),
});
export type OpeningInformationDTO = z.infer<typeof OpeningInformationDTOSchema>;

export const EquipmentTypesDTOSchema = z.object({
  hotelEquipmentReference: z.object({ id: z.string() }),
  name: z.string(),
  /** Message id of the type's name. */
  transkey: z.string(),
});
export type EquipmentTypesDTO = z.infer<typeof EquipmentTypesDTOSchema>;

export const EquipmentDTOSchema = z.object({
  position: z.number(),
  id: z.number(),
  name: z.string(),
  icon: z.string(),
  description: z.string().optional(),
  displayNames: z.string(),
  price: PriceDTOSchema.nullable(),
  isCharged: z.boolean(),
  isAssociatedToRatePlan: z.boolean(),
  openingClosingHours: z
    .object({
      specialClosure: SpecialClosureSchema.nullable(),
      openingInformation: z.array(OpeningInformationDTOSchema),
    })
    .nullable(),
  types: z.array(EquipmentTypesDTOSchema).nullable(),
  seasonalClosure: PeriodSchema.nullish(),
});
export type EquipmentDTO = z.infer<typeof EquipmentDTOSchema>;

/** A badge on a hotel card. */
export const EquipmentHotelCardDTOSchema = z.object({
  name: z.string(),
  displayName: z.string(),
  pictoName: z.string().optional(),
});
export type EquipmentHotelCardDTO = z.infer<typeof EquipmentHotelCardDTOSchema>;
