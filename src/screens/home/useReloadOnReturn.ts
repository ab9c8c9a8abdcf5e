import type { UseQueryResult } from "@tanstack/react-query";

import { useOnReturn } from "./useOnReturn";

type Load = Pick<UseQueryResult, "isEnabled" | "isError" | "isPending" | "isFetching" | "refetch">;

/** What failed, or what another screen has cancelled, loads again when the guest comes back to the page. */
export function useReloadOnReturn({ isEnabled, isError, isPending, isFetching, refetch }: Load): void {
  useOnReturn(() => {
    if (isEnabled && !isFetching && (isError || isPending)) void refetch();
  });
}
