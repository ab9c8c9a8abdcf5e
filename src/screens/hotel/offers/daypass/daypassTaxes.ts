import type { HotelDTO } from "@/api/schemas/hotel";
import type { RatePlanDTO } from "@/api/schemas/offers";

/** The taxes of a day pass, of the kinds that its hotel has. */
export function getDaypassTaxes(
  hotel: Pick<HotelDTO, "inclusiveTaxesAndFees" | "exclusiveTaxesAndFees">,
  { taxesAndFees }: Pick<RatePlanDTO, "taxesAndFees">,
) {
  const taxes = !taxesAndFees || Array.isArray(taxesAndFees) ? undefined : taxesAndFees;
  return {
    inclusive: hotel.inclusiveTaxesAndFees?.length ? (taxes?.inclusive ?? []) : [],
    exclusive: hotel.exclusiveTaxesAndFees?.length ? (taxes?.exclusive ?? []) : [],
  };
}
