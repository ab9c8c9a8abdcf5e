import { getSearchClient } from "../clients";
import { loadRecord, withQueryText, type RequestDescriptor } from "../operation";
import type { ListHotelsOutput, SearchRequestDTO } from "../schemas/search";

interface Input {
  params: SearchRequestDTO;
  abtestTaxesAndFeesUS?: string;
}

export const listHotelsRequest = ({ params, abtestTaxesAndFeesUS }: Input): RequestDescriptor => ({
  method: "get",
  url: withQueryText("/search/hotels", abtestTaxesAndFeesUS),
  params,
});

/**
 * One page of the search. With `startTime`, a reading of `performance.now()` taken just before the call, the answer
 * tells in `response_duration` how many milliseconds it took.
 */
export async function listHotels(
  input: Input,
  startTime?: number,
  signal?: AbortSignal,
): Promise<ListHotelsOutput> {
  const page = await loadRecord<ListHotelsOutput>(
    { ...listHotelsRequest(input), signal },
    ["hotels", "pagination"],
    getSearchClient,
  );
  return startTime === undefined ? page : { ...page, response_duration: performance.now() - startTime };
}
