import type { CustomerSupport } from "./customerSupport";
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
