/** The search that the stepper's answers make. */
import type { HomeFilter } from "@/constants/homeFilters";
import type { SearchParams } from "@/constants/searchParams";
import { findMarket } from "@/markets/markets";
import { withPendingFilter } from "@/services/search/homeFilters";
import { searchParamsReducer } from "@/services/search/searchParamsReducer";

import { withPlace, type PlaceChoice } from "../destination/placeChoice";

export interface StepperAnswers {
  place?: PlaceChoice;
  /** "yyyy-MM-dd" */
  day: string;
  /** Amenities that the stay must include, those of a quick filter among them. */
  groupIds: number[];
}

interface Surroundings {
  pendingFilters?: HomeFilter;
  /** The market's own search page, for guests to whom the place doesn't matter. */
  searchPage?: string;
  now: Date;
}

export function withAnswers(
  params: SearchParams,
  { place, day, groupIds }: StepperAnswers,
  { pendingFilters, searchPage, now }: Surroundings,
): SearchParams {
  const searched = place ?? (searchPage ? { name: "", placeSlug: searchPage } : undefined);
  const filtered = withPendingFilter(params, pendingFilters);
  return [
    { type: "updateParams", name: "checkinDate", value: day } as const,
    {
      type: "updateParams",
      name: "amenitiesAccessIncludedGroupIds",
      value: groupIds.length > 0 ? groupIds : undefined,
    } as const,
  ].reduce(
    (result, change) => searchParamsReducer(result, change, undefined, now),
    searched ? withPlace(filtered, searched) : filtered,
  );
}

export type Step = "place" | "date" | "refine";

/** A few markets also ask what the stay must include. */
export const getSteps = (marketLocale: string | undefined): readonly Step[] =>
  findMarket(marketLocale)?.asksWhatStayIncludes ? ["place", "date", "refine"] : ["place", "date"];

/** Nothing after the last one. */
export const getStepAfter = (steps: readonly Step[], step: Step): Step | undefined =>
  steps[steps.indexOf(step) + 1];
