/*
 * Checks that regions come from the configuration in its own order, without null entries, and from
 * the built-in list when none can be used. It also compares that list with the markets that have
 * support, and covers getFirstRegion.
 */
import { MARKET_NAMES, MARKETS } from "@/markets/markets";
import { remoteConfigService } from "@/platform/remote-config";

import { customerSupport } from "./customerSupport";
import { getFirstRegion, readSupportRegions } from "./supportRegions";

jest.mock("@/errors/captureSentryError", () => ({ captureSentryError: () => undefined }));

const France = { countryName: "France" };
const BUILT_IN = Object.keys(customerSupport().customerSupport);

test.each([
  ["two regions", { customerSupport: { fr_FR: France, de_DE: France } }, ["fr_FR", "de_DE"]],
  ["an entry that is none", { customerSupport: { en_US: null, fr_FR: France } }, ["fr_FR"]],
  ["no entry at all", { customerSupport: {} }, BUILT_IN],
  ["no map", {}, BUILT_IN],
  ["nothing", "", BUILT_IN],
  ["a slip of the hand", "{oops", BUILT_IN],
])("lists the regions of a configuration with %s", async (_, record, expected) => {
  // Strings go in as they stand, so "{oops" is stored as broken JSON.
  const text = typeof record === "string" ? record : JSON.stringify(record);
  await remoteConfigService.setDefaults({ customer_support: text });
  expect(readSupportRegions().map(({ key }) => key)).toEqual(expected);
});

test("lists the region of every market that has one", () => {
  const names = MARKET_NAMES.filter((name) => MARKETS[name].support);
  // Sorting works in place, so the copy keeps BUILT_IN in the order the table above expects.
  expect([...BUILT_IN].sort()).toEqual(names.sort());
});

test("opens on the guest's market where it is known", () => {
  const regions = [{ key: "fr_FR", entry: France as never }];
  // "en_US" comes back although the list lacks it.
  expect(["fr_FR", "de_DE"].map((locale) => getFirstRegion(regions, locale))).toEqual(["fr_FR", "en_US"]);
});
