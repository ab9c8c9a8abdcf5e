import { useEffect } from "react";

import { useCurrency } from "@/hooks";
import { failsSoon, useHotelTaxesAndFees } from "@/queries";

import { useHotelStore } from "../store/HotelStoreProvider";

/** Keeps the page's taxes and fees those of its date. After a failure the last ones stay. */
export function useTaxesAndFeesLoad(hotelId: number, checkinDate: string): void {
  const { currency } = useCurrency();
  const { data, isError } = useHotelTaxesAndFees(hotelId, checkinDate, currency, failsSoon);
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
