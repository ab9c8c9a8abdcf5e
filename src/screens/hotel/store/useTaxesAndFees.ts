import type { HotelTaxesAndFees } from "./hotelStore";
import { useHotelStore } from "./HotelStoreProvider";

export function hasTaxesAndFees(taxes: HotelTaxesAndFees | undefined): taxes is HotelTaxesAndFees {
  return !!taxes && taxes.exclusiveTaxesAndFees.length + taxes.inclusiveTaxesAndFees.length > 0;
}

export function useTaxesAndFees() {
  const storeTaxesAndFees = useHotelStore((state) => state.taxesAndFees);
  return { storeTaxesAndFees, hasAnyTypeOfTaxesAndFees: hasTaxesAndFees(storeTaxesAndFees) };
}
