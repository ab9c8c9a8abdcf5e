import type { SearchParams } from "@/constants/searchParams";

import { FILTERS } from "./searchParamsReducer";

const COUNTED = [...FILTERS, "withoutOnlinePayment"] as const;

/** How many filters are active; a chosen sort counts as one. */
export const countParams = (params: SearchParams): number =>
  COUNTED.filter((name) => {
    const value = params[name];
    return Array.isArray(value) ? value.length > 0 : Boolean(value);
  }).length;
