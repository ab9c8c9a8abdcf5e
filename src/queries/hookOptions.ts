/** What the query hooks share. */
import {
  keepPreviousData,
  type InfiniteData,
  type QueryMeta,
  type UseInfiniteQueryOptions,
  type UseQueryOptions,
} from "@tanstack/react-query";

import { getFailureKind } from "@/errors/getFailureKind";
import { languageOf, useUserStore } from "@/stores/useUserStore";

import { tryAgain } from "./tryAgain";

/** What a screen may set on a hook, over the hook's own settings. */
export type HookOptions<Data> = Partial<Omit<UseQueryOptions<Data>, "queryKey" | "queryFn">>;

export type PagedHookOptions<Page> = Partial<
  Omit<
    UseInfiniteQueryOptions<Page, Error, InfiniteData<Page, number>, readonly unknown[], number>,
    "queryKey" | "queryFn" | "initialPageParam" | "getNextPageParam"
  >
>;

export type GuestKey = [language: string, currency: string];

/**
 * The end of the key of every query whose answer holds texts or prices: the guest's own language and currency, so that a
 * change of either asks anew. It only keeps entries apart; the requests' headers follow the guest by themselves.
 */
export function useGuestKey(language?: string, currency?: string): GuestKey {
  const ownLanguage = useUserStore(languageOf);
  const ownCurrency = useUserStore((state) => state.currency);
  return [language ?? ownLanguage, currency ?? ownCurrency];
}

/** The same outside components. */
export function getGuestKey(): GuestKey {
  const state = useUserStore.getState();
  return [languageOf(state), state.currency];
}

/**
 * The hook's own settings, and over them those of the screen. What the hook says about its data (`isOfAccount`) stays
 * when a screen adds the text under which a failure is reported.
 */
export const withOptions = <Own extends { meta: QueryMeta }, Given extends { meta?: QueryMeta }>(
  own: Own,
  given: Given | undefined,
) => ({ ...own, ...given, meta: { ...own.meta, ...given?.meta } });

/**
 * For a screen whose guest waits for the answer. Left alone, a failing query tries four times and is "pending" for 7
 * seconds; with this it fails after one, and at once when it is refused.
 */
export const failsSoon = {
  retry: (failures: number, error: Error) =>
    tryAgain(2)(failures, error) && getFailureKind(error) !== "refused",
  retryDelay: (failures: number) => 300 * 2 ** failures,
} as const;

/**
 * While a new key loads, the previous key's data stays available. With such a placeholder the query cache calls a query
 * successful, also when its load is cancelled: ask `isPlaceholderData` as well.
 */
export const keepsPrevious = { placeholderData: keepPreviousData } as const;

/** A screen that starts to use an existing entry takes it as it is, even when stale. */
export const noMountReload = { refetchOnMount: false } as const;
