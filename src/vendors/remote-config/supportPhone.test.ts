import { parseLanguageTag } from "@/platform/locales/languageTag";

import type { CustomerSupport } from "./customerSupport";
import { remoteConfigDefaults } from "./remoteConfigDefaults";
import { getSupportPhone } from "./supportPhone";

const regions = Object.entries({
  fr_FR: "+33 1",
  en_GB: "+44 1",
  de_DE: undefined,
  tr: "+90 1",
  zh_SG: "+65 1",
}).map(([key, phoneNumber]) => ({ key, entry: { phoneNumber } as never }));

test.each([
  ["en-GB", "+44 1"],
  ["tr-TR", "+90 1"],
  ["tr", "+90 1"],
  ["zh-Hans-SG", "+65 1"],
  ["de-DE", undefined],
  ["es-419", "+33 1"],
  ["en-US", "+33 1"],
  [undefined, "+33 1"],
])("a phone in %s calls %s", (languageTag, phone) => {
  expect(getSupportPhone(regions, languageTag ? parseLanguageTag(languageTag) : undefined)).toBe(phone);
});

test("Each region of the built-in contacts is found by its market", () => {
  const { customer_support, ...defaults } = remoteConfigDefaults();
  const markets = Object.values(defaults).flatMap((text) => /"locale":"(\w+)"/.exec(text)?.[1] ?? []);
  const regions = Object.keys((JSON.parse(customer_support!) as CustomerSupport).customerSupport);
  expect(regions.filter((key) => !markets.includes(key))).toEqual([]);
});
