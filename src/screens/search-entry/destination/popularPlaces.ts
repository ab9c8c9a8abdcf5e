import type { PopularPlace } from "@/markets/market";
import { findMarket } from "@/markets/markets";

/** In the guest's own language where the market's country has such a list, else in the market's. */
export function getPopularPlaces(language: string, marketLocale: string): readonly PopularPlace[] {
  const [country] = marketLocale.split("_").slice(1);
  const [spoken] = language.split("-");
  return findMarket(`${spoken}_${country}`)?.popularPlaces ?? findMarket(marketLocale)?.popularPlaces ?? [];
}
