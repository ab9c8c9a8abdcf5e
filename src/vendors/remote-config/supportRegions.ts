import { customerSupport, type CustomerSupport, type CustomerSupportEntry } from "./customerSupport";
import { getRemoteConfigValue } from "./remoteConfig";

export interface SupportRegion {
  /** Of its market, as "fr_FR". */
  key: string;
  entry: CustomerSupportEntry;
}

/** In the order of the configuration, which is made by hand: an entry that is none is left out. */
function getRegions(support: CustomerSupport | undefined): SupportRegion[] {
  const entries: Record<string, CustomerSupportEntry | null> = support?.customerSupport ?? {};
  return Object.entries(entries).flatMap(([key, entry]) =>
    typeof entry === "object" && entry ? { key, entry } : [],
  );
}

/** Customer service of each region: the built-in one where the configuration has none that can be used. */
export function readSupportRegions(): SupportRegion[] {
  const regions = getRegions(getRemoteConfigValue("customer_support"));
  return regions.length > 0 ? regions : getRegions(customerSupport());
}

/** The guest's market, or else the United States, whether the configuration knows them or not. */
export const getFirstRegion = (regions: readonly SupportRegion[], locale: string | undefined): string =>
  regions.find(({ key }) => key === locale)?.key ?? "en_US";
