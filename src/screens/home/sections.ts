import type { ComponentType } from "react";

import { HomeDealsSection, HomeDealsSkeleton } from "./deals/HomeDealsSection";
import { HomeGiftCardSection } from "./gift-card/HomeGiftCardSection";
import { HomeReassurancesSection } from "./reassurances/HomeReassurancesSection";
import { HomeResumeSection } from "./resume/HomeResumeSection";
import { HomeThematicsSection, HomeThematicsSkeleton } from "./thematics/HomeThematicsSection";
import { HomeTrendingSection, HomeTrendingSkeleton } from "./trending/HomeTrendingSection";

interface HomeSectionEntry {
  name: string;
  /** Draws a `HomeSection`, by which the page hears how it stands. */
  Section: ComponentType;
  /** Its part of the page's one skeleton, which stays until it answers: what is sure to be there, in `SkeletonShape`s. */
  Skeleton?: ComponentType;
}

/** What follows header and quick filters, from top to bottom. */
export const HOME_SECTIONS: readonly HomeSectionEntry[] = [
  { name: "resume", Section: HomeResumeSection },
  { name: "deals", Section: HomeDealsSection, Skeleton: HomeDealsSkeleton },
  { name: "trending", Section: HomeTrendingSection, Skeleton: HomeTrendingSkeleton },
  { name: "thematics", Section: HomeThematicsSection, Skeleton: HomeThematicsSkeleton },
  { name: "gift-card", Section: HomeGiftCardSection },
  { name: "reassurances", Section: HomeReassurancesSection },
];
