import type { CustomerSupport, CustomerSupportEntry } from "@/vendors/remote-config/customerSupport";

export interface Region {
  /** Of its market, as "fr_FR". */
  key: string;
  entry: CustomerSupportEntry;
}

/** In the order of the configuration, which is made by hand: an entry that is none is left out. */
export function getRegions(support: CustomerSupport | undefined): Region[] {
  const entries: Record<string, CustomerSupportEntry | null> = support?.customerSupport ?? {};
  return Object.entries(entries).flatMap(([key, entry]) =>
    typeof entry === "object" && entry ? { key, entry } : [],
  );
}

/** The guest's market, or else the United States, whether the configuration knows them or not. */
export const getFirstRegion = (regions: readonly Region[], locale: string | undefined): string =>
  regions.find(({ key }) => key === locale)?.key ?? "en_US";
