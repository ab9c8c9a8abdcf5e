/** What the query hooks share. */
import {
  keepPreviousData,
  type InfiniteData,
  type UseInfiniteQueryOptions,
  type UseQueryOptions,
} from "@tanstack/react-query";

/** What a screen may set on a hook, over the hook's own settings. */
export type HookOptions<Data> = Partial<Omit<UseQueryOptions<Data>, "queryKey" | "queryFn">>;

export type PagedHookOptions<Page> = Partial<
  Omit<
    UseInfiniteQueryOptions<Page, Error, InfiniteData<Page, number>, readonly unknown[], number>,
    "queryKey" | "queryFn" | "initialPageParam" | "getNextPageParam"
  >
>;

/** In a cache key, for callers that name none: it only keeps entries apart, the requests follow the user's choice. */
export const KEY_LANGUAGE = "en";
export const KEY_CURRENCY = "EUR";

/** While a new key loads, the previous key's data stays available. Goes with `withHonestSuccess`. */
export const keepsPrevious = { placeholderData: keepPreviousData } as const;

/** A screen that starts to use an existing entry takes it as it is, even when stale. */
export const noMountReload = { refetchOnMount: false } as const;

interface Result {
  isSuccess: boolean;
  isPending: boolean;
  status: string;
  isPlaceholderData: boolean;
}

/**
 * The query cache calls a query successful while it only holds the previous key's data, and goes on to do so when the
 * load is cancelled. Here a query succeeds when the data asked for has arrived.
 */
export function withHonestSuccess<Query extends Result>(query: Query): Query {
  return new Proxy(query, {
    get(target, name) {
      if (name === "isSuccess") return target.isSuccess && !target.isPlaceholderData;
      if (name === "isPending") return target.isPending || target.isPlaceholderData;
      if (name === "status") return target.isPlaceholderData ? "pending" : target.status;
      return Reflect.get(target, name);
    },
  });
}
