import type { CustomerSupport } from "./customerSupport";
import { remoteConfigDefaults } from "./marketRecords";
import { getSupportPhone } from "./supportPhone";

const support = {
  customerSupport: { fr_FR: { phoneNumber: "+33 1" }, en_GB: { phoneNumber: "+44 1" }, de_DE: {} },
} as unknown as CustomerSupport;

test.each([
  ["of the guest's market", support, "en-GB", "+44 1"],
  ["of France for other markets", support, "es-ES", "+33 1"],
  ["of France for a device without a locale", support, undefined, "+33 1"],
  ["none where the market has contacts without one", support, "de-DE", undefined],
  ["none without contacts", undefined, "en-GB", undefined],
  ["none without those of France", { customerSupport: {} }, "en-GB", undefined],
])("The number to call: %s", (_, contacts, languageTag, phone) => {
  expect(getSupportPhone(contacts, languageTag)).toBe(phone);
});

test("Each region of the built-in contacts is found by its market", () => {
  const { customer_support, ...defaults } = remoteConfigDefaults();
  const markets = Object.values(defaults).flatMap((text) => /"locale":"(\w+)"/.exec(text)?.[1] ?? []);
  const regions = Object.keys((JSON.parse(customer_support!) as CustomerSupport).customerSupport);
  expect(regions.filter((key) => !markets.includes(key))).toEqual([]);
});
