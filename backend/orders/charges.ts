import type { PriceDTO } from "@/api/schemas/values";

/** Money taken online. An order with two of them has a guest who paid twice. */
export interface Charge {
  reference: string;
  /** The card or method that the app sent. */
  method: string;
  price: PriceDTO;
  chargedAt: string;
}
