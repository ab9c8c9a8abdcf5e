import type { PriceDTO } from "@/api/schemas/values";

/** The price of a night says something only where it is higher. */
export const getNightPrice = (
  night: PriceDTO | null | undefined,
  price: PriceDTO | undefined,
): PriceDTO | undefined => (night && price && night.amount > price.amount ? night : undefined);
