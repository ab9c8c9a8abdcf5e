/** Quick filters of the home page, which wait for the next search that the guest sets up. */
import { HOME_FILTER_KEYS, type HomeFilter } from "@/constants/homeFilters";
import type { SearchParams } from "@/constants/searchParams";

import { searchParamsReducer, type SearchParamsAction } from "./searchParamsReducer";

export const applyHomeFilters = (searchParams: SearchParams, filter: HomeFilter): SearchParams =>
  HOME_FILTER_KEYS.filter((name) => filter[name] !== undefined).reduce(
    (params, name) =>
      searchParamsReducer(params, { type: "updateParams", name, value: filter[name] } as SearchParamsAction),
    searchParams,
  );

/** The search with the values of the waiting filter and no others; without one, as it is. */
export const withPendingFilter = (params: SearchParams, pending: HomeFilter | undefined): SearchParams =>
  pending ? applyHomeFilters(searchParamsReducer(params, { type: "clearFilters" }), pending) : params;
