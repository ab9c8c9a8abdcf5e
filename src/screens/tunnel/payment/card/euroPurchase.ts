import type { BreakdownPriceDTO, TunnelBookingDTO } from "@/api/schemas/booking";
import type { Purchase } from "@/platform/card-payments";

interface Priced {
  breakdown: Pick<TunnelBookingDTO["breakdown"], "total" | "toBePaidOnline">;
  offer: Pick<TunnelBookingDTO["offer"], "assetName">;
  hotel: Pick<TunnelBookingDTO["hotel"], "name">;
}

/** What is charged: the hotel's currency, where it has one of its own. */
const chargedPrice = ({ hotelPrice, customerPrice }: BreakdownPriceDTO) => hotelPrice ?? customerPrice;

/** What a wallet's sheet lists. The wallets take euros alone. */
export function getEuroPurchase({ breakdown, offer, hotel }: Priced): Purchase | undefined {
  if (chargedPrice(breakdown.total).currency !== "EUR") return undefined;
  const { amount, subunitDivisor } = chargedPrice(breakdown.toBePaidOnline);
  return { name: `${offer.assetName} - ${hotel.name}`, amount: (amount / subunitDivisor).toFixed(2) };
}
