import { queryNumber } from "./query";

/** One page of a list, with the counts that every paged answer carries; `lastPage` is 0 for an empty list. */
export function pageOf<Item>(items: Item[], query: unknown, itemsPerPage: number) {
  const size = Math.max(1, Math.floor(queryNumber(query, "limit") ?? itemsPerPage));
  const page = Math.max(1, Math.floor(queryNumber(query, "page") ?? 1));
  return {
    items: items.slice((page - 1) * size, page * size),
    pagination: { page, total: items.length, itemsPerPage: size, lastPage: Math.ceil(items.length / size) },
  };
}
