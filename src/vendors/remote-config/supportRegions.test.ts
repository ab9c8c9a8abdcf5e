import type { CustomerSupport } from "@/vendors/remote-config/customerSupport";

import { getFirstRegion, getRegions } from "./regions";

const France = { countryName: "France" };
const keys = (customerSupport: unknown) =>
  getRegions({ customerSupport } as CustomerSupport).map(({ key }) => key);

test.each([
  ["two regions", { fr_FR: France, de_DE: France }, ["fr_FR", "de_DE"]],
  ["an entry that is none", { en_US: null, fr_FR: France }, ["fr_FR"]],
  ["no map", undefined, []],
])("lists the regions of a configuration with %s", (_, entries, expected) => {
  expect(keys(entries)).toEqual(expected);
});

test("opens on the guest's market where it is known", () => {
  const regions = getRegions({ customerSupport: { fr_FR: France } } as unknown as CustomerSupport);
  expect(["fr_FR", "de_DE"].map((locale) => getFirstRegion(regions, locale))).toEqual(["fr_FR", "en_US"]);
  expect(getRegions(undefined)).toEqual([]);
});
