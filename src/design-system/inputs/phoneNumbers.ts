import { isValidPhoneNumber, parsePhoneNumberFromString, type CountryCode } from "libphonenumber-js";

import { locales } from "@/platform/locales";

import { countries } from "./countries";
import { phoneMasks } from "./phoneMasks";
import { toWesternDigits } from "./westernDigits";

export interface CountryPhoneEntry {
  /** In English. */
  name: string;
  /** As "+33". */
  indicative: string;
  flag: string;
  /** ISO alpha-2, as "FR". */
  countryCode: string;
  preferred?: true;
}

/** Every "9" is a place for a digit; all else is shown as it is. */
type PhoneMask = string;

const FALLBACK_COUNTRY = "FR";

const OFTEN_CHOSEN: readonly string[] = "AT AU BE BH BR CA CH DE ES TR FR GB HK IE IT QA SG TW US".split(" ");

/** A country's flag is its code, written in the letters kept for that. */
const toFlag = (countryCode: string) =>
  String.fromCodePoint(...[...countryCode].map((letter) => letter.charCodeAt(0) - 0x41 + 0x1f1e6));

/** In the order of their codes. */
export function getCountriesPhoneNumbers(): CountryPhoneEntry[] {
  return countries.map(([countryCode, callingCode, name]) => ({
    name,
    indicative: `+${callingCode}`,
    flag: toFlag(countryCode),
    countryCode,
  }));
}

export function getPhoneMask(countryCode: string | undefined): PhoneMask {
  const masks: Readonly<Record<string, PhoneMask>> = phoneMasks;
  return (
    (countryCode && Object.hasOwn(masks, countryCode) ? masks[countryCode] : masks[FALLBACK_COUNTRY]) ?? ""
  );
}

export const hasPhoneMask = (countryCode: string): boolean => Object.hasOwn(phoneMasks, countryCode);

/** The countries at the head of the list: those of the device's locales, then the ones that guests choose most. */
export function getPreferredCountries(): CountryPhoneEntry[] {
  const ofDevice = new Set(locales.list().map((locale) => locale.regionCode));
  const all = getCountriesPhoneNumbers();
  return [
    ...all.filter(({ countryCode }) => ofDevice.has(countryCode)),
    ...all.filter(({ countryCode }) => !ofDevice.has(countryCode) && OFTEN_CHOSEN.includes(countryCode)),
  ].map((entry) => ({ ...entry, preferred: true }));
}

/** Lower case without accents, so that "reunion" finds "Réunion". */
const fold = (text: string): string => text.normalize("NFD").replace(/\p{M}/gu, "").toLowerCase();

/** By name, calling code or country code. */
export function searchCountries(entries: readonly CountryPhoneEntry[], text: string): CountryPhoneEntry[] {
  const wanted = fold(text);
  return entries.filter(({ name, indicative, countryCode }) =>
    [name, indicative, countryCode].some((field) => fold(field).includes(wanted)),
  );
}

export function validatePhoneNumber(number: string, countryCode: string): boolean {
  return isValidPhoneNumber(number, countryCode as CountryCode);
}

/** "+33612345678", as servers want it; a number that can't be read stays as it is. */
export const toE164 = (number: string, countryCode: string): string =>
  parsePhoneNumberFromString(number, countryCode as CountryCode)?.number ?? number;

/** The country of an international number; a national one doesn't tell. */
export const getPhoneCountry = (number: string): string | undefined =>
  parsePhoneNumberFromString(number)?.country;

/** "06 12 34 56 78"; nothing for a number that can't be read. */
export const toNationalForm = (number: string, countryCode: string): string =>
  parsePhoneNumberFromString(number, countryCode as CountryCode)?.formatNational() ?? "";

const digitsOf = (text: string): string => toWesternDigits(text).replace(/\D/g, "");

/** Puts the digits into the mask's places, as far as they go; surplus ones are dropped. */
export function applyPhoneMask(text: string, mask: PhoneMask): string {
  const digits = digitsOf(text);
  let used = 0;
  let result = "";
  for (const character of mask) {
    if (used === digits.length) break;
    result += character === "9" ? digits[used++] : character;
  }
  return result;
}

/** Refits a number to another country's mask. One that isn't too long stays as it was written. */
export function fitToPhoneMask(value: string, mask: PhoneMask): string {
  const places = mask.split("9").length - 1;
  return digitsOf(value).length <= places ? value : applyPhoneMask(value, mask);
}

/**
 * What the field holds after an entry. Keyboards fill in whole international numbers, which the mask would cut: the
 * calling code is left out when it is the chosen country's.
 */
export function formatTypedNumber(text: string, countryCode: string): string {
  const mask = getPhoneMask(countryCode);
  if (!text.trimStart().startsWith("+")) return applyPhoneMask(text, mask);
  const number = parsePhoneNumberFromString(text);
  const isOfCountry = number?.country === countryCode;
  return applyPhoneMask(isOfCountry ? number.formatNational() : text, mask);
}
