import type { HotelTaxesAndFees } from "./hotelStore";
import { useHotelStore } from "./HotelStoreProvider";

export function hasTaxesAndFees(taxes: HotelTaxesAndFees | undefined): taxes is HotelTaxesAndFees {
  return !!taxes && taxes.exclusiveTaxesAndFees.length + taxes.inclusiveTaxesAndFees.length > 0;
}

/** Whether something comes on top of the prices. Where nobody knows, guests are warned. */
export const hasTaxesOnTop = (taxes: HotelTaxesAndFees | undefined, haveFailed: boolean): boolean =>
  taxes ? taxes.exclusiveTaxesAndFees.length > 0 : haveFailed;

export function useTaxesAndFees() {
  const storeTaxesAndFees = useHotelStore((state) => state.taxesAndFees);
  const areOnTop = useHotelStore(({ taxesAndFees, haveTaxesFailed }) =>
    hasTaxesOnTop(taxesAndFees, haveTaxesFailed),
  );
  return { storeTaxesAndFees, hasAnyTypeOfTaxesAndFees: hasTaxesAndFees(storeTaxesAndFees), areOnTop };
}
