import { getLocales } from "expo-localization";

import { locales } from "./index.native";

jest.mock("expo-localization", () => ({ getLocales: jest.fn() }));

/** As Android tells them; an iPhone has one region for all. */
const onPhone = (...tags: [languageTag: string, region: string | null][]) =>
  jest.mocked(getLocales).mockReturnValue(
    tags.map(([languageTag, region]) => ({
      languageTag,
      languageCode: languageTag.split("-")[0],
      regionCode: region,
      languageRegionCode: region,
    })) as never,
  );

test("a region of the world is nobody's country: the next language that names one counts", () => {
  onPhone(["es-419", "419"], ["en-150", "150"], ["en-US", "US"]);
  expect(locales.country()).toBe("US");
  expect(locales.list().map(({ regionCode }) => regionCode)).toEqual([undefined, undefined, "US"]);
  onPhone(["es-419", "419"], ["fr", null]);
  expect(locales.country()).toBeUndefined();
});
