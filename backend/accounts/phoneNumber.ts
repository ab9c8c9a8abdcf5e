import { parsePhoneNumberFromString, type CountryCode } from "libphonenumber-js";

import { invalid } from "../http/refusal";

export interface PhoneNumber {
  e164: string;
  countryCode: string;
}

/** Reads a number in international form; the refusal names the field, which is what the forms look for. */
export function readPhoneNumber(text: string, country?: string): PhoneNumber {
  const number = parsePhoneNumberFromString(text, country?.toUpperCase() as CountryCode | undefined);
  if (!number?.isValid()) throw invalid("phoneNumber: This value is not a valid phone number.");
  return { e164: number.number, countryCode: number.country ?? country?.toUpperCase() ?? "FR" };
}

/** As people of its country write it: "06 12 34 56 78". */
export const nationalForm = ({ e164 }: PhoneNumber): string =>
  parsePhoneNumberFromString(e164)?.formatNational() ?? e164;
