import type { UseQueryResult } from "@tanstack/react-query";

import { useOnReturn } from "./useOnReturn";

type Load = Pick<
  UseQueryResult,
  "isEnabled" | "isError" | "isPending" | "isFetching" | "dataUpdatedAt" | "refetch"
>;

/**
 * What failed, or what another screen has cancelled, loads again when the guest comes back to the page; so does what was
 * loaded more than `freshMs` ago. Until the new answer has come, the old one stays.
 */
export function useReloadOnReturn(load: Load, freshMs = Infinity): void {
  const { isEnabled, isError, isPending, isFetching, dataUpdatedAt, refetch } = load;
  useOnReturn(() => {
    const isOld = Date.now() - dataUpdatedAt > freshMs;
    if (isEnabled && !isFetching && (isError || isPending || isOld)) void refetch({ cancelRefetch: false });
  });
}
