import { useEffect, useEffectEvent } from "react";

import { useCurrency, useReloadOnReturn } from "@/hooks";
import { failsSoon, useHotelTaxesAndFees } from "@/queries";

import { useHotelStore } from "../store/HotelStoreProvider";

/**
 * Keeps the page's taxes and fees those of its date. After a failure the last ones stay, and the next are asked for as soon
 * as they may come: with the offers, when the guest returns, and when the device has a connection again.
 */
export function useTaxesAndFeesLoad(hotelId: number, checkinDate: string): void {
  const { currency } = useCurrency();
  const load = useHotelTaxesAndFees(hotelId, checkinDate, currency, failsSoon);
  const { data, isError } = load;
  useReloadOnReturn(load);
  const offers = useHotelStore((state) => state.offers);
  const reloadWithOffers = useEffectEvent(() => {
    if (load.isError && !load.isFetching) void load.refetch();
  });
  useEffect(() => reloadWithOffers(), [offers]);
  const setTaxesAndFees = useHotelStore((state) => state.setTaxesAndFees);
  const setTaxesFailed = useHotelStore((state) => state.setTaxesFailed);
  const taxes = data?.computedTaxesAndFees;
  useEffect(() => {
    if (!taxes) return;
    setTaxesAndFees({
      exclusiveTaxesAndFees: taxes.exclusive ?? [],
      inclusiveTaxesAndFees: taxes.inclusive ?? [],
    });
  }, [taxes, setTaxesAndFees]);
  useEffect(() => setTaxesFailed(isError), [isError, setTaxesFailed]);
}
