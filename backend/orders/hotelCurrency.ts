/** The currency in which the hotels of a country are paid; euro where nothing else is said. */
// prettier-ignore
const CURRENCIES: Record<string, string> = {
  AE: "AED", AU: "AUD", BH: "BHD", BR: "BRL", CA: "CAD", CH: "CHF", CZ: "CZK", GB: "GBP", HK: "HKD", JP: "JPY", KR: "KRW",
  NZ: "NZD", OM: "OMR", QA: "QAR", SA: "SAR", SE: "SEK", SG: "SGD", TH: "THB", TW: "TWD", US: "USD", ZA: "ZAR",
};

export const hotelCurrency = (countryCode: string): string =>
  Object.hasOwn(CURRENCIES, countryCode) ? CURRENCIES[countryCode]! : "EUR";
