/** What came of a search: results to show, nothing found, or a failure that the guest can try to get past. */
import type { ListHotelsOutput } from "@/api/schemas/search";
import { getFailureKind } from "@/errors/getFailureKind";

export interface SearchQuery {
  data?: { pages: ListHotelsOutput[] };
  /** The data belongs to the search before. */
  isPlaceholderData: boolean;
  error: unknown;
}

export type SearchOutcome = "answered" | "refused" | "failed";

/**
 * Absent while the answer is open, which a cancelled load stays. A further page or a refresh that fails leaves the
 * search answered.
 */
export function getSearchOutcome({ data, isPlaceholderData, error }: SearchQuery): SearchOutcome | undefined {
  if (data) return isPlaceholderData ? undefined : "answered";
  if (!error) return undefined;
  // A refusal is an answer: there is nothing for this search.
  return getFailureKind(error) === "refused" ? "refused" : "failed";
}

/**
 * The first page, with the hotels of all. A hotel without a list of time slots has nothing to book and leaves the list;
 * one that moved from page to page while the guest scrolled shows once.
 */
export function mergePages(pages: readonly ListHotelsOutput[] = []): ListHotelsOutput | undefined {
  const [first] = pages;
  if (!first) return undefined;
  const seen = new Set<number>();
  const hotels = pages
    .flatMap((page) => page.hotels ?? [])
    .filter((hotel) => {
      if (hotel.offerAvailabilities?.timeslots === null || seen.has(hotel.id)) return false;
      seen.add(hotel.id);
      return true;
    });
  return { ...first, hotels };
}
