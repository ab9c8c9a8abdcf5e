import type { SearchRequestDTO } from "@/api/schemas/search";

/** A search in a cache key: a new device position alone neither splits the cache nor starts a new search. */
export function withoutUserLocation({ userLocation, ...request }: SearchRequestDTO) {
  return request;
}
