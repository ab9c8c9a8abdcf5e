import { createContext, use, type ReactNode } from "react";

import { useIsPricesIncludeAllTaxesUs } from "@/services/prices/allTaxes";

const IncludesAllTaxes = createContext(false);

/** Around the home page: whether its prices include all taxes is asked once, and is the same in all its sections. */
export function HomePricingProvider({ children }: { children: ReactNode }) {
  return <IncludesAllTaxes value={useIsPricesIncludeAllTaxesUs()}>{children}</IncludesAllTaxes>;
}

export const useHomePricesIncludeAllTaxesUs = (): boolean => use(IncludesAllTaxes);
