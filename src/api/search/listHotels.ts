import { getSearchClient } from "../clients";
import { load, unreadable, withQueryText, type RequestDescriptor } from "../operation";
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
  const request = listHotelsRequest(input);
  const page = await load<Partial<ListHotelsOutput>>({ ...request, signal }, getSearchClient);
  if (!isPage(page)) throw unreadable(request);
  return startTime === undefined ? page : { ...page, response_duration: performance.now() - startTime };
}

/** A search that found nothing says so; an answer about something else must not read as "no hotels". */
const isPage = (answer: Partial<ListHotelsOutput>): answer is ListHotelsOutput =>
  !!answer.hotels || !!answer.pagination;
