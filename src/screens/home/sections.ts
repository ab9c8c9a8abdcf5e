import type { ComponentType } from "react";

import { HomeReassurancesSection } from "./reassurances/HomeReassurancesSection";

interface HomeSectionEntry {
  name: string;
  /** Draws a `HomeSection`, by which the page hears how it stands. */
  Section: ComponentType;
  /** Its part of the page's one skeleton: what is sure to be there, in `SkeletonShape`s. */
  Skeleton?: ComponentType;
}

/** What follows header and quick filters, from top to bottom. */
export const HOME_SECTIONS: readonly HomeSectionEntry[] = [
  { name: "reassurances", Section: HomeReassurancesSection },
];
