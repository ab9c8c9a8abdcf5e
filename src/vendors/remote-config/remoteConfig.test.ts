import { locales } from "@/platform/locales";
import { remoteConfigService } from "@/platform/remote-config";

import { getEffectiveRemoteConfig, getRemoteConfig } from "./remoteConfig";
import { remoteConfigDefaults } from "./remoteConfigDefaults";

const mockReport = jest.fn();
jest.mock("@/errors/captureSentryError", () => ({ captureSentryError: () => mockReport() }));

function onDevice(country: string | undefined, ...tags: string[]) {
  jest.spyOn(locales, "country").mockReturnValue(country);
  jest
    .spyOn(locales, "list")
    .mockReturnValue(tags.map((languageTag) => ({ languageTag, languageCode: languageTag.split("-")[0]! })));
}

afterEach(() => jest.restoreAllMocks());

test.each([
  ["FR", ["fr-FR"], "fr_FR", "EUR", "france/ile-de-france/paris"],
  ["FR", ["en-US"], "fr_FR", "EUR", "france/ile-de-france/paris"],
  ["BE", ["nl-BE", "fr-BE"], "fr_BE", "EUR", "belgique/region-de-bruxelles-capitale/bruxelles"],
  ["BH", ["ar-BH"], "ar_BH", "BHD", "bahrain/manama"],
  ["CZ", ["cs-CZ"], "en_US", "CZK", undefined],
  ["SE", ["sv-SE"], "sk_SV", "EUR", "sweden/stockholms-lan"],
  ["PT", ["en-GB"], "pt_PT", "EUR", "portugal/lisboa"],
  ["JP", ["ja-JP"], "en_US", "USD", "united-states/new-york"],
  [undefined, [], "en_US", "USD", "united-states/new-york"],
])("chooses the market of a device in %s with %j", async (country, tags, locale, currency, searchPage) => {
  await remoteConfigService.setDefaults(remoteConfigDefaults());
  onDevice(country, ...tags);
  expect(getEffectiveRemoteConfig()).toMatchObject({ locale, currency });
  expect(getEffectiveRemoteConfig().searchPage).toBe(searchPage);
});

test("lays a record over the built-in one whole field by whole field", async () => {
  await remoteConfigService.setDefaults({ fr_FR: '{"contacts":{"phoneNumber":""}}' });
  onDevice("FR", "fr-FR");
  expect(getEffectiveRemoteConfig().contacts).toEqual({ phoneNumber: "" });
  expect(getEffectiveRemoteConfig().currency).toBe("USD");
});

test.each([
  ["EUR", "EUR"],
  ["EURO", "USD"],
])("drops a field of another kind than it should be, and the currency %s gives %s", async (code, used) => {
  const slips = { timeBeforeTomorrow: 15, locale: null, lumivale: {}, location: { coordinates: [48] } };
  await remoteConfigService.setDefaults({ fr_FR: JSON.stringify({ ...slips, currency: code }) });
  onDevice("FR", "fr-FR");
  const { timeBeforeTomorrow, locale, lumivale, location, currency } = getEffectiveRemoteConfig();
  expect([timeBeforeTomorrow, locale, lumivale, currency]).toEqual(["15:00", "en_US", undefined, used]);
  expect(location?.coordinates).toHaveLength(2);
});

test.each(["{oops", "[]", '"fr"'])("reports a record %s once, and keeps to the market", async (text) => {
  mockReport.mockClear();
  await remoteConfigService.setDefaults({ ...remoteConfigDefaults(), en_GB: text });
  onDevice("GB", "en-GB");
  expect(getEffectiveRemoteConfig()).toMatchObject({
    currency: "GBP",
    searchPage: expect.stringMatching(/london$/),
  });
  getRemoteConfig();
  expect(mockReport).toHaveBeenCalledTimes(1);
});
