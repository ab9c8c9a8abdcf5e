import { keepPreviousData, useQuery } from "@tanstack/react-query";

import { logSearchDestinationBarUserInput } from "@/analytics/events/catalogue";
import { getAutocomplete } from "@/api/search/getAutocomplete";

import { failsSoon } from "./hookOptions";

const FRESH_MS = 10_000;

/** Destinations for a text. The answer says for which text it is: while it loads, the previous text's stays. */
export function useAutocomplete(text: string, language: string, currency: string, enabled: boolean) {
  return useQuery({
    queryKey: ["autocomplete", language, currency, text],
    queryFn: async ({ signal }) => {
      logSearchDestinationBarUserInput(text);
      return { text, suggestions: await getAutocomplete({ data: { searchQuery: text }, signal }) };
    },
    enabled,
    staleTime: FRESH_MS,
    gcTime: FRESH_MS,
    placeholderData: keepPreviousData,
    ...failsSoon,
    meta: { errorMessage: "Error while fetching autocomplete data" },
  });
}
