import type { BreakdownPriceDTO, TunnelBookingDTO } from "@/api/schemas/booking";
import type { PriceDTO } from "@/api/schemas/values";
import type { Purchase } from "@/platform/card-payments";

interface Priced {
  breakdown: Pick<TunnelBookingDTO["breakdown"], "total" | "toBePaidOnline">;
  offer: Pick<TunnelBookingDTO["offer"], "assetName">;
  hotel: Pick<TunnelBookingDTO["hotel"], "name">;
}

/** What is charged: the hotel's currency, where it has one of its own. */
const chargedPrice = (price: BreakdownPriceDTO | null | undefined): PriceDTO | null | undefined =>
  price?.hotelPrice ?? price?.customerPrice;

/** What a wallet's sheet lists. The wallets take euros alone. */
export function getEuroPurchase({ breakdown, offer, hotel }: Priced): Purchase | undefined {
  const due = chargedPrice(breakdown.toBePaidOnline);
  if (chargedPrice(breakdown.total)?.currency !== "EUR" || !due) return undefined;
  const { amount, subunitDivisor } = due;
  return { name: `${offer.assetName} - ${hotel.name}`, amount: (amount / subunitDivisor).toFixed(2) };
}
