import { load, READING_TIME_LIMIT, type RequestDescriptor } from "../operation";
import type { GetAutocompleteOutput } from "../schemas/places";

interface Input {
  data: { searchQuery: string };
  /** Cancels the request when a newer query replaces it. */
  signal?: AbortSignal;
}

export const getAutocompleteRequest = ({ data, signal }: Input): RequestDescriptor => ({
  method: "post",
  url: "/autocomplete",
  data,
  signal,
  timeout: READING_TIME_LIMIT,
});

/** Destinations and hotels that match what was typed; nothing typed matches nothing, without a request. */
export async function getAutocomplete(input: Input): Promise<GetAutocompleteOutput> {
  if (input.data.searchQuery === "") return { hotels: [], other: [] };
  return load(getAutocompleteRequest(input));
}
