import { parsePhoneNumberFromString, type CountryCode, type PhoneNumber } from "libphonenumber-js";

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

const digitsOf = (text: string): string => toWesternDigits(text).replace(/\D/g, "");

/** "+33612345678" for a number with a calling code, however it is written; nothing for a national one. */
function toInternational(text: string): string | undefined {
  const written = toWesternDigits(text).replace(/[^\d+]/g, "");
  return /^00|\+/.test(written) ? written.replace(/^00/, "+") : undefined;
}

const countPlaces = (mask: PhoneMask): number => mask.split("9").length - 1;

/** The library also takes German numbers that are half there or a digit too long, but it has no way to group those. */
function isWhole(number: PhoneNumber | undefined): number is PhoneNumber {
  const isGrouped = (text: string) => /\D/.test(text);
  return (
    !!number?.isValid() && (isGrouped(number.formatNational()) || !isGrouped(getPhoneMask(number.country)))
  );
}

function parse(text: string, countryCode?: string): PhoneNumber | undefined {
  const international = toInternational(text);
  if (international) return parsePhoneNumberFromString(international);
  const number = parsePhoneNumberFromString(text, {
    defaultCountry: countryCode as CountryCode,
    extract: false,
  });
  const length = digitsOf(number?.formatNational() ?? "").length;
  if (length <= countPlaces(getPhoneMask(countryCode))) return number;
  // Longer than numbers of the country are: "49 151 23456789" in a German field lacks only its plus.
  const withPlus = parsePhoneNumberFromString(`+${digitsOf(text)}`);
  return isWhole(withPlus) && withPlus.country === countryCode ? withPlus : number;
}

/** A national number counts for the given country; one with a calling code has its own. */
export const validatePhoneNumber = (number: string, countryCode: string): boolean =>
  isWhole(parse(number, countryCode));

/** "+33612345678", as servers want it; a number that can't be read stays as it is. */
export const toE164 = (number: string, countryCode: string): string =>
  parse(number, countryCode)?.number ?? number;

/** The country of an international number; a national one doesn't tell. */
export const getPhoneCountry = (number: string): string | undefined => parse(number)?.country;

/** "06 12 34 56 78"; nothing for a number that can't be read. */
export const toNationalForm = (number: string, countryCode: string): string =>
  parse(number, countryCode)?.formatNational() ?? "";

/** Puts the digits into the mask's places. A number that is too long for them stays as it was written. */
function fillMask(text: string, mask: PhoneMask): string {
  const digits = digitsOf(text);
  let used = 0;
  let result = "";
  for (const character of mask) {
    if (used === digits.length) break;
    result += character === "9" ? digits[used++] : character;
  }
  if (used === digits.length) return result;
  // One digit ago it still fitted, and the grouping was the mask's.
  return text.startsWith(result) ? digits : text;
}

/**
 * What a phone field holds after an entry, typed, pasted or filled in, and its country then. A number with a calling code
 * stays as it is written until it is whole: before that, "+1" and "+44" belong to several countries.
 */
export function readPhoneEntry(text: string, countryCode: string): { number: string; countryCode: string } {
  if (!toInternational(text)) return { number: fillMask(text, getPhoneMask(countryCode)), countryCode };
  const number = parse(text);
  if (!isWhole(number) || !number.country) return { number: text, countryCode };
  const mask = getPhoneMask(number.country);
  return { number: fillMask(number.formatNational(), mask), countryCode: number.country };
}
