const COUNTRIES: readonly string[] = "FR GB CH DE IE SE BE IT NL PT AT ES TR".split(" ");

/** Whether prices of the country's hotels carry the note that VAT is included. */
export function hotelInEUUKSwitzerland(countryCode: string | undefined): boolean {
  return countryCode !== undefined && COUNTRIES.includes(countryCode);
}
